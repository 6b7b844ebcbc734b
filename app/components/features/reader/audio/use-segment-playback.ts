/*
 * Derives what the segments' play buttons show from the article's audio controls, and gathers the
 * same for the one segment compared with its translation. That segment also gets the spoken tokens
 * as character ranges to highlight. It holds no state of its own.
 */
import { useCallback, useMemo } from 'react';
import type { CharacterRange } from '@/components/shared/comparison/comparison-highlight';
import type { TokensById } from '../segment/use-reader-segments';
import type { ReaderToken } from '../text/reader-tokens';
import type { ArticleAudioControls, SegmentPlayStatus } from './use-article-audio';

/** How a segment's play button stands. */
export type SegmentPlayable = 'hidden' | 'disabled' | 'enabled';

/** How the comparison of a segment with its translation is heard. */
export interface ComparePlayback {
  readonly onToggle: () => void;
  readonly playable: SegmentPlayable;
  readonly spokenRanges: readonly CharacterRange[];
  readonly status: SegmentPlayStatus;
}

interface SegmentPlaybackOptions {
  audio: ArticleAudioControls;
  segments: readonly { readonly id: string; readonly hasAudio: boolean }[];
  /** The tokens being spoken in the compared segment. */
  spoken: { readonly segmentId: string | null | undefined; readonly indexes: readonly number[] };
  tokensById: TokensById;
  signedIn: boolean;
  voiceLoading: boolean;
  compareSegmentId: string | null | undefined;
}

/**
 * One shared array, so that the ranges keep their identity while nothing is spoken.
 */
const NO_RANGES: readonly CharacterRange[] = [];

/** What the play buttons of the segments show, and what the compared segment hears. */
export function useSegmentPlayback(options: SegmentPlaybackOptions) {
  const { audio, segments, spoken, tokensById, signedIn, voiceLoading, compareSegmentId } = options;
  const { segmentPlayback, toggleSegment } = audio;
  // Spoken indexes of another segment are ignored, since they would point at the wrong tokens
  // here.
  const spokenRanges = useMemo(
    () =>
      compareSegmentId && spoken.segmentId === compareSegmentId
        ? codePointRanges(tokensById.get(compareSegmentId) ?? [], spoken.indexes)
        : NO_RANGES,
    [compareSegmentId, spoken.segmentId, spoken.indexes, tokensById],
  );

  const statusFor = useCallback(
    (segmentId: string): SegmentPlayStatus =>
      segmentPlayback?.segmentId === segmentId ? segmentPlayback.status : 'idle',
    [segmentPlayback],
  );
  const playableFor = useCallback(
    (hasAudio: boolean): SegmentPlayable => {
      // Missing sound or a guest hides the button, even while the voice is loading.
      if (!hasAudio || !signedIn) return 'hidden';
      return voiceLoading ? 'disabled' : 'enabled';
    },
    [signedIn, voiceLoading],
  );
  // Undefined while no segment is compared. An id that is not among the segments yields a hidden
  // button.
  const comparePlayback: ComparePlayback | undefined = compareSegmentId
    ? {
        onToggle: () => toggleSegment(compareSegmentId),
        playable: playableFor(segments.some(({ id, hasAudio }) => id === compareSegmentId && hasAudio)),
        spokenRanges,
        status: statusFor(compareSegmentId),
      }
    : undefined;
  return { statusFor, playableFor, comparePlayback };
}

/**
 * Lays the tokens end to end and picks the ranges of the given indexes. Tokens of three and one
 * characters give 0 to 3 and 3 to 4, the end being exclusive.
 */
function codePointRanges(
  tokens: readonly ReaderToken[],
  indexes: readonly number[],
): readonly CharacterRange[] {
  let end = 0;
  const ranges = tokens.map(({ text }) => {
    const start = end;
    // Array.from splits by code point, so a character outside the basic plane counts as one, where
    // length would count two.
    end += Array.from(text).length;
    return { start, end };
  });
  // An index without a token adds no range.
  return indexes.flatMap((index) => ranges[index] ?? []);
}
