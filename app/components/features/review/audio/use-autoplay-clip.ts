import { useEffect } from 'react';
import type { Speech } from '@/components/shared/sound/use-speech';
import { useStableCallback } from '@/lib/use-stable-callback';
import { isForeground } from '@/platform/app-state';
import { reviewPreferences } from '../settings/review-preferences';
import type { ReviewClip } from './review-clips';

export const AUTOPLAY_DELAY_MS = 250;

/** Says a clip once, shortly after it is shown, for learners who want that. */
export function useAutoplayClip(
  clip: ReviewClip | null,
  speech: Pick<Speech, 'toggle' | 'activeId'>,
  delayMs = AUTOPLAY_DELAY_MS,
): void {
  const play = useStableCallback(() => {
    const isQuiet = speech.activeId === null && isForeground();
    if (clip && isQuiet && reviewPreferences.get().autoplay)
      speech.toggle(clip.id, clip.request, clip.audioUrl);
  });
  const clipId = clip?.id;
  useEffect(() => {
    if (clipId === undefined) return;
    let shown = true;
    const timer = setTimeout(async () => {
      await reviewPreferences.load();
      if (shown) play();
    }, delayMs);
    return () => {
      shown = false;
      clearTimeout(timer);
    };
  }, [clipId, delayMs, play]);
}
