import type { AudioState } from '@/lib/audio/audio-state';
import type { AudioTrack } from './article-tracks';
import type { TimelineWord, TrackTimeline } from './word-timeline';

/** What the highlight of spoken words follows. */
export interface SpokenSource {
  /** The narration's owner id. */
  readonly owner: string;
  readonly track: AudioTrack | undefined;
  readonly trackTimeline: TrackTimeline | undefined;
}

export interface SpokenIndexes {
  readonly words: readonly number[];
  readonly sentence: readonly number[];
}

export const NO_SPOKEN_TOKENS: readonly number[] = [];
export const NO_SPOKEN_WORDS: SpokenIndexes = { words: NO_SPOKEN_TOKENS, sentence: NO_SPOKEN_TOKENS };

/** Names the word being spoken in a segment, such as "s1:3,4|2,3,4,5". Empty when nothing of it is. */
export function spokenKey(
  { owner, currentTimeMs }: Pick<AudioState, 'owner' | 'currentTimeMs'>,
  source: SpokenSource,
  segmentId: string | null | undefined,
): string {
  const { track, trackTimeline } = source;
  if (!segmentId || owner !== source.owner || !track || trackTimeline?.segmentId !== segmentId) return '';
  const word = activeTimedWord(trackTimeline.words, currentTimeMs - (track.startTimeMs ?? 0));
  return word ? `${segmentId}:${word.tokenIndexes.join()}|${word.sentenceTokenIndexes.join()}` : '';
}

export function parseSpokenKey(key: string): SpokenIndexes {
  if (key === '') return NO_SPOKEN_WORDS;
  const [words = '', sentence = ''] = key.slice(key.lastIndexOf(':') + 1).split('|');
  return { words: parseIndexes(words), sentence: parseIndexes(sentence) };
}

/** A word stays active until the next one begins. */
export function activeTimedWord(
  words: readonly TimelineWord[],
  positionMs: number,
): TimelineWord | undefined {
  let active: TimelineWord | undefined;
  for (const word of words) {
    if (word.startMs > positionMs) break;
    active = word;
  }
  return active;
}

const parseIndexes = (list: string): readonly number[] =>
  list === '' ? NO_SPOKEN_TOKENS : list.split(',').map(Number);
