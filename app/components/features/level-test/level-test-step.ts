import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { useT } from '@/i18n';
import { announce } from '@/platform/announce';
import type { JlptTestBatch } from './level-test-rounds';

/** The space kept above the test when the screen scrolls to it, in points. */
export const LEVEL_TEST_SECTION_GAP = 12;

const RESULT = 'result';

/** Names what the test shows; null before it has begun. */
export function levelTestStepKey(
  round: Pick<JlptTestBatch, 'round' | 'probeLevel'> | null,
  hasResult: boolean,
): string | null {
  if (round) return `round:${round.round}:${round.probeLevel}`;
  return hasResult ? RESULT : null;
}

export const levelTestScrollTarget = (stepKey: string, sectionTop: number | null): number =>
  stepKey === RESULT || sectionTop === null ? 0 : Math.max(0, sectionTop - LEVEL_TEST_SECTION_GAP);

/** Brings each new step of the test into view, and says aloud which one it is. */
export function useLevelTestSteps(
  scroll: RefObject<ScrollView | null>,
  batch: JlptTestBatch | null,
  hasResult: boolean,
) {
  const { levelTest } = useT();
  /** Around all that scrolls. */
  const content = useRef<View>(null);
  const section = useRef<View>(null);
  const stepKey = levelTestStepKey(batch, hasResult);
  const lastKey = useRef(stepKey);
  useEffect(() => {
    if (stepKey === lastKey.current) return;
    lastKey.current = stepKey;
    if (stepKey === null) return;
    announce(batch ? levelTest.round(batch.round, batch.totalRounds) : levelTest.doneTitle);

    const scrollTo = (top: number | null) =>
      scroll.current?.scrollTo({ y: levelTestScrollTarget(stepKey, top), animated: true });
    // The cards above come and go with the step, so that an earlier measure would miss.
    if (!section.current || !content.current) return scrollTo(null);
    section.current.measureLayout(
      content.current,
      (_left, top) => scrollTo(top),
      () => scrollTo(null),
    );
  });
  return { content, section, step: stepKey };
}
