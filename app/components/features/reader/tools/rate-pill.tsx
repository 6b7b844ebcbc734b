/*
 * Shows the playback rate as a button that steps through `PLAYBACK_RATES`. The rate itself lives
 * in the audio controls: a press looks up the current one, takes the entry after it and hands that
 * to `setRate`. The remainder wraps the last entry to the first, and a rate that isn't in the list
 * has index -1, so it goes to the first as well.
 */
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { type ArticleAudioControls, PLAYBACK_RATES } from '../audio/use-article-audio';

/** The speed of the narration; each press goes to the next one. */
export function RatePill({ audio }: { audio: ArticleAudioControls }) {
  const text = useT().readerScreen.dock;
  const disabled = !audio.available;
  return (
    <Pressable
      role="button"
      aria-label={text.rate(audio.rate)}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => audio.setRate(nextRate(audio.rate))}
      hitSlop={{ top: 6, bottom: 6 }}
      className="h-8 min-w-11 items-center justify-center rounded-pill bg-surface px-2 dark:bg-surface-dark"
    >
      <Text
        className={cn(
          'text-[12px] font-bold',
          disabled ? 'text-subtle dark:text-subtle-dark' : 'text-ink dark:text-ink-dark',
        )}
      >{`${audio.rate}x`}</Text>
    </Pressable>
  );
}

/** The next rate, from the fastest back to the slowest. */
const nextRate = (rate: number): number =>
  PLAYBACK_RATES[(PLAYBACK_RATES.indexOf(rate) + 1) % PLAYBACK_RATES.length] ?? 1;
