import { atRest } from './support/finger';
import { expect, test } from './support/test';

test('a learner watches how a kana is written, then writes a kanji, also without a network', async ({
  page,
}) => {
  await page.goto(`/kana/${encodeURIComponent('あ')}`);
  await page.getByRole('button', { name: 'Practice tracing' }).click();
  await expect(page.getByText('Hiragana · a', { exact: true })).toBeVisible();

  const field = page.getByLabel('Kanji or kana to show the stroke order of');
  await field.fill('二');
  await page.getByText('Trace', { exact: true }).click();
  const canvas = page.getByLabel(/^Tracing practice, stroke \d of 2$/);
  const draw = async (from: [number, number], to: [number, number]) => {
    await atRest(canvas);
    const box = await canvas.boundingBox();
    if (!box) throw new Error('The canvas is not on screen');
    const place = ([x, y]: [number, number]) => [box.x + box.width * x, box.y + box.height * y] as const;
    await page.mouse.move(...place(from));
    await page.mouse.down();
    await page.mouse.move(...place(to), { steps: 8 });
    await page.mouse.up();
  };
  await draw([0.73, 0.28], [0.25, 0.3]);
  await expect(page.getByText(/^Not quite.*\(1\/2\)$/)).toBeVisible();
  await draw([0.25, 0.3], [0.73, 0.28]);
  await expect(page.getByText('Nice, next stroke')).toBeVisible();
  await draw([0.14, 0.73], [0.87, 0.73]);
  await expect(page.getByText('Well done! All 2 strokes in order')).toBeVisible();

  await page.goto('/kana');
  await page.route('**/strokes/**', (route) => route.abort());
  await page.goto(`/kana/${encodeURIComponent('あ')}`);
  await expect(page.getByText('Stroke 3 of 3')).toBeVisible();
});
