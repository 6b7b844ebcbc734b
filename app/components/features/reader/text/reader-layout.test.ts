/*
 * Pins down the numbers and rules behind the reader's layout: line heights, the places of tint and
 * rule, which mark a word shows, where text may wrap and how wide readings are fitted. The cases
 * call the layout functions directly, without rendering anything.
 */
import { expect, test } from 'vitest';
import { wordLook } from '../word/word-look';
import { glyphBottom, readerLineMetrics } from './reader-line-metrics';
import { readerTextMetrics } from './reader-text-metrics';
import { tokenizeSegment } from './reader-tokens';
import { segmentOverhangs } from './segment-overhangs';
import { wrapGroups } from './wrap-groups';

// For 22 points the readings get 11 on a line of 13, and the romaji 9 on a line of 16. The
// annotated line is 22 × 1.448 rounded up to 32, and plain lines are 34 and 41. At 18 points the
// romaji would round to 8 and is raised to the minimum of 9.
test.each([
  [18, 9, 11, 9, 16, 27, 28, 33],
  [20, 10, 12, 9, 16, 29, 31, 37],
  [22, 11, 13, 9, 16, 32, 34, 41],
  [24, 12, 14, 10, 17, 35, 37, 44],
  [26, 13, 15, 11, 18, 38, 40, 48],
  [28, 14, 16, 12, 19, 41, 43, 52],
])('text of %s points', (fontSize, ruby, rubyLine, romaji, romajiLine, annotated, compact, relaxed) => {
  // Relaxed spacing is passed but has no effect here, since annotated lines take the minimum
  // height.
  const withReadings = readerLineMetrics(fontSize, 'relaxed', { furigana: true, romaji: false });
  expect(withReadings).toEqual({
    rubySize: ruby,
    rubyLineHeight: rubyLine,
    romajiSize: romaji,
    romajiLineHeight: romajiLine,
    lineHeight: annotated,
    firstLineCenter: rubyLine + annotated / 2,
  });
  const plain = { furigana: false, romaji: false };
  expect(readerLineMetrics(fontSize, 'compact', plain).lineHeight).toBe(compact);
  expect(readerLineMetrics(fontSize, 'relaxed', plain).lineHeight).toBe(relaxed);
});

test('the glyphs end below the middle of their line', () => {
  // The glyph box is 31.856 high, which leaves 0.072 above it; 22 × 1.28 adds 28.16.
  expect(glyphBottom(32, 22)).toBeCloseTo(28.232);
});

test('the tint surrounds the glyphs, the rule runs below them, and both follow the font scale', () => {
  const typography = {
    fontFamily: 'sans',
    fontSize: 22,
    lineSpacing: 'relaxed',
    highlightSaved: true,
    theme: 'light',
  } as const;
  const furigana = { mode: 'all', level: 'N5', kanjiLevels: {} } as const;
  // Rounded to thousandths, so that floating point noise does not break the exact comparison.
  const places = (showRomaji: boolean, fontScale: number) => {
    const { tintTop, tintHeight, ruleTop } = readerTextMetrics(typography, furigana, showRomaji, fontScale);
    return [tintTop, tintHeight, ruleTop].map((place) => Math.round(place * 1000) / 1000);
  };
  // The readings take 13, so the glyphs end at 41.232. The tint reaches 2 beyond the 22 points of
  // text on both sides, and the rule starts 3 below the glyphs.
  expect(places(false, 1)).toEqual([17.232, 26, 44.232]);
  // With romaji the tint runs on to the end of the romaji line, at 13 + 32 + 16 = 61.
  expect(places(true, 1)).toEqual([17.232, 43.768, 44.232]);
  // The tint doubles with the scale, but the gap above the rule remains 3: 82.464 + 3.
  expect(places(false, 2)).toEqual([34.464, 52, 85.464]);
  expect(places(false, 0)).toEqual(places(false, 1));
});

// The word is both key and saved and lies in the spoken sentence. Being spoken wins over being
// selected, and a selected word shows no rule at all.
test.each([
  [
    'spoken and selected',
    { isSpoken: true, isSelected: true },
    { rule: 'spoken', selected: false, inBand: true },
  ],
  ['selected', { isSelected: true }, { rule: null, emphasised: false, selected: true, inBand: false }],
  ['key and saved', {}, { rule: 'key', emphasised: true, inBand: true }],
])('how a %s word in the spoken sentence looks', (_, state, look) => {
  const [plain] = tokenizeSegment('猫', null, { keyWords: new Set(), terms: [], savedWords: new Set() });
  if (!plain) throw new Error('The text has a token');
  const token = { ...plain, isKeyVocabulary: true, isBookmarked: true };
  const atRest = { isSpoken: false, isInSpokenSentence: true, isSelected: false, highlightSaved: true };
  expect(wordLook(token, { ...atRest, ...state })).toMatchObject(look);
  // Only once the word is no longer key does the saved rule show, and only while saved words are
  // highlighted.
  const saved = { ...token, isKeyVocabulary: false };
  expect(wordLook(saved, atRest).rule).toBe('saved');
  expect(wordLook(saved, { ...atRest, highlightSaved: false }).rule).toBeNull();
});

// Spaces in the input separate tokens; spaces in the expected text separate the groups that may go
// on different lines.
test.each([
  ['「 東京 」 。 行く', '「東京」。 行く'],
  ['、 東京', '、 東京'],
  ['「 「 本', '「「本'],
  ['「 」 本', '「」 本'],
  ['本 」。 です', '本」。 です'],
  ['猫 って 、 何', '猫って、 何'],
  ['猫 だっ た 。', '猫 だった。'],
  ['猫 でし た 。', '猫 でした。'],
  ['', ''],
])('%s wraps as %s', (text, wrapped) => {
  // Splitting an empty text yields one empty string, which is filtered out so that this case has
  // no tokens.
  const tokens = text
    .split(' ')
    .filter(Boolean)
    .map((token) => ({ text: token }));
  const groups = wrapGroups(tokens).map((group) => group.map((index) => tokens[index]?.text).join(''));
  expect(groups.join(' ')).toBe(wrapped);
});

// A kanji is followed by its reading in brackets. Three characters of reading at 11 points are 33
// wide, or 66 at double scale. The reading ふた is 22, no wider than its kanji, so nothing has to be
// fitted.
test.each([
  ['承[うけたまわ]る', {}, [{ readingWidth: 55, shift: 5.5, padding: 12 }, null]],
  ['私[わたし]', {}, [{ readingWidth: 33, shift: 0, padding: 6.5 }]],
  ['私[わたし]', { leftRoom: true, rightRoom: true }, [{ readingWidth: 33, shift: 0, padding: 0 }]],
  ['私[わたし]', { rightRoom: true, fontScale: 2 }, [{ readingWidth: 66, shift: 5.5, padding: 7.5 }]],
  ['二[ふた]つ', {}, [null, null]],
])('%s with %j is fitted by %j', (word, options, expected) => {
  // Matches a kanji with its bracketed reading, or else any single character, which then has no
  // reading.
  const parts = Array.from(word.matchAll(/(\p{Script=Han})\[(.+?)\]|./gu), ([character, kanji, reading]) => ({
    text: kanji ?? character,
    reading,
    visible: true,
  }));
  expect(segmentOverhangs(parts, { fontSize: 22, rubySize: 11, ...options })).toEqual(expected);
});
