import type { CDPSession, Locator, Page } from '@playwright/test';

export interface Point {
  x: number;
  y: number;
}

/**
 * Waits until an element stands still and nothing lies over it. A finger at a point needs this: the launch
 * picture covers every page for a while after it is drawn.
 */
export const atRest = (element: Locator): Promise<void> => element.click({ trial: true });

/** The middle of an element that can be touched there. The page may scroll for that. */
export async function middleOf(element: Locator): Promise<Point> {
  await atRest(element);
  return placeOf(element);
}

/** The middle of an element, once it stands still. The page stays where it is. */
export async function placeOf(element: Locator): Promise<Point> {
  await (await element.elementHandle())?.waitForElementState('stable');
  const box = await element.boundingBox();
  if (!box) throw new Error('The element is not on screen');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Presses a place at the very moment in which something of that name comes onto the page, there or elsewhere. */
export const pressAsItComes = (page: Page, place: Point, name: string): Promise<void> =>
  page.evaluate(
    ([{ x, y }, label]) =>
      new Promise<void>((resolve) => {
        const look = () => {
          if (!document.querySelector(`[aria-label="${label}"]`)) return requestAnimationFrame(look);
          const pressed = document.elementFromPoint(x, y);
          if (pressed instanceof HTMLElement) pressed.click();
          resolve();
        };
        look();
      }),
    [place, name] as const,
  );

/** Touches a page without opening anything. */
export async function strokePage(page: Page): Promise<void> {
  await page.mouse.move(200, 500);
  await page.mouse.down();
  await page.mouse.move(200, 300, { steps: 5 });
  await page.mouse.up();
  await page.mouse.wheel(0, 200);
  await page.keyboard.press('Shift');
}

/** How far a finger moves before most drags begin: the drag's own way counts from there. */
const START = 11;

/**
 * Presses the mouse at a point and drags it along an axis. The browser is told the time of each event, so that
 * a drag is as fast as the journey says on any machine. The returned function lets go.
 */
export async function drag(
  page: Page,
  from: Point,
  { way, speed, axis = 'y', start = START }: { way: number; speed: number; axis?: 'x' | 'y'; start?: number },
): Promise<() => Promise<void>> {
  const session = await page.context().newCDPSession(page);
  const startedAt = Date.now() / 1000;
  const send = async (
    type: 'mousePressed' | 'mouseMoved' | 'mouseReleased',
    moved: number,
    seconds: number,
  ) => {
    await session.send('Input.dispatchMouseEvent', {
      type,
      ...from,
      [axis]: from[axis] + moved,
      button: 'left',
      buttons: type === 'mouseReleased' ? 0 : 1,
      clickCount: 1,
      timestamp: startedAt + seconds,
    });
    // Moves within one frame would reach the page as one.
    if (type === 'mouseMoved') await nextFrame(page);
  };

  await send('mousePressed', 0, 0);
  await send('mouseMoved', start, 0.016);
  const steps = 8;
  const seconds = Math.abs(way) / speed;
  for (let step = 1; step <= steps; step++) {
    await send('mouseMoved', start + (way * step) / steps, 0.016 + (seconds * step) / steps);
  }
  return () => send('mouseReleased', start + way, 0.016 + seconds);
}

/** Swipes a finger from one height to another. The context needs `hasTouch`. */
export async function swipe(page: Page, x: number, from: number, to: number): Promise<void> {
  const lift = await dragFinger(page, { x, y: from }, { x, y: to });
  await lift();
}

/** Puts a finger down and draws it to another point. The returned function lifts it. */
export async function dragFinger(page: Page, from: Point, to: Point): Promise<() => Promise<void>> {
  const session: CDPSession = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  const steps = 12;
  for (let step = 1; step <= steps; step++) {
    const at = (axis: 'x' | 'y') => from[axis] + ((to[axis] - from[axis]) * step) / steps;
    await touch('touchMove', { x: at('x'), y: at('y') });
    await nextFrame(page);
  }
  return async () => void (await touch('touchEnd'));
}

/** Waits until the page has drawn once more. */
export const nextFrame = (page: Page) =>
  page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));

/** What has just dragged presses nothing for a moment. */
export const afterDrag = (page: Page): Promise<void> => page.waitForTimeout(300);
