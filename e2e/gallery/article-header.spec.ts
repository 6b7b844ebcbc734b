/*
 * Checks that the tabs of three article headers are uncut and stand at the same places, in six
 * languages, three widths and two font scales. The test switches the language by button and lets
 * measureHeaders run inside the browser, so that function can use nothing from outside its own
 * body.
 */
import { startOnDevice } from '../support/device';
import { expect, test } from '../support/gallery';

const locales = ['en', 'zh', 'zh-Hant', 'ko', 'fr', 'es'];

for (const fontScale of [1, 1.2]) {
  test(`article tabs stay whole and in place at font scale ${fontScale}`, async ({ page }) => {
    await startOnDevice(page, { fontScale });
    await page.goto('/?page=article-header');
    for (const locale of locales) {
      await page.getByRole('button', { name: locale, exact: true }).click();
      for (const width of [320, 360, 412]) {
        const headers = page.getByTestId(`header-${width}`);
        // Measures anew until all three agree, since the new language may not be laid out yet.
        await expect(async () => {
          const [next, path, blog] = await headers.evaluateAll(measureHeaders);
          expect(next).toMatchObject({ opacity: '1', cut: [false, false, false], spills: false });
          expect(path).toEqual(next);
          expect(blog).toEqual(next);
        }, `${locale} at ${width} points`).toPass();
      }
    }
  });
}

function measureHeaders(headers: Element[]) {
  return headers.map((header) => {
    const row = header.querySelector('[role=tablist]')?.parentElement;
    const tabs = [...header.querySelectorAll('[role=tab]')];
    // Without a row the edge is 0 and the opacity undefined, which fails the comparison.
    const end = row?.getBoundingClientRect().right ?? 0;
    return {
      opacity: row && getComputedStyle(row).opacity,
      places: tabs.map((tab) => Math.round(tab.getBoundingClientRect().x)),
      cut: tabs.map((tab) =>
        [...tab.querySelectorAll('*')].some((part) => part.scrollWidth > part.clientWidth),
      ),
      spills: [...(row?.querySelectorAll('[role=button]') ?? [])].some(
        (button) => button.getBoundingClientRect().right > end + 0.5,
      ),
    };
  });
}
