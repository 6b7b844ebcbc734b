/*
 * Turns stored token files into the paragraphs that the reader draws. Each entry is unpacked into
 * a token with its place in the text, the text is put together from the same tokens, and both go
 * to the reader's tokenizer with the key words and saved words of the story. This happens once,
 * when the module loads, so the token objects stay the same from render to render.
 */
import type { JlptLevel, StoredJapaneseToken } from '@wendle/common';
import { type ReaderToken, tokenizeSegment } from '@/components/features/reader/text/reader-tokens';
import umbrella from '../../server/content/tokens/red-umbrella.json';
import slope from '../../server/content/tokens/the-slope-on-the-map.json';
import lunches from '../../server/content/tokens/two-lunches.json';

/**
 * The keys are the names on the story control, in this order, and the first is the default. `none`
 * gives a story without paragraphs.
 */
export const readerSamples: Readonly<Record<string, ReaderToken[][]>> = {
  slope: paragraphs(slope, ['地図', '測量'], ['記憶', '散歩']),
  umbrella: paragraphs(umbrella, ['傘'], ['駅']),
  lunches: paragraphs(lunches, ['卵'], ['野菜']),
  none: [],
};

/** The easiest kanji; the others have no known level, so that "above-level" shows their readings. */
export const kanjiLevels = new Map<string, JlptLevel>(
  Array.from(
    '一二三四五六七八九十百千万円年月日時分人子女男父母友先生学校名前本語何私今行来食飲見聞読書話言買休出入立会大小高安新古長多少白黒赤青上下左右中外東西南北山川木水火土金天気雨花車駅道国電',
    (kanji) => [kanji, 'N5'] as const,
  ),
);

/**
 * Each entry is a row of strings in a fixed order: surface, reading, speech, lemma, conjugation.
 */
type TokenBook = Readonly<Record<string, readonly (readonly string[])[]>>;

/** The texts of a story as the reader lays them out: its titles, words, questions and paragraphs. */
function paragraphs(book: TokenBook, keyWords: string[], savedWords: string[]): ReaderToken[][] {
  return Object.values(book).map((entries) => {
    const tokens = storedTokens(entries);
    // Joined without separators, so that each token's `start` points at its own surface in this
    // text.
    const text = tokens.map((token) => token.surface).join('');
    return tokenizeSegment(text, tokens, {
      keyWords: new Set(keyWords),
      terms: [],
      savedWords: new Set(savedWords),
    });
  });
}

function storedTokens(entries: readonly (readonly string[])[]): StoredJapaneseToken[] {
  // Surfaces of 2, 1 and 3 characters start at 0, 2 and 3. The count uses string length, the same
  // unit that indexes the text.
  let start = 0;
  // Entries may be short: a missing string becomes empty. An empty lemma or conjugation leaves its
  // fields out of the token altogether, instead of storing empty strings.
  return entries.map(([surface = '', reading = '', speech = '', lemma = '', conjugation = '']) => {
    // The first word is the part of speech and the rest its details: "a b c" gives `a` and `['b',
    // 'c']`, an empty string gives an empty `pos` and no details.
    const [pos = '', ...posDetail] = speech.split(' ');
    const [conjugationType, conjugationForm] = conjugation.split(' ');
    const token = {
      surface,
      start,
      reading,
      pos,
      posDetail,
      ...(lemma && { lemma }),
      ...(conjugation && { conjugationType, conjugationForm }),
    };
    // Moves on only after the token has taken its own start.
    start += surface.length;
    return token;
  });
}
