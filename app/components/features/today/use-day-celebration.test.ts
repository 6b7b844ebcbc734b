import { renderHook } from '@testing-library/react';
import type { TodayPlan } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { DAY, somePlan } from './testing/plan';
import { useDayCelebration } from './use-day-celebration';

const plan = (allTasksDone: boolean, localDate = DAY) =>
  somePlan({ localDate, progress: { ...somePlan().progress, allTasksDone, tasksDone: 3, tasksTotal: 4 } });

const celebrationAfter = (...plans: (TodayPlan | undefined)[]) => {
  const { result, rerender } = renderHook(({ shown }) => useDayCelebration(shown), {
    initialProps: { shown: plans[0] },
  });
  for (const shown of plans.slice(1)) rerender({ shown });
  return result.current.content;
};

test('the last task done is celebrated, a day that was finished before is not', () => {
  expect(celebrationAfter(plan(false), undefined, plan(true))?.stats[1]?.value).toBe('3/4');
  expect(celebrationAfter(plan(true), plan(true))).toBeNull();
  expect(celebrationAfter(plan(false), plan(true, '2026-03-09'))).toBeNull();
});
