/*
 * Tests the path of a built text: finding the picked words, locking their readings, refusing
 * unsuitable text and judging its level. The token lists are written by hand and pass through the
 * same grouping into words as stored ones, so no analyser runs. Offsets matter throughout, since
 * ranges and tokens are matched by position.
 */
import { describe, expect, it } from 'vitest';
import { ANALYSED_SENTENCES } from '../testing/analysed-sentences';
import { fromStoredJapaneseTokens } from '../tokens/japanese-tokens';
import { groupJapaneseWords } from '../tokens/japanese-words';
import type { StoredJapaneseToken } from '../tokens/stored-token-schema';
import { checkSentenceCandidate, countSentences } from './check-sentence';
import { assessSentenceLevel } from './sentence-level';
import { findTargetRanges } from './target-ranges';
import { lockTargetReadings } from './target-readings';

const verb = { pos: '動詞', posDetail: ['自立'], conjugationType: '一段', conjugationForm: '連用形' };
const past = { surface: 'た', reading: 'た', pos: '助動詞', conjugationType: '特殊・タ' };
/**
 * Lays tokens end to end and derives each start from the surfaces before it: 魚, 食べ and た start at
 * 0, 1 and 3.
 */
const tile = (...tokens: Omit<StoredJapaneseToken, 'start'>[]): StoredJapaneseToken[] => {
  let end = 0;
  return tokens.map((token) => {
    const start = end;
    end += token.surface.length;
    return { ...token, start };
  });
};
const wordsOf = (tokens: readonly StoredJapaneseToken[]) =>
  groupJapaneseWords(fromStoredJapaneseTokens(tokens));

const studied = tile(
  { surface: '大学生', reading: 'だいがくせい', pos: '名詞' },
  { surface: 'が', reading: 'が', pos: '助詞' },
  { surface: '勉強', reading: 'べんきょう', pos: '名詞', posDetail: ['サ変接続'] },
  { ...verb, surface: 'し', reading: 'し', lemma: 'する' },
  past,
);
const ate = tile(
  { surface: '魚', reading: 'さかな', pos: '名詞' },
  { ...verb, surface: '食べ', reading: 'たべ', lemma: '食べる' },
  past,
);

describe('findTargetRanges', () => {
  // Expected texts follow the order of the targets, not of the search. 大学生 is longer and chooses
  // first, which leaves 学生 no free place; of two equal targets the earlier one gets the only 勉強.
  // 食べ grows to 食べた because the word that it begins ends there.
  it.each([
    ['大学生が勉強した', studied, ['勉強する'], ['勉強した']],
    ['大学生が勉強した', studied, ['学生', '大学生'], [undefined, '大学生']],
    ['大学生が勉強した', studied, ['勉強', '勉強'], ['勉強', undefined]],
    ['魚食べた', ate, ['たべる'], ['食べた']],
    ['魚食べた', ate, ['食べ'], ['食べた']],
    ['魚食べた', ate, ['飲む', '魚'], [undefined, '魚']],
  ])('%s', (text, tokens, targets, found) => {
    const ranges = findTargetRanges(
      text,
      targets.map((target) => ({ text: target })),
      wordsOf(tokens),
    );
    expect(ranges.map((range) => range && text.slice(range.start, range.end))).toEqual(found);
  });
});

describe('lockTargetReadings', () => {
  // Does the two steps in their required order: the range has to be found before the picked
  // reading can be attached to it.
  const lock = (tokens: readonly StoredJapaneseToken[], word: string, reading: string) => {
    const text = tokens.map(({ surface }) => surface).join('');
    const [range] = findTargetRanges(text, [{ text: word }], wordsOf(tokens));
    const { tokens: locked } = lockTargetReadings(text, tokens, [range && { ...range, reading }]);
    return locked.map((token) => token.reading).join(' ');
  };
  const opened = tile(
    { surface: '窓', reading: 'まど', pos: '名詞' },
    { ...verb, surface: '開い', reading: 'ひらい', lemma: '開く' },
    past,
  );
  const market = tile(
    { surface: '市', reading: 'し', pos: '名詞' },
    { surface: '場', reading: 'ば', pos: '名詞' },
  );

  // ウオ comes back as hiragana, and 市 and 場 merge into one token. あく fits 開く, so 開い becomes あい; あける
  // doesn't end in く and therefore changes nothing.
  it.each([
    ['a word by itself', ate, '魚', 'ウオ', 'うお たべ た'],
    ['a word cut in two', market, '市場', 'いちば', 'いちば'],
    ['an inflected word', opened, '開く', 'あく', 'まど あい た'],
    ['a reading of another word', opened, '開く', 'あける', 'まど ひらい た'],
  ])('%s', (_, tokens, word, reading, read) => {
    expect(lock(tokens, word, reading)).toBe(read);
  });
});

it('refuses what no learner should read', () => {
  const codes = (text: string, targets: string[] = []) =>
    checkSentenceCandidate({
      text,
      length: 'sentence',
      targets: targets.map((target) => ({ text: target })),
    }).map(({ code }) => code);
  expect(codes(ANALYSED_SENTENCES.causativePassive.text, ['野菜'])).toEqual([]);
  // 59 kana and the full stop make exactly 60 characters, the most that a sentence may have.
  expect(codes(`${'あ'.repeat(59)}。`)).toEqual([]);
  expect(codes('あ'.repeat(61))).toEqual(['too_long']);
  // Both issues are reported, in the order of the checks.
  expect(codes('猫 is。', ['犬'])).toEqual(['invalid_characters', 'missing_target']);
  expect(codes('。。')).toEqual(['too_short']);
  expect(codes('「猫」という言葉を使ってみた。')).toEqual(['template']);
  expect(codes('来た。見た。勝った。')).toEqual(['sentence_count']);
  // The closing bracket stays with the sentence before it, and the last piece, …, has no Japanese
  // letter and isn't counted.
  expect(countSentences('「行くよ。」と言った。…')).toBe(2);
});

it('lets a paragraph hold more hard words than a sentence', () => {
  const easy = { text: '猫', jlptLevel: 'N5' } as const;
  const hard = { text: '憂鬱', jlptLevel: 'N2' } as const;
  const assess = (length: 'sentence' | 'paragraph', ...tokens: { text: string }[]) =>
    assessSentenceLevel({ level: 'N4', length, tokens }).acceptable;
  expect(assess('sentence', hard, easy)).toBe(true);
  // A word without a level counts as too hard, which makes two where a sentence may have one.
  expect(assess('sentence', hard, { text: '謎' })).toBe(false);
  // Of 19 words a tenth rounds down to 1, so two hard words are too many; the 20th word below
  // raises the allowance to 2.
  expect(assess('paragraph', hard, hard, ...Array(17).fill(easy))).toBe(false);
  expect(assess('paragraph', hard, hard, ...Array(18).fill(easy))).toBe(true);
});
