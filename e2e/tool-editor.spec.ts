import type { Page } from '@playwright/test';
import { atRest, dragFinger, middleOf, swipe } from './support/finger';
import { expect, test } from './support/test';

const ROW_HEIGHT = 80;
const handles = (page: Page) => page.getByRole('button', { name: /^Reorder / });
const handle = (page: Page, tool: string) =>
  page.getByRole('button', { name: `Reorder ${tool}`, exact: true });

/** The tools from top to bottom as they are seen. */
const shownOrder = (page: Page) =>
  handles(page).evaluateAll((rows) =>
    rows
      .map((row) => ({
        top: row.getBoundingClientRect().top,
        name: row.getAttribute('aria-label')?.replace('Reorder ', ''),
      }))
      .sort((a, b) => a.top - b.top)
      .map(({ name }) => name),
  );

test.use({ hasTouch: true });

test('tools are dragged across several rows, moved by keyboard, hidden and put back', async ({ page }) => {
  await page.goto('/vocabulary');
  await page.getByRole('button', { name: 'Arrange tools', exact: true }).click();
  await expect(handles(page)).toHaveCount(8);
  const [first = '', second, third, fourth, ...others] = await shownOrder(page);

  const start = await middleOf(handle(page, first));
  const lift = await dragFinger(page, start, { x: start.x, y: start.y + 3 * ROW_HEIGHT + 10 });
  const dragged = [second, third, fourth, first, ...others];
  await expect.poll(() => shownOrder(page)).toEqual(dragged);
  await lift();
  await page.reload();
  await expect.poll(() => shownOrder(page)).toEqual(dragged);

  await handle(page, first).focus();
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('ArrowDown');
  const moved = [second, third, first, fourth, ...others];
  await expect.poll(() => shownOrder(page)).toEqual(moved);
  await page.getByRole('button', { name: `Hide ${first}`, exact: true }).click();
  await page.reload();
  await expect.poll(() => shownOrder(page)).toEqual(moved);
  await expect(page.getByText('Hidden', { exact: true })).toHaveCount(1);

  await page.getByRole('button', { name: 'Restore default', exact: true }).click();
  await expect.poll(() => shownOrder(page)).toEqual([first, second, third, fourth, ...others]);
  await expect(page.getByText('Hidden', { exact: true })).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Restore default', exact: true })).toHaveCount(0);
});

test.describe('on a phone held sideways', () => {
  test.use({ viewport: { width: 844, height: 390 } });

  test('the page scrolls to its last tool, but not from a handle', async ({ page }) => {
    await page.goto('/vocabulary-tools');
    await expect(handles(page)).toHaveCount(8);
    const order = await shownOrder(page);
    const last = handles(page).last();
    await expect(last).not.toBeInViewport();
    await atRest(handles(page).first());
    await swipe(page, 300, 340, 100);
    await swipe(page, 300, 340, 100);
    await expect(last).toBeInViewport({ ratio: 1 });

    const name = order.at(-1) ?? '';
    const start = await middleOf(handle(page, name));
    const lift = await dragFinger(page, start, { x: start.x, y: start.y - ROW_HEIGHT - 10 });
    const moved = [...order.slice(0, 6), name, ...order.slice(6, 7)];
    await expect.poll(() => shownOrder(page)).toEqual(moved);
    await lift();
    await page.reload();
    await expect.poll(() => shownOrder(page)).toEqual(moved);
  });

  test('a tool that is held at the edge of the page goes on to its end, and back', async ({ page }) => {
    await page.goto('/vocabulary-tools');
    await expect(handles(page)).toHaveCount(8);
    const [first = '', ...others] = await shownOrder(page);
    const start = await middleOf(handle(page, first));
    const lift = await dragFinger(page, start, { x: start.x, y: 380 });
    await expect.poll(() => shownOrder(page)).toEqual([...others, first]);
    await lift();
    await expect(handle(page, first)).toBeInViewport({ ratio: 1 });

    const end = await middleOf(handle(page, first));
    const liftAgain = await dragFinger(page, end, { x: end.x, y: 70 });
    await expect.poll(() => shownOrder(page)).toEqual([first, ...others]);
    await liftAgain();
    await page.reload();
    await expect.poll(() => shownOrder(page)).toEqual([first, ...others]);
  });
});
