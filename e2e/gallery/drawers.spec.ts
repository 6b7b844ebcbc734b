/*
 * Tries the drawers by mouse, finger and keyboard: what closes them, where the focus goes, how
 * they stack and which shape they take in each window. Each test starts on a freshly opened
 * gallery page, whose text counts how often the drawer with the levels has closed. Most positions
 * are read after atRest, because a drawer that is still sliding would give a place that is soon
 * wrong. The tests under "moment by moment" stop the page's clock instead and step it by hand.
 */
import type { Locator, Page } from '@playwright/test';
import { DESKTOP, PHONE, TABLET } from '../playwright.config';
import { afterDrag, atRest, drag, swipe } from '../support/finger';
import { expect, test } from '../support/gallery';

test.beforeEach(async ({ page }) => {
  await page.goto('/?page=drawers');
});

const levels = (page: Page) => page.getByRole('dialog', { name: 'Your level' });
const closed = (page: Page, times: number) => page.getByText(`closed ${times} times`).first();

/** Opens the drawer with the levels and gives a place on its header. */
async function openLevels(page: Page) {
  await page.getByRole('button', { name: 'Choose a level' }).click();
  const title = levels(page).getByRole('heading');
  await atRest(title);
  return placeOf(title);
}

async function placeOf(element: Locator) {
  // The point lies a little inside the upper left corner, so a press there lands on the element
  // and not on its edge.
  const box = await element.boundingBox();
  if (!box) throw new Error('The element is not on screen');
  return { x: box.x + 20, y: box.y + 10 };
}

test('only a long or a fast drag closes', async ({ page }) => {
  let closes = 0;
  // Way is in points, speed in points a second. A slow drag closes beyond 100, so 100 stays and
  // 101 closes. A short one of 60 closes at 1000 but not at 800, and an upward one does not close
  // even when fast.
  for (const [way, speed, closing] of [
    [100, 300, false],
    [101, 300, true],
    [60, 800, false],
    [60, 1000, true],
    [-60, 1000, false],
  ] as const) {
    const letGo = await drag(page, await openLevels(page), { way, speed });
    await letGo();
    // A drag that must not close is followed by Escape, so each round ends with a closed drawer
    // and one more close. The count is checked before Escape, to show that the drag itself closed
    // nothing.
    if (closing) {
      closes += 1;
    } else {
      await atRest(levels(page).getByRole('heading'));
      await expect(closed(page, closes), `${way} points at ${speed} a second`).toBeVisible();
      await page.keyboard.press('Escape');
      closes += 1;
    }
    await expect(levels(page)).toHaveCount(0);
    await expect(closed(page, closes)).toBeVisible();
    await afterDrag(page);
  }
});

test.describe('moment by moment', () => {
  /** The page's time stands still but for the steps that a journey takes. */
  test.beforeEach(async ({ page }) => {
    // The page is already open from the outer hook, so it is loaded again for its timers to start
    // under the fake clock.
    await page.clock.install();
    await page.reload();
    await page.getByRole('button', { name: 'Choose a level' }).waitFor();
    // The clock can only jump forward, so it is stopped at a point safely ahead of the page's
    // time. From here on animations and timers move by runFor alone.
    await page.clock.pauseAt(Date.now() + 5000);
  });

  test('a tap on the backdrop right after a drag does nothing, a later one closes', async ({ page }) => {
    await page.getByRole('button', { name: 'Choose a level' }).click();
    await page.clock.runFor(300);
    const place = await placeOf(levels(page).getByRole('heading'));
    await page.mouse.move(place.x, place.y);
    await page.mouse.down();
    await page.mouse.move(place.x, place.y + 12);
    await page.mouse.move(place.x, place.y + 40);
    await page.mouse.up();
    // The first tap comes 240 ms after the release and is ignored. The same tap 400 ms later
    // closes, so the block is short and doesn't outlast the drag for good.
    await page.clock.runFor(240);
    await page.mouse.click(200, 40);
    await page.clock.runFor(400);
    await expect(levels(page)).toHaveCount(1);

    await page.mouse.click(200, 40);
    await page.clock.runFor(400);
    await expect(levels(page)).toHaveCount(0);
  });

  test('a drawer that is caught while it closes is closed when let go, and opens again', async ({ page }) => {
    await page.getByRole('button', { name: 'Choose a level' }).click();
    await page.clock.runFor(300);
    const place = await placeOf(levels(page).getByRole('heading'));
    // The pointer waits here beforehand, so that the press lands on the drawer while it slides
    // away.
    await page.mouse.move(place.x, place.y + 100);

    await page.keyboard.press('Escape');
    await page.clock.runFor(60);
    await page.mouse.down();
    await page.mouse.move(place.x, place.y + 112);
    await page.mouse.move(place.x, place.y + 114);
    // A whole second is far more than closing takes, so the drawer is still there only because the
    // finger holds it.
    await page.clock.runFor(1000);
    await expect(levels(page)).toHaveCount(1);

    await page.mouse.up();
    await page.clock.runFor(200);
    await expect(closed(page, 1)).toBeVisible();

    await page.clock.runFor(250);
    await page.getByRole('button', { name: 'Choose a level' }).click();
    await page.clock.runFor(300);
    // Two presses during one closing must count once, which makes two closes in all with the
    // earlier one.
    await page.keyboard.press('Escape');
    await page.keyboard.press('Escape');
    await page.clock.runFor(400);
    await expect(levels(page)).toHaveCount(0);
    await expect(closed(page, 2)).toBeVisible();
  });

  test('a drawer that its owner hides under the finger leaves every button alive', async ({ page }) => {
    await page.getByRole('button', { name: 'Show for a second' }).click();
    await page.clock.runFor(300);
    const title = page.getByRole('heading', { name: 'Soon gone' });
    const place = await placeOf(title);
    await page.mouse.move(place.x, place.y);
    await page.mouse.down();
    await page.mouse.move(place.x, place.y + 12);
    await page.mouse.move(place.x, place.y + 30);
    await page.clock.runFor(1000);
    await expect(title).toHaveCount(0);

    // The release comes when the drawer is already gone. The click that follows shows that no
    // remainder of the drag swallows it.
    await page.mouse.up();
    await page.clock.runFor(250);
    await page.getByRole('button', { name: 'Choose a level' }).click();
    await expect(levels(page)).toHaveCount(1);
  });
});

test('the focus moves into a drawer and back to its opener', async ({ page }) => {
  await page.getByRole('button', { name: 'Choose a level' }).focus();
  await page.keyboard.press('Enter');
  await atRest(levels(page).getByRole('heading'));
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Close Your level' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Choose a level' })).toBeFocused();
});

test('the keyboard turns switches and finds its way among choices', async ({ page }) => {
  await page.getByRole('button', { name: 'Set reminders' }).click();
  const sound = page.getByRole('switch', { name: 'With sound' });
  await sound.focus();
  await page.keyboard.press('Space');
  await expect(sound).not.toBeChecked();

  const pace = (name: string) => page.getByRole('radio', { name });
  await pace('Steady').click();
  await page.getByRole('switch', { name: 'By e-mail' }).focus();
  // Tab enters the group at the checked choice, not at the first one.
  await page.keyboard.press('Tab');
  await expect(pace('Steady')).toBeFocused();
  // The order is Calm, Steady, Eager. From Steady the arrow goes to Eager, then wraps round to
  // Calm. The keys move the focus alone: Steady stays checked until Space is pressed.
  for (const [key, next] of [
    ['ArrowDown', 'Eager'],
    ['ArrowDown', 'Calm'],
    ['End', 'Eager'],
  ] as const) {
    await page.keyboard.press(key);
    await expect(pace(next)).toBeFocused();
  }
  await expect(pace('Steady')).toBeChecked();
  await page.keyboard.press('Space');
  await expect(pace('Eager')).toBeChecked();

  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('switch', { name: 'By e-mail' })).toBeFocused();
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('content scrolls back to its top before the drawer moves', async ({ page }) => {
    await page.getByRole('button', { name: 'Filter stories' }).tap();
    const title = page.getByRole('heading', { name: 'Filters' });
    await atRest(title);
    const first = page.getByText('Topic 1', { exact: true });

    await swipe(page, 200, 700, 500);
    await expect(first).not.toBeInViewport();
    // The content was scrolled by a swipe of 200, and this one goes back by 350. The surplus must
    // not pull the drawer along; it takes a new swipe from the top to close it.
    await swipe(page, 200, 450, 800);
    await expect(first).toBeInViewport();
    await atRest(title);

    await swipe(page, 200, 450, 650);
    await expect(title).toHaveCount(0);
  });
});

test('a later drawer lies above an earlier one, and a toast with its action above both', async ({ page }) => {
  await page.getByRole('button', { name: 'Look up 読書' }).click();
  await page.getByRole('button', { name: 'Report a fault' }).click();
  await page.getByRole('button', { name: 'Send' }).click();
  const toast = page.getByText('Thank you');
  await expect(toast).toHaveCount(1);

  // Both drawers are still open after Send, so the first Escape leaves one and the second none,
  // while the toast outlives both.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(toast).toHaveCount(1);

  await page.getByRole('button', { name: 'Undo' }).click();
  await expect(toast).toHaveCount(0);
  await expect(page.getByRole('status')).toHaveText('Undone');
});

test('each press of Escape closes one drawer more, however fast they come', async ({ page }) => {
  await page.getByRole('button', { name: 'Look up 読書' }).click();
  await page.getByRole('button', { name: 'Report a fault' }).click();
  await atRest(page.getByRole('heading', { name: 'What is wrong?' }));
  // Sends both presses within one script run, so the page gets no frame between them to settle the
  // first closing.
  await page.evaluate(() => {
    for (const type of ['keydown', 'keyup', 'keydown', 'keyup']) {
      document.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }));
    }
  });
  await expect(page.getByRole('heading', { name: 'What is wrong?' })).toHaveCount(0);
  await expect(page.getByRole('heading', { name: '読書' })).toHaveCount(0);
});

test('the focused field stays in view above the keyboard', async ({ page }) => {
  await page.getByRole('button', { name: 'Edit your profile' }).click();
  const town = page.getByLabel('Town');
  await atRest(town);
  await town.click();
  await page.evaluate(() => Reflect.get(window, 'wendleDevice').set({ keyboardHeight: 500 }));
  const keyboardTop = PHONE.height - 500;
  await expect
    .poll(async () => {
      const box = await town.boundingBox();
      return box !== null && box.y + box.height <= keyboardTop;
    })
    .toBe(true);
  // Making room for the field must not push the drawer's heading off the screen.
  await expect(page.getByRole('heading', { name: 'Profile' })).toBeInViewport({ ratio: 1 });
  await expect(town).toBeFocused();
});

test('drawers take the shape that suits the window', async ({ page }) => {
  const openers = { card: 'Choose a level', side: 'Filter stories', bottom: 'Look up 読書' };
  // Each pair is the left edge and the width. On the tablet 120 + 560 + 120 and 100 + 600 + 100
  // both make 800, so card and bottom are centred, while side ends at 788, 12 short of the right
  // edge.
  for (const [viewport, shapes] of [
    [PHONE, { card: [0, 390], side: [0, 390], bottom: [0, 390] }],
    [TABLET, { card: [120, 560], side: [400, 388], bottom: [100, 600] }],
    [DESKTOP, { card: [360, 560], side: [868, 400], bottom: [340, 600] }],
  ] as const) {
    await page.setViewportSize(viewport);
    for (const wide of ['card', 'side', 'bottom'] as const) {
      await page.getByRole('button', { name: openers[wide] }).click();
      const title = page.getByRole('dialog').getByRole('heading');
      await atRest(title);
      const panel = await title.evaluate((element) => {
        // The title sits inside the panel, which is found by its tabindex. If there is none, the
        // pair is undefined and the comparison fails.
        const { left, width } = element.closest('[tabindex="-1"]')?.getBoundingClientRect() ?? {};
        return [left, width];
      });
      expect(panel, `${wide} at ${viewport.width}`).toEqual(shapes[wide]);
      await page.keyboard.press('Escape');
      await expect(title).toHaveCount(0);
    }
  }
});
