import type { Token } from '@wendle/common/contract';
import { afterEach, expect, it, vi } from 'vitest';
import { analysed, MORPHEMES } from '@/components/shared/ruby/testing/analysed';
import { buildSentenceTiles, shuffleTiles } from './sentence-tiles';

afterEach(() => vi.unstubAllGlobals());

const textsOf = (tiles: readonly { text: string }[]) => tiles.map(({ text }) => text);

const { buy, city, iru, past, stop, te, tokyo, topic } = MORPHEMES;

it.each<[string, Token[] | null]>([
  ['東京都は買った。', analysed(tokyo, city, topic, buy, past, stop)],
  ['東京は買っている。。', analysed(tokyo, topic, buy, te, iru, stop, stop)],
  [' 本当？　すごい「猫」だね！ ', null],
  ['……', null],
])('the tiles of "%s" give the sentence again, whatever it is cut at', (text, tokens) => {
  for (const word of ['', '猫', '東京都', text.slice(1, 3)]) {
    for (const known of [tokens, null]) {
      for (const limit of [1, 3, 8]) {
        const tiles = buildSentenceTiles(text, word, limit, known);
        expect(textsOf(tiles).join('')).toBe(text.trim());
        expect(tiles.every((tile, index) => tile.text.trim() && tile.id === String(index))).toBe(true);
      }
    }
  }
});

it('cuts without a segmenter at every character, and hangs punctuation on words', () => {
  vi.stubGlobal('Intl', Object.create(Intl, { Segmenter: { value: undefined } }));
  const tiles = buildSentenceTiles('「猫」が好き。', '猫');
  expect(textsOf(tiles)).toEqual(['「猫」', 'が', '好', 'き。']);
  expect(tiles.map(({ target }) => target)).toEqual([true, false, false, false]);
});

it('joins the shortest neighbours, the first of them on a tie, and never the reviewed word', () => {
  vi.stubGlobal('Intl', Object.create(Intl, { Segmenter: { value: undefined } }));
  expect(textsOf(buildSentenceTiles('あい猫うえおか', '猫', 5))).toEqual(['あい', '猫', 'うえ', 'お', 'か']);
  expect(textsOf(buildSentenceTiles('あ猫い', '猫', 2))).toEqual(['あ', '猫', 'い']);
});

it('never lays the tiles out as the answer, where their texts differ', () => {
  const tiles = buildSentenceTiles('猫だ', '猫');
  const unmoved = () => 0.999;
  expect(textsOf(shuffleTiles(tiles, unmoved))).toEqual(['だ', '猫']);
  const same = ['0', '1'].map((id) => ({ id, text: 'は', target: false }));
  expect(shuffleTiles(same, unmoved)).toEqual(same);
});
