import {
  type ArticleAudioSpeakerId,
  isReadable,
  type StoredJapaneseToken,
  sliceStoredTokens,
  toRubySegmentsForTokens,
} from '@wendle/common';
import type { SpokenWordTiming } from '@wendle/common/contract';
import { FACE } from '../content/analysis/stand-ins';
import type { Dictionary } from '../dictionary/dictionary';
import type { Speech } from '../speech/speech';
import { toUtterance } from '../speech/utterance';
import type { SpeechTimes } from '../speech/word-times';
import { ToolFailure } from './tool-work';

export interface SpokenText {
  wordTimings: SpokenWordTiming[];
  durationMs: number;
  sound: Uint8Array;
}

/** Says a whole text: a word that the voice can't say makes it fail. */
export async function speakText(
  { speech, dictionary }: { speech: Speech; dictionary: Dictionary },
  { text, tokens }: { text: string; tokens: readonly StoredJapaneseToken[] },
  voice: ArticleAudioSpeakerId,
): Promise<SpokenText> {
  const utterance = toUtterance(tokens, dictionary.accentOf);
  const { words, durationMs } = speech.time(utterance, voice);
  const places = placeWords(text, words);
  return {
    wordTimings: places.flatMap((place, index) => toTiming(text, tokens, place, words[index])),
    durationMs,
    sound: await speech.say(utterance, voice),
  };
}

interface Place {
  start: number;
  end: number;
}

/**
 * Where each spoken word stands, with the marks around it: together they cover the text. A mark belongs to the
 * word before it, and an opening bracket to the one behind.
 */
export function placeWords(text: string, words: readonly { text: string }[]): Place[] {
  const places: Place[] = [];
  let end = 0;
  for (const word of words) {
    const start = text.indexOf(word.text, end);
    const between = start < 0 ? text.slice(end) : text.slice(end, start);
    if (start < 0 || mustBeSaid(between)) throw new ToolFailure(UNSPEAKABLE);
    const opening = /[「『（(〈《【“‘［[]*$/u.exec(between)?.[0].length ?? 0;
    const last = places.at(-1);
    if (last) last.end = start - opening;
    end = start + word.text.length;
    places.push({ start: last ? start - opening : 0, end });
  }
  const last = places.at(-1);
  if (!last || mustBeSaid(text.slice(end))) throw new ToolFailure(UNSPEAKABLE);
  last.end = text.length;
  return places;
}

const UNSPEAKABLE = 'AUDIO_TEXT_MISMATCH';

const mustBeSaid = (text: string) => isReadable(text.replaceAll(FACES, ''));
const FACES = new RegExp(FACE, 'gu');

function toTiming(
  text: string,
  tokens: readonly StoredJapaneseToken[],
  { start, end }: Place,
  time: SpeechTimes['words'][number] | undefined,
): SpokenWordTiming[] {
  if (!time) return [];
  const ruby = toRubySegmentsForTokens(sliceStoredTokens(tokens, start, end) ?? []);
  return [
    {
      text: text.slice(start, end),
      startTimeMs: time.startTimeMs,
      endTimeMs: time.endTimeMs,
      ...(ruby.some(({ reading }) => reading) && { ruby }),
    },
  ];
}
