import type { Page } from '@playwright/test';

/** How many paragraphs and words React drew, whether or not anything on the screen changed. */
export interface Redraws {
  paragraphs: number;
  words: number;
}

declare global {
  var drawnParts: { paragraphs: Set<string>; words: Set<string> };
}

/** Call it before the page opens. */
export async function watchRedraws(page: Page): Promise<void> {
  // The compiler that runs this file names inner functions by a helper, which the page lacks.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(listenToReact);
}

export async function countRedraws(page: Page, action: () => Promise<unknown>): Promise<Redraws> {
  await page.evaluate(() => {
    globalThis.drawnParts = { paragraphs: new Set(), words: new Set() };
  });
  await action();
  return page.evaluate(() => ({
    paragraphs: globalThis.drawnParts.paragraphs.size,
    words: globalThis.drawnParts.words.size,
  }));
}

/** React tells its developer tools of every draw, in a finished build too. */
function listenToReact(): void {
  interface Fiber {
    flags: number;
    alternate: Fiber | null;
    child: Fiber | null;
    sibling: Fiber | null;
    memoizedProps: Record<string, unknown> | null;
  }
  const PERFORMED_WORK = 1;
  globalThis.drawnParts = { paragraphs: new Set(), words: new Set() };

  const visit = (parent: Fiber) => {
    for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
      const earlier = fiber.alternate;
      const props = fiber.memoizedProps;
      if ((!earlier || fiber.flags & PERFORMED_WORK) && props && 'spoken' in props) {
        const { segmentId, token, index, spoken } = props;
        if (typeof segmentId === 'string') globalThis.drawnParts.paragraphs.add(segmentId);
        if (token) globalThis.drawnParts.words.add(`${index}:${identify(spoken)}`);
      }
      if (earlier && fiber.child !== earlier.child) visit(fiber);
    }
  };
  const ids = new Map<unknown, number>();
  const identify = (value: unknown) => ids.get(value) ?? ids.set(value, ids.size).size;

  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      renderers: new Map(),
      inject: () => 1,
      onCommitFiberUnmount: () => {},
      onPostCommitFiberRoot: () => {},
      onCommitFiberRoot: (_renderer: number, { current }: { current: Fiber }) => {
        if (current.alternate) visit(current);
      },
    },
  });
}
