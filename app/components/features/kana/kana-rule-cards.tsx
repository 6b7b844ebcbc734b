/*
 * Draws the kana rules as a column of cards. Term, examples and kana come from the KANA_RULES
 * table, while title, body and meanings come from the messages in the current language; the rule's
 * id joins the two. The chips at the foot of a card report their kana through onOpenKana.
 */
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { KanaChip } from './kana-chip';
import { KANA_RULES, type KanaRule } from './kana-rules';

type OpenKana = (kana: string) => void;

export const KanaRuleCards = ({ onOpenKana }: { onOpenKana: OpenKana }) => (
  <View className="gap-4">
    {KANA_RULES.map((rule) => (
      <RuleCard key={rule.id} rule={rule} onOpenKana={onOpenKana} />
    ))}
  </View>
);

function RuleCard({ rule, onOpenKana }: { rule: KanaRule; onOpenKana: OpenKana }) {
  const { title, body, meanings } = useT().kanaChart.rules[rule.id];
  // Meanings are keyed by the example word, so a key must be spelled just as in KANA_RULES: きって
  // finds its meaning only under きって. A word without one shows its romaji alone. The Map allows a
  // lookup by plain string although the keys differ from rule to rule.
  const meaningOf = new Map(Object.entries(meanings));
  // The divider class starts at the second example, so lines fall between the rows and not above
  // the first. Words serve as keys and must not repeat within a rule. Romaji and meaning are
  // nested in one Text, so they flow together and share the limit of two lines.
  return (
    <SurfaceCard className="p-4">
      <Text lang="ja" className="text-[12px] text-brand-dark tracking-[1px] dark:text-brand-light">
        {rule.term}
      </Text>
      <Text role="heading" className="mt-1 font-bold text-[17px] text-ink dark:text-ink-dark">
        {title}
      </Text>
      <Text className="mt-2 text-[14px] text-ink leading-[23px] dark:text-ink-dark">{body}</Text>
      <View className="mt-3 rounded-control border border-line px-3 dark:border-line-dark">
        {rule.examples.map(({ word, romaji }, index) => (
          <View
            key={word}
            className={cn('flex-row items-center justify-between gap-3 py-2', index > 0 && ROW_DIVIDER_CLASS)}
          >
            <Text lang="ja" className="font-semibold text-[15px] text-ink dark:text-ink-dark">
              {word}
            </Text>
            <Text numberOfLines={2} className="shrink text-right text-[13px] text-muted dark:text-muted-dark">
              <Text className="font-bold">{romaji}</Text>
              {meaningOf.has(word) && <Text>{` · ${meaningOf.get(word)}`}</Text>}
            </Text>
          </View>
        ))}
      </View>
      <View className="mt-3 flex-row flex-wrap gap-2">
        {rule.kana.map((kana) => (
          <KanaChip key={kana} kana={kana} onPress={onOpenKana} />
        ))}
      </View>
    </SurfaceCard>
  );
}
