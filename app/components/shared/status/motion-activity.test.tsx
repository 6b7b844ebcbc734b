/*
 * Checks that motion depends on the whole chain of surrounding pages, not just on the nearest one.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { MotionActivity, useMotionActive } from './motion-activity';

const Motion = () => (useMotionActive() ? 'moves,' : 'rests,');

test('motion runs only where every page around it is on screen', () => {
  const { container } = render(
    <>
      <Motion />
      <MotionActivity active>
        <Motion />
        <MotionActivity active={false}>
          <MotionActivity active>
            <Motion />
          </MotionActivity>
        </MotionActivity>
      </MotionActivity>
    </>,
  );
  // The last one rests though its own page is active, as the page around that isn't. The first has
  // no page around it and moves by the context's default.
  expect(container.textContent).toBe('moves,moves,rests,');
});
