import { storedTokensMatchText } from '@wendle/common';
import { beforeAll, describe, expect, it } from 'vitest';
import { readExampleSentences } from '../content/example-sentences';
import { loadContent } from '../content/load-content';
import { loadDictionary } from '../dictionary/dictionary';
import { buildTopics, type Topic } from './topics';

const content = await loadContent();
const library = { dictionary: await loadDictionary(), sentences: readExampleSentences(content) };
let topics: Topic[];
beforeAll(async () => {
  topics = await buildTopics(content, library);
});

it('has ten topics, whole in every language, whose links lead somewhere', () => {
  expect(topics).toHaveLength(10);
  const slugs = topics.map(({ source }) => source.slug);
  const stories = content.stories.map(({ id }) => id);
  for (const { source, words } of topics) {
    expect(words.length, source.slug).toBeGreaterThan(70);
    expect(source.relatedTopics.filter((slug) => !slugs.includes(slug))).toEqual([]);
    expect(source.relatedArticles.filter((slug) => !stories.includes(slug))).toEqual([]);
  }
});

it('explains every word in every language, and shows it in a sentence that its tokens tile', () => {
  const words = topics.flatMap(({ source }) => source.words);
  const unexplained = words.filter(({ gloss }) => Object.keys(gloss).length < 6).map(({ text }) => text);
  expect(unexplained).toEqual([]);
  const untiled = words.filter(({ example }) => !storedTokensMatchText(example.tokens ?? [], example.ja));
  expect(untiled).toEqual([]);
});

it.each([
  ['吐く', '嘘をつく'],
  ['森', '森さん'],
  ['開く', '空いて'],
  ['書く', '絵ばかりかいて'],
  // Its own subject: shopping, the kitchen, things to buy.
  ['高い', '天井'],
  ['切る', '髪'],
  ['本', '五本'],
])('shows %s in a sentence with that very word, not in one with "%s"', (text, other) => {
  const word = topics.flatMap(({ words }) => words).find((candidate) => candidate.text === text);
  expect(word?.example?.sentence.textJa).toContain(text.charAt(0));
  expect(word?.example?.sentence.textJa).not.toContain(other);
});

describe('names a broken file and its fault', () => {
  it.each([
    [{ sortOrder: Number.NaN }, /^topics\/time.txt: .*\(sortOrder\)$/],
    [{ reviewedAt: '' }, /^topics\/time.txt in en: not_reviewed$/],
    [{ words: [{ text: 'ぬぬぬぬ', core: true, subtopic: 'day' }] }, /the dictionary lacks "ぬぬぬぬ"/],
  ])('%j', async (change, message) => {
    const [first] = content.topics;
    if (!first) throw new Error('There are no topics');
    await expect(buildTopics({ topics: [{ ...first, ...change }] }, library)).rejects.toThrow(message);
  });
});
