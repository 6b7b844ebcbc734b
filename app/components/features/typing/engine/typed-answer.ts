import { toHiragana } from '@wendle/common';
import {
  type AnswerTexts,
  countWhile,
  type ExpectedAnswer,
  expectAnswer,
  followAnswer,
  type ReachedPlace,
  soundsAlike,
} from './expected-answer';
import { convertRomajiBuffer, type RomajiConversion } from './romaji-conversion';
import { canPendingLeadTo } from './romaji-keys';
import { normalizeForTypingCompare } from './typing-target';

export interface TypingEvaluation {
  /** A "reading_match" is right in its reading where the written form was asked for. */
  status: 'empty' | 'prefix' | 'mismatch' | 'exact' | 'reading_match';
  /** Typed characters that agree with the written form from the start, and with the reading. */
  matchedWritten: number;
  matchedReading: number;
  /** Only in a mismatch: the first character to correct. */
  firstDiffIndex?: number;
  /** How far the answer has got in the written form and in the reading, whichever was typed. */
  reached: { written: number; reading: number };
}

/** Half-typed kana, as many Japanese keyboards show them. */
const HALF_TYPED = /[ａ-ｚＡ-Ｚ]+$/u;

/** Judges a whole answer in romaji, kana, kanji or a mix of them. */
export const evaluateTypingAnswer = (
  typed: string,
  { expectWritten, ...texts }: AnswerTexts & { expectWritten: boolean },
): TypingEvaluation => judgeAnswer(typed, expectAnswer(texts), expectWritten);

/** The same against an answer that is prepared. */
export function judgeAnswer(
  typed: string,
  expected: ExpectedAnswer,
  expectWritten: boolean,
): TypingEvaluation {
  const { text, pending } = convertTypedAnswer(typed, expected);
  const core = text.slice(0, text.length - pending.length);
  const evaluation = judge(core, pending, expected, expectWritten);
  const [halfTyped] = HALF_TYPED.exec(typed) ?? [];
  if (!halfTyped || evaluation.status !== 'mismatch') return evaluation;
  const letters = halfTyped.normalize('NFKC').toLowerCase();
  return judge(core.slice(0, -halfTyped.length), letters, expected, expectWritten);
}

/** The typed text with its romaji in kana: those that the answer asks for at the place where they stand. */
export function convertTypedAnswer(
  typed: string,
  expected: ExpectedAnswer,
  script?: 'hiragana' | 'katakana',
): RomajiConversion {
  const before = typed.slice(0, typed.search(/[a-z'-]|$/i));
  const characters = Array.from(normalizeForTypingCompare(before));
  const place = followAnswer(expected, characters).places.find(
    ({ typed: length, open }) => open && length === characters.length,
  );
  const targetReading =
    place && expected.romajiTarget
      ? before + expected.reading.slice(place.reading).join('')
      : expected.romajiTarget;
  return convertRomajiBuffer(typed, { targetReading, script });
}

function judge(
  text: string,
  pending: string,
  expected: ExpectedAnswer,
  expectWritten: boolean,
): TypingEvaluation {
  const typed = Array.from(normalizeForTypingCompare(text));
  const hiragana = typed.map(toHiragana);
  const start = { written: 0, reading: 0 };
  if (typed.length === 0 && pending === '')
    return { status: 'empty', matchedWritten: 0, matchedReading: 0, reached: start };

  const { written, reading } = expected;
  const matchedWritten = countWhile(typed, (character, index) => character === written[index]);
  const matchedReading = countWhile(hiragana, (kana, index) => soundsAlike(reading, index, kana));
  const path = followAnswer(expected, typed);

  if (pending === '') {
    const readingRight = matchedReading === typed.length && typed.length === reading.length;
    const isKanaWord = toHiragana(written.join('')) === reading.join('');
    const writtenRight =
      (matchedWritten === typed.length && typed.length === written.length) || (isKanaWord && readingRight);
    if (writtenRight || readingRight || path.complete)
      return {
        status: writtenRight || !expectWritten ? 'exact' : 'reading_match',
        matchedWritten: writtenRight ? written.length : matchedWritten,
        matchedReading: reading.length,
        reached: { written: written.length, reading: reading.length },
      };
  }

  const furthest = Math.max(...path.places.map((place) => place.typed));
  const ends = path.places.filter((place) => place.typed === furthest);
  const leadsOn = ({ open, reading: position }: ReachedPlace) =>
    pending === '' || (open && canPendingLeadTo(pending, reading.join(''), position));
  const onTheWay = furthest === typed.length ? ends.find(leadsOn) : undefined;
  const reached = onTheWay ?? ends[0] ?? start;
  return {
    status: onTheWay ? 'prefix' : 'mismatch',
    matchedWritten,
    matchedReading,
    ...(!onTheWay && { firstDiffIndex: furthest }),
    reached: { written: reached.written, reading: reached.reading },
  };
}
