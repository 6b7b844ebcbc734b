import { expect, test } from 'vitest';
import { loadDictionary } from './dictionary';
import { loadOrigins } from './origins';

test('every origin is told of a word that opens under its spelling', async () => {
  const dictionary = await loadDictionary();
  const words = [...(await loadOrigins()).keys()];
  expect(words.length).toBeGreaterThan(0);
  expect(words.filter((word) => dictionary.find(word)?.written !== word)).toEqual([]);
});
