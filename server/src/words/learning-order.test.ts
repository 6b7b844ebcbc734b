import { expect, it } from 'vitest';
import { loadDictionary } from '../dictionary/dictionary';
import { inLearningOrder } from './learning-order';

it.each(['N5', 'N4'] as const)('%s begins with words for every day', async (level) => {
  const { ofLevel } = await loadDictionary();
  const words = (await inLearningOrder(level, ofLevel(level))).map(({ written }) => written);
  const everyday = { N5: ['こんにちは', '食べる', 'どこ', 'ありがとう'], N4: ['思う', 'もらう', 'だから'] }[
    level
  ];
  const late = { N5: ['大使館', '警官'], N4: ['輸出', '経済'] }[level];
  expect(words.slice(0, 50)).toEqual(expect.arrayContaining(everyday));
  expect(words.slice(-250)).toEqual(expect.arrayContaining(late));
});
