/*
 * Draws a word as a pill that can be pressed, with its reading in smaller type behind it. The
 * press hands the written form to the caller, never the reading.
 */
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';

interface WordChipProps {
  word: { written: string; reading: string };
  onOpenWord: (text: string) => void;
}

/** Another word, with its reading, that leads to its page. */
export function WordChip({ word: { written, reading }, onOpenWord }: WordChipProps) {
  const { openWord } = useT().reader.lookup;
  // An empty label means there is no reading worth showing, and the chip then holds the word
  // alone.
  const label = readingLabel(written, reading);
  // The label for screen readers is a translated phrase around the word. Both texts are marked as
  // Japanese and may shrink within the chip's full width.
  return (
    <Pressable
      role="button"
      aria-label={openWord(written)}
      hitSlop={4}
      onPress={() => onOpenWord(written)}
      className="min-h-9 max-w-full flex-row items-center gap-1.5 rounded-pill bg-surface px-3 py-1 active:opacity-70 dark:bg-surface-dark"
    >
      <Text lang="ja" className="shrink font-semibold text-[14px] text-ink dark:text-ink-dark">
        {written}
      </Text>
      {label !== '' && (
        <Text lang="ja" className="shrink text-[11px] text-muted dark:text-muted-dark">
          {label}
        </Text>
      )}
    </Pressable>
  );
}
