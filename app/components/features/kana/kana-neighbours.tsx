/*
 * Offers two ways to move from one kana to another: a card with the members of its chart row, and
 * a pair of buttons for the kana before and after it. Both report the chosen kana through
 * onOpenKana and leave the navigation to the caller.
 */
import { adjacentKana, type KanaEntry, kanaRow } from '@wendle/common';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { KanaCard } from './kana-card';
import { KanaChip } from './kana-chip';

interface KanaNeighboursProps {
  entry: KanaEntry;
  onOpenKana: (kana: string) => void;
}

export function KanaRowCard({ entry, onOpenKana }: KanaNeighboursProps) {
  const { rowTitle } = useT().kanaChart.detail;
  // A kana without a row counts as having no members. With none or one there is nothing to move
  // to, so the card disappears along with its title.
  const members = kanaRow(entry)?.members ?? [];
  if (members.length < 2) return null;
  return (
    <KanaCard title={rowTitle}>
      <View className="flex-row flex-wrap gap-2">
        {members.map((kana) => (
          <KanaChip key={kana} kana={kana} active={kana === entry.kana} onPress={onOpenKana} />
        ))}
      </View>
    </KanaCard>
  );
}

export function KanaPagerNav({ entry, onOpenKana }: KanaNeighboursProps) {
  const { detail } = useT().kanaChart;
  // Either side can be missing, and its button is then left out.
  const { previous, next } = adjacentKana(entry);
  // The empty View keeps the left place when there is no previous kana. With justify-between a
  // single child sits at the start, so the next button would otherwise jump to the left edge. A
  // missing next needs no such filler, because previous is already at the start.
  return (
    <View className="flex-row justify-between">
      {previous ? (
        <Pressable
          role="button"
          aria-label={detail.previous(previous.kana)}
          onPress={() => onOpenKana(previous.kana)}
          className={buttonClass}
        >
          <AppIcon name="chevron-back" size={18} color="brandDark" />
          <NeighbourKana>{previous.kana}</NeighbourKana>
        </Pressable>
      ) : (
        <View />
      )}
      {next && (
        <Pressable
          role="button"
          aria-label={detail.next(next.kana)}
          onPress={() => onOpenKana(next.kana)}
          className={buttonClass}
        >
          <NeighbourKana>{next.kana}</NeighbourKana>
          <AppIcon name="chevron-forward" size={18} color="brandDark" />
        </Pressable>
      )}
    </View>
  );
}

const buttonClass = 'min-h-11 min-w-16 flex-row items-center justify-center gap-1.5 active:opacity-70';

const NeighbourKana = ({ children }: { children: string }) => (
  <Text lang="ja" className="font-bold text-[20px] text-brand-dark dark:text-brand-light">
    {children}
  </Text>
);
