import { expect, test } from 'vitest';
import { applyCommittedText } from './committed-text';
import { evaluateTypingAnswer } from './typed-answer';
import { buildKanaTarget, buildWrittenTarget } from './typing-target';

/** The verdict with its counts: those of the written form and of the reading, and the first difference. */
function judge(typed: string, written: string, reading: string, expectWritten = false): string {
  const { status, matchedWritten, matchedReading, firstDiffIndex } = evaluateTypingAnswer(typed, {
    written,
    reading,
    expectWritten,
  });
  return [status, matchedWritten, matchedReading, firstDiffIndex]
    .filter((part) => part !== undefined)
    .join(' ');
}

test.each([
  ['', 'empty 0 0', 'empty 0 0'],
  ['ta', 'prefix 0 1', 'prefix 0 1'],
  ['tab', 'prefix 0 1', 'prefix 0 1'],
  ['k', 'mismatch 0 0 0', 'mismatch 0 0 0'],
  ['tabo', 'mismatch 0 1 1', 'mismatch 0 1 1'],
  ['taberu', 'exact 0 3', 'reading_match 0 3'],
  ['タベル', 'exact 0 3', 'reading_match 0 3'],
  ['食べる', 'exact 3 3', 'exact 3 3'],
  ['食', 'prefix 1 0', 'prefix 1 0'],
  ['Tabe ru', 'exact 0 3', 'reading_match 0 3'],
  ['たべる。', 'exact 0 3', 'reading_match 0 3'],
])('"%s" for 食べる is %s, or %s where the written form is asked for', (typed, byReading, byWriting) => {
  expect(judge(typed, '食べる', 'たべる')).toBe(byReading);
  expect(judge(typed, '食べる', 'たべる', true)).toBe(byWriting);
});

test.each([
  ['tabe', '食べる', '', 'mismatch 0 0 0'],
  ['watashiwa', '私は', 'わたしは', 'exact 0 4'],
  ['watashiha', '私は', 'わたしは', 'exact 0 4'],
  ['わたしわ', '私は', 'わたしは', 'exact 0 4'],
  ['watashiga', '私は', 'わたしは', 'mismatch 0 3 3'],
  ['わな', '花', 'はな', 'mismatch 0 0 0'],
  ['をちゃ', 'お茶', 'おちゃ', 'exact 0 3'],
  ['こおひい', 'コーヒー', 'こーひー', 'exact 4 4'],
  ['kouhi', 'コーヒー', 'こーひー', 'prefix 0 3'],
  ['こー', 'こう', 'こう', 'mismatch 1 1 1'],
  ['hon', '本', 'ほん', 'exact 0 2'],
  ['n', '本', 'ほん', 'mismatch 0 0 0'],
  ['hon', '本屋', 'ほんや', 'prefix 0 1'],
])('%s for %s (%s) is %s', (typed, written, reading, verdict) => {
  expect(judge(typed, written, reading)).toBe(verdict);
});

test.each([
  ['honnya', '本屋', 'ほんや', 'reading_match'],
  ['sushi', 'すし', 'すし', 'exact'],
  ['sushi', '寿司', 'すし', 'reading_match'],
  ['ＡＢＣ', 'ABC', '', 'exact'],
  ['abc', 'ABC', '', 'mismatch'],
])('%s for the written form of %s (%s) is %s', (typed, written, reading, status) => {
  expect(evaluateTypingAnswer(typed, { written, reading, expectWritten: true }).status).toBe(status);
});

const sentence = { written: '私は学生です。', reading: 'わたしはがくせいです', expectWritten: true };
const ruby = [
  { start: 0, end: 1, reading: 'わたし' },
  { start: 1, end: 2 },
  { start: 2, end: 4, reading: 'がくせい' },
  { start: 4, end: 7 },
];

test.each([
  ['わた', 'prefix', 0, 2],
  ['わたしは', 'prefix', 2, 4],
  ['私は', 'prefix', 2, 4],
  ['私はｇ', 'prefix', 2, 4],
  ['私はがｋ', 'prefix', 2, 5],
  ['私はがくせい', 'prefix', 4, 8],
  ['私は学', 'prefix', 3, 4],
  ['私は学g', 'mismatch', 3, 4],
  ['私は学生de', 'prefix', 5, 9],
  ['私wa', 'prefix', 2, 4],
  ['私はがくせいです', 'reading_match', 6, 10],
  ['わたしは学生です', 'reading_match', 6, 10],
  ['私は学生です', 'exact', 6, 10],
  ['私は楽', 'mismatch', 2, 4],
])('on the way with a Japanese keyboard, %s is a %s at %d and %d', (typed, status, written, reading) => {
  const evaluation = evaluateTypingAnswer(typed, { ...sentence, ruby });
  expect(evaluation).toMatchObject({ status, reached: { written, reading } });
});

test.each([
  ['食べも', '食べ物', 'たべもの', 'prefix'],
  ['ねｋ', '猫', 'ねこ', 'prefix'],
  ['ねｊ', '猫', 'ねこ', 'mismatch'],
  ['ほｎ', '本', 'ほん', 'prefix'],
  ['Ｔ', 'Tシャツ', 'てぃーしゃつ', 'prefix'],
  ['パーti', 'パーティー', 'ぱーてぃー', 'prefix'],
])('%s for %s (%s) is a %s', (typed, written, reading, status) => {
  expect(evaluateTypingAnswer(typed, { written, reading, expectWritten: true }).status).toBe(status);
});

test.each(['3じ', 'さん時', 'さんじ'])('%s is the reading of 3時 by its parts', (typed) => {
  const answer = { written: '3時', reading: 'さんじ', expectWritten: true };
  const parts = [
    { start: 0, end: 1 },
    { start: 1, end: 2, reading: 'じ' },
  ];
  expect(evaluateTypingAnswer(typed, { ...answer, ruby: parts }).status).toBe('reading_match');
});

test.each([
  ['食べ', 0, {}, [2, 2, 0, false]],
  ['る', 2, {}, [3, 1, 0, true]],
  ['食ぺ', 0, {}, [1, 1, 1, false]],
  ['べx', 1, { resetOnError: true }, [0, 1, 1, false]],
  ['食 べ る ！', 0, {}, [3, 3, 0, true]],
])('%s committed at %d of 食べる。', (text, position, options, [at, correct, wrong, completed]) => {
  expect(applyCommittedText(buildWrittenTarget('食べる。'), position, text, options)).toEqual({
    position: at,
    correct,
    wrong,
    completed,
  });
});

test('committed kana may be of either script where only the sound counts', () => {
  const target = buildKanaTarget('コーヒー');
  expect(applyCommittedText(target, 0, 'こーひー').wrong).toBe(1);
  expect(applyCommittedText(target, 0, 'こーひー', { kana: true }).completed).toBe(true);
  expect(applyCommittedText(target, 0, 'ｺｰﾋｰ').completed).toBe(true);
});
