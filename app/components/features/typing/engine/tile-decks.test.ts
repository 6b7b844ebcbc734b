import type { Token } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { buildKanaTileDeck, checkKanaTileTap, splitIntoMorae } from './kana-tile-deck';
import { hashSeed, seededShuffle } from './seeded-shuffle';
import { buildSentenceChunkDeck, checkSentenceChunkTap } from './sentence-chunk-deck';

const textsOf = (tiles: readonly { text: string }[]) => tiles.map(({ text }) => text).join(' ');

test.each([
  ['abc', 0x1a47e90b],
  ['', 0x811c9dc5],
  ['ね', 0xe8255f78],
])('the seed "%s" counts as %i', (seed, hash) => {
  expect(hashSeed(seed)).toBe(hash);
});

test('a seed always gives the same order', () => {
  expect(seededShuffle([...'abcde'], 'abc').join('')).toBe('dbaec');
});

test.each([
  ['きょう', 'きょ う'],
  ['東京', ''],
  ['ゃあ', 'ゃ あ'],
  ['がっこう', 'が っ こ う'],
  ['コーヒー', 'コ ー ヒ ー'],
])('%s has the morae %s', (text, morae) => {
  expect(splitIntoMorae(text).join(' ')).toBe(morae);
});

test('the board of ねこ is the same for everyone', () => {
  const { morae, tiles } = buildKanaTileDeck('ねこ');
  expect(morae).toEqual(['ね', 'こ']);
  expect(tiles.map(({ id, text }) => text + id).join(' ')).toBe('れt3 いt4 めt6 わt5 こt1 ぬt2 ねt0 りt7');
});

test.each([
  ['', 8],
  ['ねこにねこ', 9],
  ['あいうえおかきく', 12],
  ['あいうえおかきくけこさし', 14],
])('%s has %i tiles, all different but for repeated morae', (reading, count) => {
  const { morae, tiles } = buildKanaTileDeck(reading);
  const repeated = morae.length - new Set(morae).size;
  expect(tiles).toHaveLength(count);
  expect(new Set(tiles.map(({ text }) => text)).size).toBe(count - repeated);
});

test('a katakana word has katakana tiles, and either script is right', () => {
  const deck = buildKanaTileDeck('コーヒー');
  expect(textsOf(deck.tiles)).toMatch(/^[\p{Script=Katakana}ー ]+$/u);
  const id = (text: string) => deck.tiles.find((tile) => tile.text === text)?.id ?? '';
  const hiragana = { ...deck, morae: ['こ', 'ー', 'ひ', 'ー'] };
  expect(checkKanaTileTap(hiragana, [], id('コ'))).toMatchObject({ correct: true, completed: false });
  expect(checkKanaTileTap(hiragana, [id('コ')], id('コ')).correct).toBe(false);
});

const token = (surface: string, reading: string, pos: string): Token => ({ surface, reading, pos, start: 0 });

test.each([
  ['今日は、いい天気です。', '今日は いい天気です'],
  ['ねこがすき', 'ねこ がす き'],
  ['あいうえおかきくけこさしす', 'あいう えおか きくけ こさし す'],
  ['。。', '。。'],
  ['', ''],
])('%s without words is cut into %s', (text, chunks) => {
  expect(textsOf(buildSentenceChunkDeck(text).chunks)).toBe(chunks);
});

test('words keep the particles and endings that follow them', () => {
  const tokens = [
    token('猫', 'ねこ', '名詞'),
    token('が', 'が', '助詞'),
    token('好き', 'すき', '名詞'),
    token('です', 'です', '助動詞'),
    token('。', '。', '記号'),
  ];
  const deck = buildSentenceChunkDeck('猫が好きです。', tokens);
  expect(deck.chunks.map(({ text, reading }) => `${text} ${reading}`)).toEqual([
    '猫が ねこが',
    '好きです すきです',
  ]);
  expect(textsOf(deck.tiles)).toBe('好きです 猫が');
  expect(checkSentenceChunkTap(deck, ['c0'], 'c1').completed).toBe(true);
});

test('too many phrases are joined, the shortest first', () => {
  const tokens = Array.from('一二三四五六七八九十', (surface) => token(surface, surface, '名詞'));
  expect(textsOf(buildSentenceChunkDeck('', tokens).chunks)).toBe('一二 三四 五 六 七 八 九 十');
});
