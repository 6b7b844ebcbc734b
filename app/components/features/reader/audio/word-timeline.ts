import { splitJapaneseSentences } from '@wendle/common';
import type { TokensById } from '../segment/use-reader-segments';
import type { ReaderToken } from '../text/reader-tokens';
import type { AudioTrack } from './article-tracks';

/** Which tokens of a segment are heard when. */
export interface TrackTimeline {
  readonly segmentId: string;
  readonly words: readonly TimelineWord[];
}

export interface TimelineWord {
  /** From the start of the track. */
  readonly startMs: number;
  readonly endMs: number;
  readonly tokenIndexes: readonly number[];
  /** Known only where the words' times are a guess and the whole sentence is shown with them. */
  readonly sentenceTokenIndexes: readonly number[];
}

interface TextRange {
  readonly start: number;
  readonly end: number;
}

/** One timeline a track. Each word is looked for behind the one before it, across the tracks of a segment. */
export function buildWordTimeline(
  tracks: readonly AudioTrack[],
  textById: ReadonlyMap<string, string>,
  tokensById: TokensById,
): TrackTimeline[] {
  const spokenUntil = new Map<string, number>();
  return tracks.map(({ segmentId, text: trackText, words: timedWords, timingSource }) => {
    const text = textById.get(segmentId) ?? trackText;
    const tokens = tokensById.get(segmentId) ?? [];
    const sentences = timingSource === 'sentence-estimate' ? splitJapaneseSentences(text) : [];
    const trackStart = spokenUntil.get(segmentId) ?? 0;
    const words: TimelineWord[] = [];
    let wordEnd = trackStart;
    for (const { text: word, startTimeMs: startMs, endTimeMs: endMs } of timedWords) {
      const range = hasWordCharacter(word) ? findTextRange(text, word, wordEnd) : undefined;
      if (!range) continue;
      wordEnd = range.end;
      const tokenIndexes = overlapping(tokens, range).filter((index) =>
        hasWordCharacter(tokens[index]?.text ?? ''),
      );
      if (tokenIndexes.length === 0) continue;
      const sentence = sentences.find(({ start, end }) => range.start >= start && range.start < end);
      const sentenceTokenIndexes = sentence ? overlapping(tokens, sentence) : [];
      words.push({ startMs, endMs, tokenIndexes, sentenceTokenIndexes });
    }
    const trackRange = findTextRange(text, trackText, trackStart);
    spokenUntil.set(segmentId, Math.max(wordEnd, trackRange?.end ?? 0));
    return { segmentId, words };
  });
}

/** The first place at or after the offset where the text reads so, whatever white space either has. */
export function findTextRange(text: string, needle: string, from: number): TextRange | undefined {
  const wanted = Array.from(needle.replace(/\s/g, ''));
  if (wanted.length === 0) return undefined;
  for (let start = from; start < text.length; start += characterAt(text, start).length) {
    const end = matchEnd(text, wanted, start);
    if (end !== undefined) return { start, end };
  }
  return undefined;
}

function matchEnd(text: string, wanted: readonly string[], start: number): number | undefined {
  let matched = 0;
  let at = start;
  while (at < text.length) {
    const character = characterAt(text, at);
    at += character.length;
    if (/\s/.test(character)) continue;
    if (character !== wanted[matched]) return undefined;
    matched++;
    if (matched === wanted.length) return at;
  }
  return undefined;
}

function overlapping(tokens: readonly ReaderToken[], range: TextRange): number[] {
  return tokens.flatMap(({ start, text }, index) =>
    start + text.length > range.start && start < range.end ? [index] : [],
  );
}

const characterAt = (text: string, offset: number): string =>
  String.fromCodePoint(text.codePointAt(offset) ?? 0);

const hasWordCharacter = (text: string): boolean => /[\p{L}\p{N}\p{Script=Han}]/u.test(text);
