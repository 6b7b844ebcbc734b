import { expect, test } from 'vitest';
import { judgeAnswer } from './judge-answer';

test.each([
  [0, 'たべる', 'correct'],
  [2, 'たべる', 'correct_after_retry'],
  [3, 'たべる', 'forgot'],
  [1, 'え', 'correct_after_retry'],
  [2, 'え', 'forgot'],
])('%i mistakes in typing %s: %s', (mistakes, reading, outcome) => {
  const answer = { sessionId: 's', questionId: 'q', action: 'practice' as const, mistakes };
  expect(judgeAnswer(answer, '1', [], reading)).toBe(outcome);
});
