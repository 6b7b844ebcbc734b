import { expect, test } from 'vitest';
import { loadDictionary } from './dictionary';
import { meaningOf } from './entry';

test.each([
  ['早い', '早い', 'early'],
  ['速い', '速い', 'fast; quick'],
  ['降りる', '降りる', 'to get off (a train, a bus)'],
  ['子供', '子ども', 'child'],
  ['掛かる', 'かかる', 'to take (time, money)'],
])('%s opens %s, “%s”', async (text, written, meaning) => {
  const entry = (await loadDictionary()).find(text);
  expect(entry?.written).toBe(written);
  expect(entry && meaningOf(entry.readings[0], 'en').text).toBe(meaning);
});
