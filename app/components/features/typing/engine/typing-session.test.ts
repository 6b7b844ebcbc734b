import type { TypingDeckItem } from '@wendle/common/typing-practice';
import { expect, test } from 'vitest';
import { runResult } from './run-result';
import { buildStageItems } from './stage-items';
import {
  createSessionState,
  reduceTypingSession,
  sessionAccuracy,
  sessionCpm,
  type TypingSessionAction,
  type TypingSessionState,
} from './typing-session';
import { buildKanaTarget } from './typing-target';

const play = (count: number, ...actions: TypingSessionAction[]): TypingSessionState =>
  actions.reduce(reduceTypingSession, createSessionState(count));

const complete = (at: number, chars = 2): TypingSessionAction => ({ type: 'completeItem', at, chars });
const goto = (at: number, index: number): TypingSessionAction => ({ type: 'goto', at, index });
const keys = (text: string, expected: string[]): TypingSessionAction[] =>
  Array.from(text, (key, at) => ({ type: 'romajiKey', at, key, expected }));

test('items that were passed over come back after the last, and then the run ends', () => {
  const passed = play(3, { type: 'keystroke', at: 1000 }, goto(2000, 1), complete(3000), complete(4000));
  expect(passed).toMatchObject({ status: 'running', index: 0, itemDone: [false, true, true] });
  const finished = reduceTypingSession(passed, complete(6000, 0));
  expect(finished).toMatchObject({
    status: 'finished',
    startedAt: 1000,
    finishedAt: 6000,
    correct: 5,
    itemDurations: [3000, 1000, 1000],
    feedback: { kind: 'finish', at: 6000 },
  });
  expect(reduceTypingSession(finished, complete(7000))).toBe(finished);
  expect(sessionCpm(finished, 99_000)).toBe(60);
});

test('errors end the combo, and the best one counts what came before them', () => {
  const state = play(
    2,
    complete(0, 5),
    {
      type: 'commit',
      at: 1,
      target: buildKanaTarget('ねこが'),
      text: 'ねこに',
    },
    { type: 'recordError', at: 2, count: 3 },
  );
  expect(state).toMatchObject({ combo: 0, maxCombo: 7, wrong: 4, itemErrors: [0, 4], position: 2 });
  expect(sessionAccuracy(state)).toBeCloseTo(7 / 11);
});

test('after a single final n a second one is no error, unless it begins the next item', () => {
  expect(play(2, ...keys('honn', ['ほん', 'さる']))).toMatchObject({ index: 1, wrong: 0, swallowN: false });
  expect(play(2, ...keys('honnn', ['ほん', 'さる'])).wrong).toBe(1);
  expect(play(2, ...keys('honnatsu', ['ほん', 'なつ']))).toMatchObject({ status: 'finished', wrong: 0 });
});

test('what leads nowhere changes nothing', () => {
  const state = play(2, { type: 'keystroke', at: 0 });
  const target = buildKanaTarget('ねこ');
  for (const action of [
    goto(1, 0),
    goto(1, 2),
    goto(1, -1),
    { type: 'romajiBackspace' },
    { type: 'commit', at: 1, target, text: 'ね', index: 1 },
    { type: 'commit', at: 1, target, text: '　' },
  ] satisfies TypingSessionAction[])
    expect(reduceTypingSession(state, action)).toBe(state);
});

const item: TypingDeckItem = {
  key: 'rain',
  vocabularyId: 'v1',
  text: '雨',
  reading: 'あめ',
  tokens: null,
  definition: 'rain',
  jlptLevel: 'N5',
  audioUrl: null,
  example: { id: 'e', textJa: '雨だ。', reading: 'あめだ', tokens: null, translation: '', audioRevision: 0 },
};

test('an item is typed as its example where that is asked for and there is one', () => {
  const [sentence, word] = buildStageItems([item, { ...item, example: null }], 'sentence');
  expect(sentence).toMatchObject({ text: '雨だ。', kanaText: 'あめだ', fallback: false });
  expect(word).toMatchObject({ text: '雨', kanaText: 'あめ', fallback: true });
  expect(buildStageItems([item], 'kana')[0]).toMatchObject({ text: '雨', fallback: false });
});

test('a run that never began has taken no time, and passes over every item', () => {
  expect(runResult(createSessionState(1), buildStageItems([item], 'kana'))).toMatchObject({
    durationMs: 0,
    cpm: 0,
    accuracy: 1,
    items: [{ text: '雨', errors: 0, skipped: true }],
  });
});
