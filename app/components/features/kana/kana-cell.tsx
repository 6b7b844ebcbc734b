import { memo } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { KanaCellItem } from './kana-chart-rows';

interface KanaCellProps {
  item: KanaCellItem;
  size: number;
  onPress: (kana: string) => void;
}

/** In smaller cells the corner would touch the marks of が and ぱ. */
const ROOM_FOR_BOTH = 50;

/** A kana of the chart, with its romaji and the other script's form in the corner. */
export const KanaCell = memo(function KanaCell({ item, size, onPress }: KanaCellProps) {
  const { openKana } = useT().kanaChart;
  const { kana, other, romaji } = item;
  const fontSize = kana.length > 1 ? Math.min(20, size * 0.36) : Math.min(26, size * 0.45);
  return (
    <Pressable
      role="button"
      aria-label={openKana(kana, romaji)}
      accessibilityHint={other ?? undefined}
      onPress={() => onPress(kana)}
      className="items-center justify-center rounded-[14px] border border-line bg-elevated pt-1 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
      style={{ width: size, height: size }}
    >
      {other !== null && size >= ROOM_FOR_BOTH && (
        <Text
          lang="ja"
          maxFontSizeMultiplier={1}
          className="absolute top-0 right-1 text-[10px] text-subtle dark:text-subtle-dark"
        >
          {other}
        </Text>
      )}
      <Text
        lang="ja"
        maxFontSizeMultiplier={1}
        className="font-bold text-ink dark:text-ink-dark"
        style={{ fontSize, lineHeight: fontSize * 1.2 }}
      >
        {kana}
      </Text>
      {romaji !== '' && (
        <Text
          maxFontSizeMultiplier={1}
          className="text-[11px] text-muted leading-[13px] dark:text-muted-dark"
        >
          {romaji}
        </Text>
      )}
    </Pressable>
  );
});

export const EmptyCell = ({ size }: { size: number }) => (
  <View
    aria-hidden
    className="rounded-[14px] border border-line border-dashed opacity-60 dark:border-line-dark"
    style={{ width: size, height: size }}
  />
);
