/*
 * Checks how a group of tokens that is too long for a line is cut, and what each piece of a cut
 * word retains. Both tests share one sentence of ten characters.
 */
import { expect, test } from 'vitest';
import { analysed } from '@/components/shared/ruby/testing/analysed';
import { breakWideWords } from './break-wide-words';
import { tokenizeSegment } from './reader-tokens';

const tokens = tokenizeSegment(
  '「待っていました」。',
  analysed(
    ['「', '「', '記号 括弧開'],
    ['待っ', 'まっ', '動詞 自立', '待つ', '五段・タ行 連用タ接続'],
    ['て', 'て', '助詞 接続助詞'],
    ['い', 'い', '動詞 非自立', 'いる', '一段 連用形'],
    ['まし', 'まし', '助動詞', 'ます', '特殊・マス 連用形'],
    ['た', 'た', '助動詞'],
    ['」', '」', '記号 括弧閉'],
    ['。', '。', '記号 句点'],
  ),
  { keyWords: new Set(), terms: [], savedWords: new Set() },
);
/**
 * The whole sentence is one group, so any break in the results comes from the function under test.
 */
const group = tokens.map((token, index) => ({ token, index }));

// At nine, the full stop alone would overflow, but closing marks may not start a line, so the
// break moves back before た. At two, the first line keeps three characters, because neither the
// opening bracket nor the small っ can be parted from 待.
test.each([
  [10, ['「待っていました」。']],
  [9, ['「待っていまし', 'た」。']],
  [5, ['「待ってい', 'ました」。']],
  [2, ['「待っ', 'てい', 'まし', 'た」。']],
])('a line of %s characters', (charactersPerLine, lines) => {
  const broken = breakWideWords([group], charactersPerLine);
  expect(broken.map((line) => line.map(({ token }) => token.text).join(''))).toEqual(lines);
});

test('every piece of a word keeps its own readings and looks up the whole word', () => {
  // Index 1 skips the opening bracket. Both pieces keep start 1, the place of the whole word.
  const [first, second] = breakWideWords([group], 5);
  const [piece, rest] = [first?.[1]?.token, second?.[0]?.token];
  expect(piece).toMatchObject({
    start: 1,
    text: '待ってい',
    word: { surface: '待っていました', romaji: 'mattei' },
  });
  expect(piece?.word.ruby[0]).toEqual({ text: '待', reading: 'ま' });
  expect(rest).toMatchObject({ start: 1, text: 'ました', word: { lemma: '待つ', romaji: 'mashita' } });
});
