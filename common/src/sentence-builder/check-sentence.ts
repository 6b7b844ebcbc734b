/*
 * Checks a text that was written for picked words and words the feedback for another attempt.
 * checkSentenceCandidate runs all its checks without stopping at the first failure, and an empty
 * list means that the text passed. sentenceRetryFeedback then turns the issues, together with
 * words above the learner's level, into one line each. The 'unreadable' issue is worded here too,
 * but checkSentenceCandidate doesn't raise it.
 */
import type { JlptLevel } from '../levels/jlpt-levels';
import type { JapaneseWord } from '../tokens/japanese-words';
import { SENTENCE_BUILDER_MAX_CHARACTERS, type SentenceLength } from './sentence-policy';
import { findTargetRanges } from './target-ranges';

/** What is wrong with a text that was written for picked words. */
export type SentenceIssue =
  | { code: 'blocked'; term: string }
  | { code: 'invalid_characters'; characters: string[] }
  | { code: 'too_long'; length: number; max: number }
  | { code: 'too_short' }
  | { code: 'missing_target'; words: string[] }
  | { code: 'template' }
  | { code: 'sentence_count'; count: number }
  | { code: 'unreadable'; words: string[] };

/** What no text for learners may say. */
export const SENTENCE_BUILDER_BLOCKLIST: readonly string[] = [
  ...['ヒトラー', 'ナチス', 'スターリン', '共産党', '自民党', '天安門事件', '独立運動'],
  ...['セックス', 'ポルノ', '強姦', 'レイプ', '売春', '性行為'],
  ...['麻薬', '覚醒剤', '大麻', 'コカイン', 'ヘロイン', 'マリファナ'],
  ...['自殺', '自傷', '殺人', 'テロリスト', '爆弾'],
  ...['殺すぞ', 'ぶっ殺', 'くたばれ'],
  ...['クソ野郎', 'ファック'],
];

export function containsBlockedTerm(text: string): string | undefined {
  // A fax begins like an insult.
  const meant = text.replaceAll('ファックス', '');
  // Matches anywhere in the text, without regard to word borders, and returns the first hit in the
  // order of the list, not of the text.
  return SENTENCE_BUILDER_BLOCKLIST.find((term) => meant.includes(term));
}

/**
 * The long vowel mark ー is not in this set, so marks and punctuation alone don't count as
 * Japanese.
 */
export const hasJapaneseLetter = (text: string): boolean =>
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}々〆ヵヶ]/u.test(text);

/**
 * Tests one code point at a time. Spaces and Latin letters are outside the set; ー is listed by
 * itself because Unicode assigns it to neither kana script.
 */
const ALLOWED_CHARACTER =
  /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}々〆ヵヶー、。！？「」『』（）・…‥―〜～：0-9０-９%％]$/u;

/** A sentence ends at 。！？, with the brackets that close right behind. */
export const countSentences = (text: string): number =>
  text.split(/(?<=[。！？][」』）]*)(?![。！？」』）])/u).filter(hasJapaneseLetter).length;

/**
 * Upper limits only: a paragraph of a single sentence passes.
 */
const MAX_SENTENCES: Readonly<Record<SentenceLength, number>> = { sentence: 2, paragraph: 5 };

/** Phrasings that talk about a word where they should use it. */
const TEMPLATES = [
  /「[^」]+」という(?:言葉|表現|単語)[がは](?:ぴったり|よく合う|使える)/,
  /この[文話]は「[^」]+」で(?:まとめられ|表せ)/,
  /「[^」]+」という(?:言葉|表現|単語)を使(?:って|う|い)/,
  /「[^」]+」(?:の意味|とは)/,
];

export function checkSentenceCandidate({
  text,
  length,
  targets,
  words,
}: {
  text: string;
  length: SentenceLength;
  targets: readonly { readonly text: string }[];
  words?: readonly JapaneseWord[];
}): SentenceIssue[] {
  const issues: SentenceIssue[] = [];
  const term = containsBlockedTerm(text);
  if (term) issues.push({ code: 'blocked', term });

  // Splits by code point, the unit of the length limits, so a kanji outside the basic plane counts
  // once and isn't cut in half.
  const letters = [...text];
  const strangers = letters.filter((letter) => !ALLOWED_CHARACTER.test(letter));
  if (strangers.length > 0) issues.push({ code: 'invalid_characters', characters: [...new Set(strangers)] });

  const max = SENTENCE_BUILDER_MAX_CHARACTERS[length];
  if (letters.length > max) issues.push({ code: 'too_long', length: letters.length, max });
  // Two marks such as 。。 are long enough but hold no Japanese letter, so they are refused as well.
  if (letters.length < 2 || !hasJapaneseLetter(text)) issues.push({ code: 'too_short' });

  // Without words only targets that stand in the text as written are found; inflected forms need
  // the analysed words.
  const ranges = findTargetRanges(text, targets, words);
  // Ranges line up with targets by index and never overlap, so a word picked twice must occur
  // twice.
  const missing = targets.filter((_, index) => !ranges[index]).map((target) => target.text);
  if (missing.length > 0) issues.push({ code: 'missing_target', words: missing });

  // Spaces are dropped so that they can't hide a template. The ranges above need the untouched
  // text, because the words' offsets refer to it.
  const dense = text.replace(/\s/gu, '');
  if (TEMPLATES.some((template) => template.test(dense))) issues.push({ code: 'template' });

  const count = countSentences(text);
  if (count > MAX_SENTENCES[length]) issues.push({ code: 'sentence_count', count });
  return issues;
}

/** Tells whoever wrote a refused text what to do better. */
export function sentenceRetryFeedback({
  issues,
  outOfLevel = [],
  level,
}: {
  issues: readonly SentenceIssue[];
  outOfLevel?: readonly string[];
  level: JlptLevel;
}): string {
  // A blocked term yields an empty line, which is dropped here; if it is the only issue and no
  // word is too hard, the feedback is an empty string.
  const lines = issues.map(toFeedback).filter(Boolean);
  if (outOfLevel.length > 0) {
    lines.push(
      `These words are too hard for a ${level} learner: ${outOfLevel.join('、')}. Use simpler wording (keep the target words themselves).`,
    );
  }
  return lines.join('\n');
}

function toFeedback(issue: SentenceIssue): string {
  // Every issue code needs its own case: there is no default, so under strict null checks a new
  // code without one fails to compile.
  switch (issue.code) {
    case 'blocked':
      return '';
    case 'missing_target':
      return `The previous result did not use these target words (dictionary form or a normal inflection, written the same way): ${issue.words.join('、')}.`;
    case 'invalid_characters':
      return `Use only kanji, kana, Japanese punctuation and digits. Do not use: ${issue.characters.join(' ')}.`;
    case 'unreadable':
      return `Replace these rare or unusual words with common ones: ${issue.words.join('、')}.`;
    case 'too_long':
      return `Too long (${issue.length} characters). Keep it within ${issue.max} characters.`;
    case 'too_short':
      return 'The sentence is too short; write a complete one.';
    case 'template':
      return 'Do not write templates such as 「〇〇」という言葉がぴったりだ; use the words naturally in a concrete situation.';
    case 'sentence_count':
      return `Wrong number of sentences (${issue.count}). Rewrite it at the requested length.`;
  }
}
