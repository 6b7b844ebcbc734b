import { useCallback, useMemo, useSyncExternalStore } from 'react';
import type { ReaderToken } from '../text/reader-tokens';
import { followSpokenWords, parseSpokenKey, type SpokenSource, spokenKey } from './spoken-key';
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
  const follow = useCallback(
    (listener: () => void) => followSpokenWords(source, segmentId, listener),
    [source, segmentId],
  );
  const key = useSyncExternalStore(follow, () => spokenKey(source, segmentId));
  return useMemo(() => parseSpokenKey(key).words, [key]);
}
