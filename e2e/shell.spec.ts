/*
 * Tests the frame around the screens: the launch picture, the three main pages with their tabs,
 * and how Back, focus and window size treat them. Most tests open the app through `openApp`, which
 * waits until loading is over, then move about and let `expectShown` compare the tab bar with the
 * pages on screen. Scripts that must see the very start are added before the page loads.
 * Attributes set on elements tell later whether the same elements are still there.
 */
import type { Page } from '@playwright/test';
import { DESKTOP } from './playwright.config';
import { startOnDevice } from './support/device';
import { afterDrag } from './support/finger';
import { expect, test } from './support/test';

const tabs = ['Articles', 'Dictionary', 'Me'] as const;
/**
 * Paired with `tabs` by position: `expectShown` looks up the page of a tab by its index.
 */
const pageIds = ['index-page', 'vocabulary-page', 'me-page'] as const;

test('the launch picture leaves from rest and lets touches through at once', async ({ page }) => {
  await page.addInitScript(recordLaunch);
  await openApp(page);
  const frames = await page.evaluate(() => globalThis.launchFrames);
  const leaving = frames.filter(({ opacity }) => opacity < 1);
  // Without any leaving frame the loop below would check nothing and pass.
  expect(leaving.length).toBeGreaterThan(0);
  for (const { pageWidth, covering } of leaving) {
    // The value is a horizontal scale, possibly mirrored, so only its size counts: anything within
    // 0.005 of the full width is at rest.
    expect(Math.abs(pageWidth)).toBeCloseTo(1, 2);
    expect(covering).toBe(false);
  }
});

test('tab bar, page and selection agree after quick presses and a swipe', async ({ page }) => {
  await openApp(page);
  // Nothing waits for a page between the presses, so a later one may arrive while an earlier move
  // is still running; the last one decides.
  for (const tab of ['Dictionary', 'Me', 'Articles', 'Me'] as const) await press(page, tab);
  await expectShown(page, 'Me');

  // A finger moving right brings in the page on the left: from Me to Dictionary.
  await swipe(page, 200);
  await expectShown(page, 'Dictionary');
  // Heads for Articles, but the presses that follow must win over what the swipe began.
  await swipe(page, 200);
  await afterDrag(page);
  await press(page, 'Me');
  await press(page, 'Dictionary');
  await expectShown(page, 'Dictionary');

  // Forty pixels are too few to turn the page.
  await swipe(page, 40);
  await expectShown(page, 'Dictionary');
});

test('an address of a main page shows no other page first', async ({ page }) => {
  await page.addInitScript(() => {
    const chosen = new Set<string | null>();
    Object.assign(globalThis, { chosen });
    // Looks once per frame and keeps the label of each tab found selected, so even a brief wrong
    // page ends up in the set.
    const look = () => {
      for (const tab of document.querySelectorAll('button[aria-pressed="true"]')) {
        chosen.add(tab.getAttribute('aria-label'));
      }
      requestAnimationFrame(look);
    };
    look();
  });
  await page.goto('/me');
  await expect(page.getByRole('button', { name: 'Sign in or create an account' })).toBeVisible();
  expect(await page.evaluate('[...chosen]')).toEqual(['Me']);
});

test('search opens over the tabs and leaves them as they were', async ({ page }) => {
  await openApp(page);
  await press(page, 'Me');
  await page.getByRole('button', { name: 'Search words, readings and articles' }).click();
  await expect(page).toHaveURL(/\/search$/);
  await page.goBack();
  await expectShown(page, 'Me');
});

test('after Back the focus is on what opened the screen', async ({ page }) => {
  await openApp(page);
  await press(page, 'Me');
  const settings = page.getByRole('button', { name: 'Settings', exact: true });
  // Opened and left by keyboard, as the focus itself is under test.
  await settings.focus();
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Back', exact: true }).focus();
  await page.keyboard.press('Enter');
  await expect(settings).toBeFocused();
});

test("the browser's Back and Forward leave the tabs as they were, also after a reload", async ({ page }) => {
  await openApp(page);
  await press(page, 'Me');
  await markTabs(page);
  await page.getByRole('button', { name: 'Settings', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Settings', exact: true })).toBeVisible();
  for (const _round of [1, 2]) {
    await page.goBack();
    await expectShown(page, 'Me');
    await page.goForward();
    await expect(page.getByRole('heading', { name: 'Settings', exact: true })).toBeVisible();
  }
  await expectMarkedTabs(page);

  await page.reload();
  await expect(page.getByRole('heading', { name: 'Settings', exact: true })).toBeVisible();
  // The reload built new elements without the mark, so they are marked again, this time while they
  // lie underneath Settings.
  await markTabs(page);
  await page.goBack();
  await expectShown(page, 'Me');
  await page.goForward();
  await expect(page.getByRole('heading', { name: 'Settings', exact: true })).toBeVisible();
  await expectMarkedTabs(page);
});

test('Back closes what lies over a page before it leaves the page', async ({ page }) => {
  await openApp(page);
  await press(page, 'Me');
  const openHelp = page.getByRole('button', { name: 'Help and feedback' });
  const help = page.getByRole('dialog', { name: 'Need help?' });
  const settings = page.getByRole('heading', { name: 'Settings', exact: true });
  await openHelp.click();
  await expect(help).toBeVisible();
  await page.goBack();
  await expect(help).toBeHidden();
  await expectShown(page, 'Me');

  await openHelp.click();
  await expect(help).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(help).toBeHidden();
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(settings).toBeVisible();
  await page.getByRole('button', { name: 'Appearance' }).click();
  await page.getByRole('radio', { name: 'Light' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // A drawer that closed without Back must leave no step of its own in the history, or this one
  // would be spent on it and Settings would stay.
  await page.goBack();
  await expectShown(page, 'Me');
  await expect(settings).toBeHidden();
});

test('a phone held sideways keeps every button between its cutout and its navigation', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await startOnDevice(page, { insets: { top: 0, right: 48, bottom: 21, left: 40 } });
  for (const [path, name] of [
    ['/', /^Start reading/],
    ['/article/bakery-cat-n5', 'Save article'],
    ['/settings', 'Back'],
    ['/search', 'Cancel'],
  ] as const) {
    await page.goto(path);
    await expect(page.getByRole('button', { name }).first()).toBeVisible();
    const buttons = page.locator('button:visible, [role=button]:visible');
    await expect.poll(() => buttons.evaluateAll(namesOutside), path).toEqual([]);
  }
});

test.describe('in a wide window', () => {
  test.use({ viewport: DESKTOP });

  test('a page is found as it was left, and no key reaches it meanwhile', async ({ page }) => {
    await openApp(page);
    await page.getByRole('tab', { name: 'Dictionary' }).click();
    const field = page.locator('[data-kept-field]');
    await page.locator('[data-testid="vocabulary-page"]').evaluate((kept) => {
      // Planted by hand, the field is unknown to the app's own drawing: if the page were built
      // anew, the field and its text would be gone.
      const input = document.createElement('input');
      input.dataset.keptField = '';
      kept.prepend(input);
    });
    await field.fill('ねこ');

    await page.getByRole('tab', { name: 'Blog' }).focus();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('tab', { name: 'Blog' })).toHaveAttribute('aria-selected', 'true');
    // Forty steps carry the focus through the window; the page left behind must not receive it at
    // any of them.
    for (let step = 0; step < 40; step += 1) {
      await page.keyboard.press('Tab');
      await expect(field).not.toBeFocused();
    }

    await page.getByRole('tab', { name: 'Dictionary' }).focus();
    await page.keyboard.press('Enter');
    await expect(field).toHaveValue('ねこ');
    await field.focus();
    await expect(field).toBeFocused();
  });

  test('a narrower window shows the same place', async ({ page }) => {
    await openApp(page);
    await page.getByRole('tab', { name: 'Dictionary' }).click();
    await page.setViewportSize({ width: 390, height: 844 });
    await expectShown(page, 'Dictionary');
  });
});

async function openApp(page: Page) {
  await page.goto('/');
  // It is drawn together with the launch picture, which may have left before the browser is done with loading.
  await page
    .getByTestId(/-page$/)
    .first()
    .waitFor();
  // No loading mark may remain, neither the launch picture's nor that of a page.
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
}

/** Tells tabs that are drawn anew from those that stay. */
const markTabs = (page: Page) =>
  page.getByTestId('index-page').evaluate((tab) => tab.setAttribute('data-mark', ''));

const expectMarkedTabs = (page: Page) => expect(page.locator('[data-mark]')).toHaveCount(1);

const press = (page: Page, tab: string) => page.getByRole('button', { name: tab, exact: true }).click();

async function expectShown(page: Page, shown: (typeof tabs)[number]) {
  for (const [index, tab] of tabs.entries()) {
    const selected = page.getByRole('button', { name: tab, exact: true });
    await expect(selected).toHaveAttribute('aria-pressed', String(tab === shown));
    const content = page.getByTestId(pageIds[index] ?? '');
    // A hair less than full, which leaves room for rounding in the layout.
    if (tab === shown) await expect(content).toBeInViewport({ ratio: 0.99 });
    else await expect(content).not.toBeInViewport();
  }
}

async function swipe(page: Page, distance: number) {
  await page.mouse.move(80, 300);
  await page.mouse.down();
  // The steps turn the jump into a run of move events: 200 pixels become eight moves of 25.
  await page.mouse.move(80 + distance, 305, { steps: 8 });
  await page.mouse.up();
}

/** The buttons that reach into the cutout or the navigation of a phone held sideways. */
const namesOutside = (buttons: Element[]) =>
  buttons
    .filter((button) => {
      // The free space runs from 40 to 844 − 48 = 796 pixels across, after the insets set in the
      // test. The numbers are repeated here because the function runs in the browser, where this
      // file's values don't exist.
      const { left, right } = button.getBoundingClientRect();
      return left < 40 || right > 844 - 48;
    })
    .map((button) => button.ariaLabel ?? button.textContent);

interface LaunchFrame {
  opacity: number;
  covering: boolean;
  /** How much of its width the upper page of the logo shows. */
  pageWidth: number;
}

declare global {
  var launchFrames: LaunchFrame[];
}

function recordLaunch() {
  // A busy browser would draw no frame of the leaving at its own pace.
  const { animate } = Element.prototype;
  // A plain function, as `this` has to be the animated element.
  Element.prototype.animate = function (...motion) {
    const animation = animate.apply(this, motion);
    // At a tenth of the pace, 300 ms last 3 s and leave many more frames to record.
    if (this.ariaLabel === 'Loading') animation.playbackRate = 0.1;
    return animation;
  };
  globalThis.launchFrames = [];
  const look = () => {
    // The pages below may be loading, too.
    const overlay = [...document.querySelectorAll('[role=progressbar][aria-label=Loading]')].at(-1);
    // The way to the upper page goes by position in the markup; if a step is missing, the frame is
    // left out.
    const upperPage = overlay?.firstElementChild?.firstElementChild?.lastElementChild;
    if (overlay && upperPage) {
      const { opacity, pointerEvents } = getComputedStyle(overlay);
      globalThis.launchFrames.push({
        opacity: Number(opacity),
        covering: pointerEvents !== 'none',
        pageWidth: new DOMMatrix(getComputedStyle(upperPage).transform).a,
      });
    }
    // Goes on even while there is no overlay yet, so it catches the first one.
    requestAnimationFrame(look);
  };
  look();
}
