import { expect, test } from 'vitest';
import { splitJapaneseSentences } from './japanese-sentences';

const split = (text: string) => splitJapaneseSentences(text).map(({ start, end }) => text.slice(start, end));

test.each([
  ['今日は晴れ。明日は雨！', ['今日は晴れ。', '明日は雨！']],
  ['えっ！？本当？', ['えっ！？', '本当？']],
  ['「はい。」「いいえ。」', ['「はい。」', '「いいえ。」']],
  ['「行こう。」と言った。', ['「行こう。」と言った。']],
  ['彼は（ええと\n本当に。そう）と言う。', ['彼は（ええと', '本当に。', 'そう）と言う。']],
  ['はい。。', ['はい。。']],
  ['……。本文です。', ['……。本文です。']],
  ['Mr. Ken です', ['Mr. Ken です']],
  [' （注）本文。 ', ['（注）本文。']],
  ['\n\n', []],
])('%s', (text, sentences) => {
  expect(split(text)).toEqual(sentences);
});

test('a sentence too long for one breath is cut after a clause, unless that is too near its start', () => {
  const lengths = (text: string) => split(text).map((sentence) => sentence.length);
  expect(lengths(`${'あ'.repeat(40)}、${'い'.repeat(200)}`)).toEqual([150, 91]);
  expect(lengths(`${'あ'.repeat(100)}、${'い'.repeat(100)}`)).toEqual([101, 100]);
  expect(lengths(`あ${'𠮷'.repeat(100)}`)).toEqual([149, 52]);
});
