/*
 * Measures Japanese text with readings above it, at several window widths and text sizes, and
 * looks for faults in each line. measureLines gives the places of texts and readings, findFaults
 * turns them into plain sentences, and an empty list means that all is well. A failing test thus
 * names the words at fault.
 */
import { DESKTOP, PHONE, TABLET } from '../playwright.config';
import { expect, test } from '../support/gallery';
import { type Glyphs, measureLines } from '../support/measure-lines';

/** Half a pixel: what a browser may round. */
const ROUNDING = 0.5;
/**
 * Closing punctuation, the long vowel mark and small kana belong to what stands before them and
 * must not begin a line.
 */
const BAD_LINE_START = /^[\s、。，．・：；？！）〕］｝〉》」』】…ー～ぁぃぅぇぉっゃゅょァィゥェォッャュョ]/;

for (const viewport of [PHONE, TABLET, DESKTOP]) {
  test(`text with readings keeps its lines at ${viewport.width} points`, async ({ page }) => {
    await page.setViewportSize(viewport);
    await page.goto('/?page=reader');
    const choose = (name: string) => page.getByRole('button', { name, exact: true }).click();

    for (const size of [18, 20, 22, 24, 26, 28]) {
      await choose(String(size));
      const lines = (await measureLines(page, size)).flat();
      // Without this check, a page on which no readings were found would pass as faultless.
      expect(lines.flatMap((line) => line.readings).length).toBeGreaterThan(250);
      expect(lines.flatMap(findFaults), `${size} points`).toEqual([]);
    }
    await choose('romaji');
    await choose('lunches');
    expect((await measureLines(page, 28)).flat().flatMap(findFaults), 'with romaji').toEqual([]);
  });
}

test('at twice the font scale, long words break inside the page', async ({ page }) => {
  await page.goto('/?page=reader&story=umbrella&size=28');
  await page.evaluate(() => Reflect.get(window, 'wendleDevice').set({ fontScale: 2 }));
  await expect(page.getByRole('button', { name: 'Look up ありませんで' })).toBeVisible();
  // 28 points at twice the font scale make 56.
  const lines = (await measureLines(page, 56)).flat();
  expect(lines.flatMap(findFaults)).toEqual([]);
  expect(Math.max(...lines.flatMap(({ texts }) => texts.map((text) => text.right)))).toBeLessThan(
    PHONE.width,
  );
});

function findFaults({ texts, readings }: Awaited<ReturnType<typeof measureLines>>[number][number]): string[] {
  const [first] = texts;
  const baseLines = texts.map((text) => text.baseLine);
  const faults = [];
  if (first && BAD_LINE_START.test(first.text)) faults.push(`begins badly: ${asText(texts)}`);
  if (Math.max(...baseLines) - Math.min(...baseLines) > ROUNDING) faults.push(`wavers: ${asText(texts)}`);
  for (const [index, reading] of readings.entries()) {
    const next = readings[index + 1];
    // A reading that ends at 100.4 may stand before one that begins at 100; at 100.6 they collide.
    if (next && reading.right > next.left + ROUNDING) faults.push(`${reading.text} runs into ${next.text}`);
    if (!isOver(reading, reading.kanji)) faults.push(`${reading.text} is not over ${reading.kanji.text}`);
  }
  return faults;
}

/** The narrower of the two stands within the width of the other. */
function isOver(reading: Glyphs, kanji: Glyphs): boolean {
  // A short reading must lie within its kanji, and a long one must enclose it. A reading from 5 to
  // 35 over a kanji from 10 to 30 is right, since the kanji is the inner one.
  const [inner, outer] =
    reading.right - reading.left < kanji.right - kanji.left ? [reading, kanji] : [kanji, reading];
  return inner.left >= outer.left - ROUNDING && inner.right <= outer.right + ROUNDING;
}

const asText = (texts: readonly Glyphs[]) => texts.map((text) => text.text).join('');
