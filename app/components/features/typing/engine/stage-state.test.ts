import type { TypingDeckItem, TypingMode } from '@wendle/common/typing-practice';
import { describe, expect, test } from 'vitest';
import { openStage, reduceStage, type StageState } from './stage-state';

const word = (text: string, reading: string): TypingDeckItem => ({
  key: text,
  vocabularyId: text,
  text,
  reading,
  tokens: null,
  definition: '',
  jlptLevel: null,
  audioUrl: null,
  example: null,
});

const STEP_MS = 150;

/** Each entry is the field's new text; "⏎" submits what the field holds, "…" before a text composes it. */
function type(
  state: StageState,
  texts: readonly string[],
  { strictKanji = false, change = 'change' as 'change' | 'draft' } = {},
): StageState {
  return texts.reduce((current, entry, step) => {
    const at = 1000 + step * STEP_MS + current.session.keystrokes * STEP_MS;
    const kind = entry === '⏎' ? 'submit' : entry.startsWith('…') ? 'compose' : change;
    const text = kind === 'submit' ? current.input.text : entry.replace('…', '');
    return reduceStage(current, { type: 'answer', kind, text, at, strictKanji });
  }, state);
}

/** A phone's keyboard tells only what the field holds after each tap. */
const tap = (state: StageState, texts: readonly string[]): StageState =>
  type(state, texts, { change: 'draft' });

/** Keys of a Latin keyboard: each adds to what the field shows. */
const press = (state: StageState, keys: string): StageState =>
  Array.from(keys).reduce((current, key) => type(current, [current.input.text + key]), state);

const outcome = ({ session, input }: StageState) => ({
  done: session.itemDone.filter(Boolean).length,
  errors: session.wrong,
  field: input.text,
});

const stage = (mode: TypingMode, ...items: [string, string][]) =>
  openStage(
    items.map(([text, reading]) => word(text, reading)),
    mode,
  );

describe('flawless typing counts no error', () => {
  const sentence = stage('text', ['私は学生です。', 'わたしはがくせいです']);
  test.each<[string, StageState, string[]]>([
    [
      'repeated taps',
      stage('kana', ['猫', 'ねこ']),
      ['な', 'に', 'ぬ', 'ね', 'ねか', 'ねき', 'ねく', 'ねけ', 'ねこ'],
    ],
    [
      'marks and small forms after their kana',
      stage('kana', ['学校', 'がっこう']),
      ['か', 'が', 'がつ', 'がっ', 'がっこ', 'がっこう'],
    ],
    ['a candidate behind another', stage('word', ['雨', 'あめ']), ['あ', 'あめ', '飴', '飴玉', '雨']],
    [
      'a guess longer than what was typed',
      stage('word', ['先生', 'せんせい']),
      ['せ', 'せん', '専制', 'せん', 'せんせ', '先生'],
    ],
    ['half-typed kana', stage('kana', ['猫', 'ねこ']), ['ｎ', 'ね', 'ねｋ', 'ねこ']],
    ['a word, converted', stage('word', ['雨', 'あめ']), ['あ', 'あｍ', 'あめ', '雨']],
    [
      'a word, converted by halves',
      stage('word', ['食べ物', 'たべもの']),
      ['た', 'たへ', 'たべ', '食べ', '食べも', '食べもの', '食べ物'],
    ],
    [
      'a sentence, phrase by phrase',
      sentence,
      [
        'わ',
        'わたし',
        '私',
        '私は',
        '私はか',
        '私はが',
        '私はがくせい',
        '私は学生',
        '私は学生て',
        '私は学生で',
        '私は学生です',
      ],
    ],
  ])('%s', (_name, state, texts) => {
    expect(outcome(tap(state, texts))).toEqual({ done: 1, errors: 0, field: '' });
  });

  test('romaji, also where a second n follows out of habit', () => {
    const words = stage('kana', ['本', 'ほん'], ['夏', 'なつ'], ['傘', 'かさ']);
    for (const keys of ['honnatsukasa', 'honnnatsukasa', 'hon' + 'natu' + 'kasa'])
      expect(outcome(press(words, keys))).toEqual({ done: 3, errors: 0, field: '' });
    expect(outcome(press(stage('kana', ['本', 'ほん'], ['傘', 'かさ']), 'honnkasa'))).toMatchObject({
      done: 2,
      errors: 0,
    });
  });

  test('romaji of a reading that ends in ん, typed with one n or with two', () => {
    const best = stage('word', ['一番', 'いちばん']);
    for (const keys of ['ichiban', 'ichibann'])
      expect(press(best, keys)).toMatchObject({ session: { wrong: 0 }, input: { text: 'いちばん' } });
  });

  test('characters that a keyboard offers on the way to the right one', () => {
    const rain = stage('word', ['雨', 'あめ']);
    const composing = type(rain, ['…あ', '…あめ', '…飴', '…雨']);
    expect(outcome(composing)).toEqual({ done: 0, errors: 0, field: '雨' });
    const settled = reduceStage(composing, {
      type: 'answer',
      kind: 'settle',
      text: '雨',
      at: 9000,
      strictKanji: false,
    });
    expect(outcome(settled)).toEqual({ done: 1, errors: 0, field: '' });
    expect(settled.session.keystrokes).toBe(4);
  });
});

test('a wrong answer counts once, and again when it grows or is submitted', () => {
  const cat = stage('kana', ['猫', 'ねこ']);
  const errorsAfter = (...texts: string[]) => type(cat, texts).session.wrong;
  expect(errorsAfter('ぬ')).toBe(1);
  expect(errorsAfter('ぬ', 'ぬこ')).toBe(2);
  expect(errorsAfter('ぬ', 'ぬこ', 'ぬ')).toBe(2);
  expect(errorsAfter('ぬ', 'ぬこ', 'ぬ', '⏎')).toBe(3);
  expect(errorsAfter('ぬ', '', 'ぬ')).toBe(2);
  expect(press(stage('kana', ['蚊', 'が']), 'ka').session.wrong).toBe(1);
  expect(errorsAfter('ねこ')).toBe(0);
});

test.each<[errors: number, calledWrong: boolean, texts: string[]]>([
  [0, false, ['ぬ']],
  [1, true, ['ぬ', '⏎']],
  [1, true, ['ぬ', 'ぬか', 'ぬき', 'ぬく', 'ぬけ', 'ぬこ']],
  [2, true, ['ぬ', 'ぬこ', '⏎']],
  [1, true, ['ぬ', 'ぬこ', 'ぬ']],
  [1, false, ['ぬ', 'ぬこ', 'ぬ', 'ね']],
  [1, true, ['k', 'ka']],
])('a phone’s keyboard makes %i errors, called wrong: %s, with %j', (errors, calledWrong, texts) => {
  const { session, input } = tap(stage('kana', ['猫', 'ねこ']), texts);
  expect([session.wrong, input.mismatch]).toEqual([errors, calledWrong]);
});

test('where the written form is asked for, a submitted reading does unless kanji are strict', () => {
  const rain = stage('word', ['雨', 'あめ'], ['猫', 'ねこ']);
  const read = press(rain, 'ame');
  expect(read.input).toMatchObject({ text: 'あめ', notice: { kind: 'readingCorrect', written: '雨' } });
  const submitted = type(read, ['⏎']);
  expect(submitted.input).toMatchObject({ text: '', notice: null, flash: { kind: 'readingCorrect' } });
  expect(submitted.session).toMatchObject({ correct: 1, index: 1 });
  const strict = type(read, ['⏎'], { strictKanji: true });
  expect(strict.input.notice?.kind).toBe('convertToKanji');
  expect(strict.session.index).toBe(0);
});

test('the mark and the hint go by the part of the sentence that is reached', () => {
  const sentence = stage('text', ['私は学生です。', 'わたしはがくせいです']);
  for (const typed of ['わたしは', '私は', 'わたしwa']) {
    const { session, input } = type(sentence, [typed]);
    expect([session.position, input.reached.reading]).toEqual([2, 4]);
  }
});

test('a katakana word shows katakana, and letters on their way to a kana', () => {
  const coffee = press(stage('kana', ['コーヒー', 'こーひー']), 'ko-h');
  expect(coffee.input.text).toBe('コーh');
  expect(coffee.session).toMatchObject({ position: 2, pending: 'h' });
});

test('another item begins with an empty field', () => {
  const moved = reduceStage(press(stage('kana', ['猫', 'ねこ'], ['傘', 'かさ']), 'nu'), {
    type: 'goto',
    at: 5000,
    index: 1,
  });
  expect(moved.input).toMatchObject({ text: '', mismatch: false, errorMark: 0 });
  expect(moved.session.itemErrors).toEqual([1, 0]);
});
