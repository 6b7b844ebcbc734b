import { useMemo } from 'react';
import { useAudioState } from '@/lib/audio/use-audio-state';
import type { ReaderToken } from '../text/reader-tokens';
import { parseSpokenKey, type SpokenSource, spokenKey } from './spoken-key';
import type { ArticleAudioControls } from './use-article-audio';
import { buildWordTimeline } from './word-timeline';

/** Changes with the track, not with every moment of it. */
export function useSpokenSource(
  { owner, queue, index }: Pick<ArticleAudioControls, 'owner' | 'queue' | 'index'>,
  textById: ReadonlyMap<string, string>,
  tokensById: ReadonlyMap<string, readonly ReaderToken[]>,
): SpokenSource {
  const timelines = useMemo(
    () => buildWordTimeline(queue, textById, tokensById),
    [queue, textById, tokensById],
  );
  return useMemo(
    () => ({ owner, track: queue[index], trackTimeline: timelines[index] }),
    [owner, queue, index, timelines],
  );
}

/** The tokens being spoken in one segment. */
export function useSegmentSpokenIndexes(
  source: SpokenSource,
  segmentId: string | null | undefined,
): readonly number[] {
  const key = useAudioState((state) => spokenKey(state, source, segmentId));
  return useMemo(() => parseSpokenKey(key).words, [key]);
}
