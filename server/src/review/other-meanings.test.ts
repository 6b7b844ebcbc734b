import { expect, test } from 'vitest';
import { createAnalyser } from '../content/analysis/analyser';
import { readExampleSentences } from '../content/example-sentences';
import { loadContent } from '../content/load-content';
import { loadDictionary } from '../dictionary/dictionary';
import { buildTopics } from '../topics/topics';
import { toStudyWord } from '../words/study-word';
import { readWordList } from '../words/word-lists';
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
  const others = drawOtherMeanings({ dictionary, topics: [] }, word, 1000, 'seed');
  expect(others.length).toBeGreaterThan(20);
  expect(others.filter((meaning) => right.test(meaning))).toEqual([]);
});

test.each([
  ['はく', /^to /],
  ['連絡', /^(?!to )/],
  ['匹', /^(counts|times|months|minutes|years)/],
])('the other meanings offered for %s look like its own', async (text, look) => {
  const dictionary = await loadDictionary();
  const word = await toStudyWord({ dictionary, analyser: createAnalyser([]) }, { text }, 'en');
  if (!word) throw new Error(`${text} can't be read`);
  for (const seed of ['one', 'two', 'three'])
    for (const meaning of drawOtherMeanings({ dictionary, topics: [] }, word, 2, seed))
      expect(meaning).toMatch(look);
});

test.each([
  ['父', /mother|grand|uncle|aunt|brother|sister/],
  ['月曜日', /day$/],
  ['青', /the color/],
  ['電話', /^(?!.*phone)/],
  ['生徒', /^(?!.*student)/],
])('half of what %s says is not enough to choose its meaning', async (text, near) => {
  const content = await loadContent();
  const dictionary = await loadDictionary();
  const topics = await buildTopics(content, { dictionary, sentences: readExampleSentences(content) });
  const word = await toStudyWord({ dictionary, analyser: createAnalyser([]) }, { text }, 'en');
  if (!word) throw new Error(`${text} can't be read`);
  for (const seed of ['one', 'two', 'three'])
    for (const meaning of drawOtherMeanings({ dictionary, topics }, word, 2, seed))
      expect(meaning).toMatch(near);
});

test('an offensive word is explained to whoever looks it up, and offered to nobody', async () => {
  const dictionary = await loadDictionary();
  const analyser = createAnalyser([]);
  expect(dictionary.find('盲')?.readings[0].translations.en).toMatch(/offensive/);
  const library = { content: await loadContent(), dictionary, topics: [] };
  const listed = await readWordList(library, { type: 'jlpt', level: 'N3' }, 'en');
  expect(listed.length).toBeGreaterThan(1000);
  expect(listed.map(({ text }) => text)).not.toContain('盲');
  const word = await toStudyWord({ dictionary, analyser }, { text: '毛布' }, 'en');
  if (!word) throw new Error('毛布 can’t be read');
  expect(drawOtherMeanings(library, word, 10_000, 'seed').join()).not.toMatch(/offensive/);
});

test('a word of a list is asked for with its own meaning, though its kana spell a commoner word', async () => {
  const dictionary = await loadDictionary();
  const library = { content: await loadContent(), dictionary, topics: [] };
  const listed = await readWordList(library, { type: 'jlpt', level: 'N2' }, 'en');
  const pepper = listed.find(({ reading }) => reading === 'こしょう');
  if (!pepper) throw new Error('Pepper is not listed');
  const word = await toStudyWord({ dictionary, analyser: createAnalyser([]) }, pepper, 'en');
  expect(word?.meaning).toMatch(/pepper/);
});

test('a word in kana is read as it is written', async () => {
  const dictionary = await loadDictionary();
  const word = await toStudyWord(
    { dictionary, analyser: createAnalyser([]) },
    { text: 'ごみ', reading: 'ゴミ' },
    'en',
  );
  expect(word?.reading).toBe('ごみ');
});
