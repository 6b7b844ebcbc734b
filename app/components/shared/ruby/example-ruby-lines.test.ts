import { expect, test } from 'vitest';
import { exampleRubyLines } from './example-ruby-lines';
import { analysed, MORPHEMES } from './testing/analysed';

const { eat, masu, past, stop, tokyo, topic } = MORPHEMES;

/** Lines parted by "/", groups by blanks, the units of a group by "·". */
const show = (lines: ReturnType<typeof exampleRubyLines>): string =>
  lines.map((groups) => groups.map((units) => units.map(({ text }) => text).join('·')).join(' ')).join('/');

const textOf = (tokens: { surface: string }[]) => tokens.map(({ surface }) => surface).join('');

test.each([
  ['a word with its full stop', analysed(tokyo, topic, stop), '東京 は·。'],
  ['a long word in groups of six', analysed(['あいうえおかきく', '', '副詞']), 'あ·い·う·え·お·か き·く'],
  [
    'a long vowel that clings to a full group',
    analysed(['コンピューター', '', '名詞']),
    'コ·ン·ピ·ュ·ー·タ·ー',
  ],
  [
    'an opening bracket with what follows',
    analysed(['「', '', '記号 括弧開'], tokyo, ['」', '', '記号 括弧閉']),
    '「·東京·」',
  ],
])('%s', (_, tokens, shown) => {
  expect(show(exampleRubyLines(textOf(tokens), tokens))).toBe(shown);
});

test.each([
  ['犬だ。', '犬 だ·。'],
  ['犬\r\n猫', '犬/猫'],
  ['犬\n\n猫', '犬//猫'],
  ['', ''],
])('without tokens %j may wrap anywhere', (text, shown) => {
  const lines = exampleRubyLines(text, analysed(tokyo));
  expect(show(lines)).toBe(shown);
  expect(lines.flat(2).every(({ reading }) => reading === '')).toBe(true);
});

test('a term in dictionary form marks the inflected word, and given ranges take its place', () => {
  const tokens = analysed(tokyo, eat, masu, past, stop);
  const marked = (options = {}) =>
    exampleRubyLines(textOf(tokens), tokens, ['食べる', '。'], options)
      .flat(2)
      .filter(({ highlighted }) => highlighted.includes(true))
      .map(({ text }) => text)
      .join('');
  expect(marked()).toBe('食べました');
  expect(marked({ highlights: [{ start: 0, end: 2 }] })).toBe('東京');
  expect(marked({ highlights: [] })).toBe('');
});
