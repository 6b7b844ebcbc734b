import { readdir, readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import {
  ARTICLE_LENGTH_BUDGETS,
  ARTICLE_SEGMENT_LENGTH_LIMITS,
  type ArticleVersionReference,
  CORE_VOCABULARY_COUNT_RANGES,
  getArticleProgressionIssues,
  storedTokensMatchText,
} from '@wendle/common';
import { describe, expect, test } from 'vitest';
import { CONTENT_FOLDER, loadContent, PICTURE_FOLDER } from './load-content';
import { readStory } from './read-story';
import type { StoryVersion } from './story';
import { openTokenBook } from './token-book';

const readTokenFiles = async () => {
  const folder = join(CONTENT_FOLDER, 'tokens');
  const files = await readdir(folder);
  const contents = await Promise.all(files.map((file) => readFile(join(folder, file), 'utf8')));
  return new Map(files.map((file, index) => [file, contents[index]]));
};

const committedTokens = await readTokenFiles();
const { stories, examples } = await loadContent();

test('no text waits for its tokens', async () => {
  const made = [...(await readTokenFiles())].filter(([file, tokens]) => committedTokens.get(file) !== tokens);
  expect(made.map(([file]) => file)).toEqual([]);
});

test('every story has its drawing', async () => {
  const drawings = new Set(await readdir(join(PICTURE_FOLDER, 'stories')));
  expect(stories.map(({ cover }) => basename(cover)).filter((file) => !drawings.has(file))).toEqual([]);
});

test('the versions of a story teach different words', () => {
  const taught = stories.map(({ versions }) =>
    versions.flatMap(({ keyWords }) => keyWords.map(({ text }) => text)),
  );
  expect(taught.filter((words) => new Set(words).size < words.length)).toEqual([]);
});

test('the versions of a story are texts of their own', () => {
  const toReference = ({ jlptLevel, segments, keyWords }: StoryVersion): ArticleVersionReference => ({
    jlptLevel,
    textJa: segments.map(({ textJa }) => textJa).join(''),
    keyVocabulary: keyWords.map(({ text }) => text),
  });
  const issues = stories.flatMap(({ id, versions }) =>
    versions.flatMap((version) =>
      getArticleProgressionIssues({
        ...toReference(version),
        keyVocabulary: version.keyWords,
        references: versions.filter((other) => other !== version).map(toReference),
      }).map(({ message }) => `${id}: ${message}`),
    ),
  );
  expect(issues).toEqual([]);
});

test('the examples are short, each is there once, and their tokens tile them', () => {
  expect(examples.filter(({ textJa }) => textJa.length < 8 || textJa.length > 30)).toEqual([]);
  expect(new Set(examples.map(({ id }) => id)).size).toBe(examples.length);
  expect(examples.filter(({ tokens, textJa }) => !storedTokensMatchText(tokens, textJa))).toEqual([]);
});

describe.each(stories.flatMap((story) => story.versions))('$slug', (version) => {
  const { jlptLevel, segments, keyWords } = version;

  test('has tokens that tile every text', () => {
    for (const { textJa, tokens } of [
      { textJa: version.titleJa, tokens: version.titleTokens },
      ...segments,
    ]) {
      expect(storedTokensMatchText(tokens, textJa), textJa).toBe(true);
    }
  });

  test('is as long as its level can bear', () => {
    const body = segments.map(({ textJa }) => textJa).join('');
    expect(body.length).toBeLessThanOrEqual(ARTICLE_LENGTH_BUDGETS[jlptLevel].suggestedMax);
    for (const { textJa } of segments) {
      expect(textJa.length, textJa).toBeLessThanOrEqual(ARTICLE_SEGMENT_LENGTH_LIMITS[jlptLevel].textJaMax);
    }
    expect(keyWords.length).toBeGreaterThanOrEqual(CORE_VOCABULARY_COUNT_RANGES[jlptLevel].min);
    expect(keyWords.length).toBeLessThanOrEqual(CORE_VOCABULARY_COUNT_RANGES[jlptLevel].max);
  });
});

describe('a broken story names its line and what is wrong', async () => {
  const source = await readFile(join(CONTENT_FOLDER, 'stories', 'bakery-cat.txt'), 'utf8');
  const lineOf = (text: string) => source.slice(0, source.indexOf(text)).split('\n').length;

  test.each([
    ['published: 2026-07-06', 'published: 2026-02-30', '"2026-02-30" is no day such as 2026-06-15'],
    ['# N5', '# N6', '"N6" is no level from N5 to N1'],
    [
      'fr: Le chat blanc de',
      'it: Il gatto bianco',
      'a line here begins with one of: ja, en, zh, zh-Hant, ko, fr, es',
    ],
    ['ドアの前に', '{ドア}の前に', '"{" belongs to a reading, which is written {漢字|かんじ}'],
    ['元気 | good', '犬 | good', '"犬" is no word of the text'],
    ['*ドアの前に座ります', 'ドアの前に座ります', 'one option, the right one, begins with "*"'],
    [' | Il dort à la gare', '', 'the Japanese line has 3 options'],
  ])('%s → %s', async (right, wrong, message) => {
    const tokens = await openTokenBook(join(CONTENT_FOLDER, 'tokens', 'bakery-cat.json'));
    const reading = readStory('bakery-cat', source.replace(right, wrong), tokens);
    await expect(reading).rejects.toMatchObject({ message, line: lineOf(right) });
  });

  test.each([
    [['N5', 'N5'], 'N5 has its version above', 3],
    [['N5', 'N4', 'N3'], 'a story has at most 2 versions', 4],
  ])('%j → %s', async (levels, message, line) => {
    const tokens = await openTokenBook('');
    const headings = levels.map((level) => `# ${level}`).join('\n');
    const reading = readStory('bakery-cat', `published: 2026-07-06\n${headings}\n`, tokens);
    await expect(reading).rejects.toMatchObject({ message, line });
  });
});
