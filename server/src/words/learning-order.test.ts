import { expect, it } from 'vitest';
import { loadDictionary } from '../dictionary/dictionary';
import { learnedAt } from '../dictionary/word-detail';
import { findPeers, inLearningOrder } from './learning-order';

it.each(['N5', 'N4'] as const)('%s begins with words for every day', async (level) => {
  const { ofLevel } = await loadDictionary();
  const taught = ofLevel(level).filter(({ isTaught }) => isTaught);
  const words = (await inLearningOrder(level, taught)).map(({ written }) => written);
  const everyday = { N5: ['こんにちは', '食べる', 'どこ', 'ありがとう'], N4: ['思う', 'もらう', 'だから'] }[
    level
  ];
  const late = { N5: ['大使館', '警官'], N4: ['輸出', '経済'] }[level];
  expect(words.slice(0, 50)).toEqual(expect.arrayContaining(everyday));
  expect(words.slice(-250)).toEqual(expect.arrayContaining(late));
});

it.each(['N3', 'N2', 'N1'] as const)('%s begins with common words that sound different', async (level) => {
  const { ofLevel } = await loadDictionary();
  const words = await inLearningOrder(level, ofLevel(level));
  const ranks = words.map(({ rank }) => rank);
  expect(ranks).toEqual(ranks.toSorted((a, b) => a - b));
  const sounds = words.slice(0, 10).map(({ readings: [{ reading }] }) => reading.charAt(0));
  expect(new Set(sounds).size).toBeGreaterThan(5);
  const [first, ...others] = ofLevel(level);
  expect(await inLearningOrder(level, others)).toEqual(words.filter((word) => word !== first));
});

it.each([
  ['秋', 'N5', ['夏', '冬', '春']],
  ['犬', 'N5', ['猫']],
  // Not taught itself, it stands with what has its character.
  ['二月', 'N5', ['二']],
  // 名 stands between them, and is shown as known since N5.
  ['住所', 'N4', ['手帳', '文字']],
] as const)('%s is shown with %s words of its field', async (word, level, expected) => {
  const dictionary = await loadDictionary();
  const entry = dictionary.find(word);
  const peers = entry && (await findPeers(dictionary, entry));
  expect(peers?.slice(0, 6).map(({ written }) => written)).toEqual(expect.arrayContaining([...expected]));
  expect(peers?.every((peer) => learnedAt(peer).level === level && peer.isTaught)).toBe(true);
});
