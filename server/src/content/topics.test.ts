import { expect, it } from 'vitest';
import { loadDictionary } from '../dictionary/dictionary';
import { loadTopics } from './topics';

it('writes the words of the topics as the dictionary does, or they would never be found', async () => {
  const dictionary = await loadDictionary();
  const words = (await loadTopics()).flatMap(({ core, others }) => [...core, ...others]);
  expect(words.length).toBeGreaterThan(200);
  expect(words.filter((word) => dictionary.find(word)?.written !== word)).toEqual([]);
});
