import { audioController } from '@/lib/audio/audio-controller';
import { followSound, soundPosition } from '@/lib/audio/sound-position';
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
export function spokenKey(source: SpokenSource, segmentId: string | null | undefined): string {
  const narration = narrationOf(source, segmentId);
  const word = narration && activeTimedWord(narration.words, soundPosition() - narration.startMs);
  return word ? `${segmentId}:${word.tokenIndexes.join()}|${word.sentenceTokenIndexes.join()}` : '';
}

/** Calls back at each word of a segment as its sound begins, and whenever the player has something to say. */
export function followSpokenWords(
  source: SpokenSource,
  segmentId: string | null | undefined,
  listener: () => void,
): () => void {
  const nextWord = () => {
    const narration = narrationOf(source, segmentId);
    if (!narration) return undefined;
    const position = soundPosition() - narration.startMs;
    const next = narration.words.find(({ startMs }) => startMs > position);
    return next && narration.startMs + next.startMs;
  };
  return followSound(nextWord, listener);
}

/** The timed words of a segment, while it is its turn, and where in the file they begin. */
function narrationOf(source: SpokenSource, segmentId: string | null | undefined) {
  if (!segmentId || !audioController.isOwner(source.owner)) return undefined;
  const { track, trackTimeline } = source;
  if (!track || trackTimeline?.segmentId !== segmentId) return undefined;
  return { words: trackTimeline.words, startMs: track.startTimeMs ?? 0 };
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
