/*
 * Lists the fixed facts about one kana as rows of label and value. Chart row and composition are
 * looked up from the entry on each render, and a fact that has no value is left out instead of
 * being shown blank. A kana made from another one shows its base as a chip, which reports a press
 * through onOpenKana.
 */
import { type KanaEntry, kanaComposition, kanaRow } from '@wendle/common';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { KanaCard } from './kana-card';
import { KanaChip } from './kana-chip';

interface KanaFactsCardProps {
  entry: KanaEntry;
  onOpenKana: (kana: string) => void;
}

export function KanaFactsCard({ entry, onOpenKana }: KanaFactsCardProps) {
  const { detail, rowLabel } = useT().kanaChart;
  // The head of a yoon row is more than one character, and just the first goes into the label: きゃ
  // becomes き. Other groups pass their head whole.
  const row = kanaRow(entry);
  const composition = kanaComposition(entry.kana);
  return (
    <KanaCard title={detail.factsTitle}>
      <View>
        {entry.romaji !== '' && <FactRow label={detail.romaji} value={entry.romaji} />}
        <FactRow label={detail.script} value={detail[entry.script]} />
        <FactRow label={detail.group} value={detail.groups[entry.group]} />
        {row && (
          <FactRow
            label={detail.row}
            value={rowLabel(row.group === 'yoon' ? row.head.charAt(0) : row.head)}
          />
        )}
        {composition && (
          <FactRow label={detail.madeFrom} value={`+ ${composition.addition}`}>
            <KanaChip kana={composition.base} onPress={onOpenKana} />
          </FactRow>
        )}
      </View>
    </KanaCard>
  );
}

/**
 * Children stand to the left of the value, so the chip of the base comes before the "+" and its
 * addition.
 */
const FactRow = ({ label, value, children }: { label: string; value: string; children?: ReactNode }) => (
  <View className="min-h-9 flex-row items-center justify-between gap-3">
    <Text className="text-[14px] text-muted dark:text-muted-dark">{label}</Text>
    <View className="shrink flex-row items-center gap-2">
      {children}
      <Text className="shrink text-right font-semibold text-[14px] text-ink dark:text-ink-dark">{value}</Text>
    </View>
  </View>
);
