import { expect, test } from 'vitest';
import { readExampleSentences } from '../content/example-sentences';
import { loadContent } from '../content/load-content';
import { loadDictionary } from './dictionary';
import { findExamples, sentencesWith } from './word-examples';

const dictionary = await loadDictionary();
const sentences = readExampleSentences(await loadContent());
// Those of a level are sorted behind all easier ones, and paragraphs behind all single sentences.
const easySentences = sentences.slice(
  0,
  sentences.findIndex(({ jlptLevel }) => jlptLevel === 'N3'),
);
const examplesOf = (word: string, reading?: string) =>
  findExamples({ dictionary, sentences }, word, 'en', reading);

test.each(['N5', 'N4'] as const)('every word of %s stands in a sentence that beginners can read', (level) => {
  const words = dictionary.ofLevel(level).filter(({ isLevelListed }) => isLevelListed);
  const bare = words.filter(
    ({ written }) => findExamples({ dictionary, sentences: easySentences }, written, 'en').length === 0,
  );
  expect(bare.map(({ written }) => written)).toEqual([]);
});

test.each(['N3', 'N2'] as const)('nearly every word of %s stands in a sentence', (level) => {
  const words = dictionary.ofLevel(level).filter(({ isLevelListed, kanji }) => isLevelListed && !kanji);
  const bare = words.filter(({ written }) => examplesOf(written).length === 0).map(({ written }) => written);
  expect(bare.length, bare.join(' ')).toBeLessThan(words.length * 0.03);
});

test.each([
  ['辛い', 'からい', 'このラーメンは辛くて、水がほしいです。'],
  ['賑やか', undefined, 'にぎやかな町ですね。'],
  ['入り口', undefined, '映画館の入り口で会いましょう。'],
  // Behind a name, and yet no name.
  ['殿', 'どの', '市役所から「山田一郎殿」と書いた手紙が来た。'],
])('%s is shown and can be marked by its dictionary form', (word, reading, textJa) => {
  const [example] = examplesOf(word, reading);
  expect(example?.textJa).toBe(textJa);
  expect(example?.tokens?.some(({ surface, lemma = surface }) => lemma === word)).toBe(true);
});

test('letters of another word are no example', () => {
  expect(examplesOf('生').filter(({ textJa }) => textJa.includes('先生'))).toEqual([]);
});

test.each([
  ['でも', /(^|[。、」])でも/],
  ['では', /^では/],
  ['ところで', /^ところで/],
  ['そう', /そう思/],
  // Not だれかに.
  ['かに', /(?:かに|カニ)[をが]/],
  // Not しよう, いない, あれば and 吐く.
  ['使用', /使用/],
  ['以内', /以内/],
  ['あれ', /(^|「)あれ/],
  ['つく', /[電灯明火]/],
  // Not だから.
  ['宝', /宝/],
  // Not the inflected forms of other words, and none with other kanji.
  ['思い', /思い[をがで]/],
  ['晴れ', /晴れ[、。にで]/],
  ['ところが', /^ところが|。ところが/],
  ['初めて', /初めて/],
  ['傷む', /傷/],
  ['計る', /計/],
  // 空く and 甘い are words of their own.
  ['開く', /開/],
  ['うまい', /うま/],
  // Not フォークを二本, which counts.
  ['本', /(?<![一二三四五六七八九十何])本/],
  // ください is taught by itself.
  ['くださる', /くださ(る|り|いま)/],
])('%s is shown as the word that it is', (word, use) => {
  for (const { textJa } of examplesOf(word)) expect(textJa).toMatch(use);
});

test('other kanji stand in for a word that nobody writes as it was looked up', () => {
  expect(examplesOf('聴く')[0]?.textJa).toContain('聞');
});

test('the main reading comes first, and another word of the same letters never', () => {
  expect(examplesOf('吐く').map(({ reading }) => reading)).toEqual([
    'はく',
    'つく',
    'つく',
    'つく',
    'つく',
    'つく',
    'つく',
  ]);
  for (const { textJa } of examplesOf('こんにちは')) expect(textJa).toContain('こんにちは');
});

test('かえる, saved as 帰る, is shown in no sentence about frogs', () => {
  const found = [...sentencesWith({ dictionary, sentences }, 'かえる', 'かえる', dictionary.find('帰る'))];
  expect(found.length).toBeGreaterThan(2);
  for (const { sentence } of found) expect(sentence.textJa).toContain('帰');
});
