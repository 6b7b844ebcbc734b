import type { TopicWord } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { buildTopicPictureQuiz, isFairDistractor, topicQuizCount } from './picture-quiz';

const plain = (text: string, meaning = text): TopicWord => ({
  text,
  reading: '',
  meaning,
  jlptLevel: 'N5',
  core: true,
  hasAudio: true,
});

const pictured = (text: string, depictionWord = text): TopicWord => ({
  ...plain(text),
  image: {
    id: text,
    url: text,
    thumbUrl: text,
    alt: {},
    depictionWord,
    depictionReading: null,
    depictionNote: null,
    senseGloss: {},
  },
});

test.each([
  ['犬', '猫', true],
  ['りんご', 'ぶどう', true],
  ['花', '桜', false],
  ['肉', '牛肉', false],
  ['牛肉', '豚肉', false],
  ['雨', '大雨', false],
  ['犬', '動物', false],
])('%s beside %s is fair: %s', (one, other, fair) => {
  expect(isFairDistractor(plain(one), plain(other))).toBe(fair);
  expect(isFairDistractor(plain(other), plain(one))).toBe(fair);
});

test('words that share one of their meanings, or a picture, never stand together', () => {
  expect(isFairDistractor(plain('甲', 'Rain; wet (weather)'), plain('乙', 'snow; rain '))).toBe(false);
  const [one, other] = [pictured('甲'), pictured('乙')];
  expect(isFairDistractor(one, { ...other, image: one.image })).toBe(false);
});

test('the same random numbers make the same quiz, with the likeliest words as wrong options', () => {
  const words = [
    ...['犬', '猫', '馬', '象'].map((text) => pictured(text)),
    ...['ねずみ', 'きつね', '虎'].map((text) => plain(text)),
    pictured('鬼', '赤鬼'),
  ];
  // Every swap is with the first: a list moves one place to the left, and its first word goes to the end.
  const quiz = buildTopicPictureQuiz(words, { count: 2, random: () => 0 });
  expect(quiz.map(({ word, options }) => [word.text, ...options.map(({ text }) => text)])).toEqual([
    ['猫', '馬', '象', '虎', '猫'],
    ['馬', '猫', '象', '虎', '馬'],
  ]);
});

test('a topic offers as many questions as it has pictures of its own', () => {
  const animals = [...'犬猫馬象鹿羊'].map((text) => pictured(text));
  expect([0, 3, 4, 6].map((count) => topicQuizCount(animals.slice(0, count)))).toEqual([0, 0, 4, 6]);
  expect(topicQuizCount([...animals.slice(0, 3), pictured('鬼', '赤鬼')])).toBe(0);
});
