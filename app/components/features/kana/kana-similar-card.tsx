/*
 * Puts a kana next to the characters it is easily confused with, so that they can be compared. A
 * tile that is itself a kana leads to its kana page through onOpenKana, and any other character
 * leads to the dictionary. Nothing is shown when there are no similar characters.
 */
import { findKanaEntry, type KanaEntry, similarKana } from '@wendle/common';
import { router } from 'expo-router';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { wordParams } from '../dictionary/word-params';
import { KanaCard } from './kana-card';

interface KanaSimilarCardProps {
  entry: KanaEntry;
  onOpenKana: (kana: string) => void;
}

/** Characters that learners take for this one. */
export function KanaSimilarCard({ entry, onOpenKana }: KanaSimilarCardProps) {
  const { similarTitle, similarDescription } = useT().kanaChart.detail;
  const similar = similarKana(entry.kana);
  if (similar.length === 0) return null;
  // The kana itself comes first as the marked tile. Glyphs are the keys, so similar must neither
  // contain that kana nor repeat a character.
  return (
    <KanaCard title={similarTitle} description={similarDescription}>
      <View className="flex-row flex-wrap gap-2">
        {[entry.kana, ...similar].map((glyph) => (
          <SimilarGlyph key={glyph} glyph={glyph} current={glyph === entry.kana} onOpenKana={onOpenKana} />
        ))}
      </View>
    </KanaCard>
  );
}

interface SimilarGlyphProps {
  glyph: string;
  current: boolean;
  onOpenKana: (kana: string) => void;
}

function SimilarGlyph({ glyph, current, onOpenKana }: SimilarGlyphProps) {
  const { detail, openKana } = useT().kanaChart;
  // This lookup decides everything that differs between the two kinds of tile: the press target,
  // the spoken label and the caption.
  const entry = findKanaEntry(glyph);
  const open = () =>
    entry ? onOpenKana(glyph) : router.push({ pathname: '/vocabulary/[text]', params: wordParams(glyph) });
  // The current tile is disabled, as its page is already open. The caption has three cases: the
  // romaji of a kana, a dash for a kana whose romaji is empty, and the lookalike text for a
  // character without an entry.
  return (
    <Pressable
      role="button"
      aria-label={entry ? openKana(glyph, entry.romaji) : detail.openWord(glyph)}
      aria-selected={current}
      aria-disabled={current || undefined}
      disabled={current}
      onPress={open}
      className={cn(
        'min-w-[68px] items-center rounded-control border px-3 py-2 active:opacity-70',
        current
          ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
          : 'border-line dark:border-line-dark',
      )}
    >
      <Text lang="ja" className="font-bold text-[30px] text-ink leading-[40px] dark:text-ink-dark">
        {glyph}
      </Text>
      <Text className="text-[12px] text-muted dark:text-muted-dark">
        {entry ? entry.romaji || '—' : detail.kanjiLookalike}
      </Text>
    </Pressable>
  );
}
