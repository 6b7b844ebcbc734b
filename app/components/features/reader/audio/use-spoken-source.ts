import { useCallback, useMemo, useSyncExternalStore } from 'react';
import type { TokensById } from '../segment/use-reader-segments';
import { followSpokenWords, parseSpokenKey, type SpokenSource, spokenKey } from './spoken-key';
import type { ArticleAudioControls } from './use-article-audio';
import { buildWordTimeline, type TrackTimeline } from './word-timeline';

/** Changes with the track, not with every moment of it. */
export function useSpokenSource(
  { owner, queue, index }: Pick<ArticleAudioControls, 'owner' | 'queue' | 'index'>,
  textById: ReadonlyMap<string, string>,
  tokensById: TokensById,
): SpokenSource {
  const timelines = useMemo(() => {
    let built: TrackTimeline[] | undefined;
    return {
      /** They need the words of the whole article, which nobody asks for until it is read out. */
      at(place: number): TrackTimeline | undefined {
        built ??= buildWordTimeline(queue, textById, tokensById);
        return built[place];
      },
    };
  }, [queue, textById, tokensById]);
  return useMemo(
    () => ({
      owner,
      track: queue[index],
      get trackTimeline() {
        return timelines.at(index);
      },
    }),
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
