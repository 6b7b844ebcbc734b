import type { TopicWord } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { topicContentLanguage } from './topic-languages';
import { parseInlineMarks, splitTopicTerm, topicLead } from './topic-prose';
import { topicBandCounts, topicLevelRange, topicSentenceWords, topicTypingWords } from './topic-words';

const word = (text: string, jlptLevel: TopicWord['jlptLevel'] = null): TopicWord => ({
  text,
  reading: '',
  meaning: '',
  jlptLevel,
  core: true,
  hasAudio: true,
});

test.each([
  ['zh-Hant', 'ko', 'zh'],
  ['en', 'fr', 'en'],
  ['de-AT', 'es', 'es'],
  ['de', 'it', 'en'],
])('an interface in %s reads topics for a learner in %s in %s', (ui, learning, language) => {
  expect(topicContentLanguage(ui, learning)).toBe(language);
});

test('names the levels and the bands of its words from the easiest on', () => {
  expect([[], ['N9'], ['N3'], ['N3', 'N5', null, 'N4']].map(topicLevelRange)).toEqual([
    null,
    null,
    'JLPT N3',
    'JLPT N5–\u2060N3',
  ]);
  expect(topicBandCounts([word('a', 'N5'), word('b'), word('c', 'N3'), word('d', 'N5')])).toEqual([
    { band: 'n5', count: 2 },
    { band: 'n3', count: 1 },
    { band: 'beyond', count: 1 },
  ]);
});

test('hands typing practice the words that it takes, as many as arrive', () => {
  expect(topicTypingWords([word('Tシャツ'), word('雨'), word('雨'), word('傘')])).toEqual(['雨', '傘']);
  const many = Array.from({ length: 80 }, (_, index) => word(`漢字${String.fromCharCode(0x3042 + index)}`));
  const arriving = topicTypingWords(many);
  expect([arriving.length, arriving.join(',').length]).toEqual([50, 199]);
});

test('suggests core words for a sentence where the topic names none', () => {
  const words = [word('傘'), word('Tシャツ'), word('雨')];
  expect(topicSentenceWords({ words, practice: { sentenceBuilder: [], worksheet: [] } })).toEqual([
    '傘',
    '雨',
  ]);
  const ten = [...'一二三四五六七八九十'];
  expect(topicSentenceWords({ words, practice: { sentenceBuilder: ten, worksheet: [] } })).toHaveLength(8);
});

test.each([
  ['Say **a.m. It** first. Then more.', 'Say **a.m. It** first.'],
  ['Use e.g.this one! Good', 'Use e.g.this one!'],
  ['雨です。Then', '雨です。'],
  [' no end ', 'no end'],
])('"%s" begins with "%s"', (prose, lead) => {
  expect(topicLead(prose)).toBe(lead);
});

test('reads the marks of prose, and leaves what closes none', () => {
  expect(parseInlineMarks('a **b** c *d*')).toEqual([
    { text: 'a ' },
    { text: 'b', bold: true },
    { text: ' c ' },
    { text: 'd', italic: true },
  ]);
  expect(parseInlineMarks('a *b\n* c')).toEqual([{ text: 'a *b\n* c' }]);
  expect(parseInlineMarks('')).toEqual([]);
});

test.each([
  ['天気 （てんき)', '天気', 'てんき'],
  ['天気(weather)', '天気(weather)', ''],
])('%s is %s, read "%s"', (text, ja, reading) => {
  expect(splitTopicTerm(text)).toEqual({ ja, reading });
});
