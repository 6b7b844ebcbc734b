import { expect, test } from 'vitest';
import { createAnalyser } from '../content/analyser';
import { loadDictionary } from '../dictionary/dictionary';
import { toStudyWord } from '../words/study-word';
import { drawOtherMeanings } from './other-meanings';

/** Drawn so many that whatever could appear does. */
test.each([
  ['大きい', 'en', /big|large|huge|great/],
  ['お茶', 'en', /\btea\b/],
  ['お茶', 'zh', /茶/],
  ['犬', 'en', /\b(dog|animal)\b/],
  ['見る', 'en', /\b(see|look|watch)\b/],
  // In kana it may mean any word of that sound.
  ['はし', 'en', /bridge|chopsticks|\bedge\b/],
] as const)('no other meaning offered for %s in %s is right as well', async (text, language, right) => {
  const dictionary = await loadDictionary();
  const analyser = createAnalyser([]);
  const word = await toStudyWord({ dictionary, analyser }, { text }, language);
  if (!word) throw new Error(`${text} can't be read`);
  expect(word.meaning).toMatch(right);
  const others = drawOtherMeanings(dictionary, word, 1000, 'seed');
  expect(others.length).toBeGreaterThan(20);
  expect(others.filter((meaning) => right.test(meaning))).toEqual([]);
});
