import { expect, test } from 'vitest';
import {
  addPick,
  completeArrivalPicks,
  randomPicks,
  type SentencePick,
  sentenceArrival,
  togglePick,
} from './sentence-picks';

const word = (text: string): SentencePick => ({
  text,
  vocabularyId: null,
  reading: '',
  definition: '',
  jlptLevel: null,
});
const words = (texts: string) => [...texts].map(word);
const joined = (picks: readonly SentencePick[]) => picks.map(({ text }) => text).join(' ');

test.each([
  ['', ' 学校 ', '学校', false],
  ['犬', 'dog', '犬', false],
  ['犬', 'あ'.repeat(13), '犬', false],
  ['一二三四五六七八', '九', '一 二 三 四 五 六 七 八', true],
  ['一二三四五六七八', '八', '一 二 三 四 五 六 七 八', false],
])('to "%s" comes "%s"', (before, text, after, full) => {
  const change = addPick(words(before), word(text));
  expect([joined(change.picks), change.full]).toEqual([after, full]);
});

test('a picked word can be taken out of a full list', () => {
  expect(joined(togglePick(words('一二三四五六七八'), word('三')).picks)).toBe('一 二 四 五 六 七 八');
});

test.each([
  ['', '甲乙丙丁', 4, 0, '丁 乙 丙 甲'],
  ['', '甲乙丙丁', 4, 233_280, '丁 乙 丙 甲'],
  ['', '甲甲乙', 3, 0, '乙 甲'],
  ['一二三四五六七八', '甲乙', 3, 0, '一 二 三 四 五 六 七 八'],
  ['一二三四五六甲', '甲乙丙', 3, 0, '一 二 三 四 五 六 甲 丙'],
])('"%s" with some of "%s"', (picks, offered, count, seed, after) => {
  expect(joined(randomPicks(words(picks), words(offered), count, seed))).toBe(after);
});

test.each([
  [{ w: '学校,先生', r: 'がっこう', p: 'x1' }, '学校 先生', null, null],
  [{ w: ['学校'], r: 'ガッコウ', p: 'x1' }, '学校', 'ガッコウ', 'x1'],
  [{ w: '学校', r: 'gakkou' }, '学校', null, null],
  [{ w: 'school' }, '', undefined, undefined],
])('%o arrives', (parameters, texts, reading, pronunciation) => {
  const { picks, via } = sentenceArrival({ ...parameters, from: 'word-page' });
  expect([joined(picks), picks[0]?.lockedReading, picks[0]?.pronunciationId]).toEqual([
    texts,
    reading,
    pronunciation,
  ]);
  expect(via).toBe(texts ? 'word-page' : undefined);
});

test('the dictionary completes an arrived word and changes nothing that it brought', () => {
  const found = { text: '市場', vocabularyId: '7', reading: 'しじょう', definition: 'market' };
  const arrived = { ...word('市場'), lockedReading: 'いちば', reading: 'いちば' };
  expect(completeArrivalPicks([arrived, word('犬')], [{ ...found, jlptLevel: 'N3' }])).toEqual([
    { ...arrived, vocabularyId: '7', definition: 'market', jlptLevel: 'N3' },
    word('犬'),
  ]);
});
