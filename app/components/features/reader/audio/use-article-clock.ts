import { useAudioState } from '@/lib/audio/use-audio-state';
import type { QueueProgress } from './audio-queue';
import type { ArticleAudioControls } from './use-article-audio';

const CLOCK_STEP_MS = 250;

/** How far the narration is, in steps that a clock and a progress bar can show. */
export const useArticleClock = ({ progressAt }: Pick<ArticleAudioControls, 'progressAt'>): QueueProgress =>
  useAudioState(progressAt, sameStep);

const sameStep = (a: QueueProgress, b: QueueProgress): boolean =>
  a.totalMs === b.totalMs &&
  Math.floor(a.elapsedMs / CLOCK_STEP_MS) === Math.floor(b.elapsedMs / CLOCK_STEP_MS);
