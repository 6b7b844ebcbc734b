import { existsSync } from 'node:fs';
import { readdir, readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { getJlptLevelSlug, JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { ContentError } from './content-error';
import type { Post } from './post';
import { type ExampleSentence, readExamples } from './read-examples';
import { type LinkedText, readTextLinks, type TextLinks } from './read-links';
import { readPosts } from './read-posts';
import { readStory } from './read-story';
import { readTopic, type TopicText } from './read-topic';
import type { Story } from './story';
import { openTokenBook, type TokenBook } from './token-book';

export const CONTENT_FOLDER = fileURLToPath(new URL('../../content', import.meta.url));
/** Object paths of pictures start here. */
export const PICTURE_FOLDER = join(CONTENT_FOLDER, 'pictures');

export interface Content {
  /** Newest first. */
  stories: Story[];
  /** Newest first. */
  posts: Post[];
  /** Sentences for words that the stories lack, the easiest first. */
  examples: ExampleSentence[];
  /** In the order in which they are shown. */
  topics: TopicText[];
  /** What the tools suggest to try, in the order of the file. */
  samples: ExampleSentence[];
  /** Which words of a text and of its translations say the same, by text. */
  links: ReadonlyMap<string, TextLinks>;
}

let content: Promise<Content> | undefined;

/** Reads the content once for the life of the process. The error of a broken file is one line for people. */
export function loadContent(): Promise<Content> {
  content ??= readContent();
  return content;
}

async function readContent(): Promise<Content> {
  const stories = await readStories(CONTENT_FOLDER);
  const samples = await readWithTokens(CONTENT_FOLDER, 'samples.txt', 'samples', (source, tokens) =>
    readExamples('N5', source, tokens),
  );
  return {
    stories,
    posts: await readPosts(CONTENT_FOLDER),
    examples: (await Promise.all(JLPT_LEVELS.map(readExampleFile))).flat(),
    topics: await readTopics(),
    samples,
    links: await readLinks(stories, samples),
  };
}

async function readLinks(
  stories: readonly Story[],
  samples: readonly ExampleSentence[],
): Promise<Map<string, TextLinks>> {
  const segments = stories.flatMap(({ versions }) => versions.flatMap((version) => version.segments));
  const texts = new Map<string, LinkedText>([
    ...segments.map((segment) => [segment.id, segment] as const),
    ...samples.map((sample, index) => [`sample-${index + 1}`, sample] as const),
  ]);
  const folder = join(CONTENT_FOLDER, 'links');
  const files = await readdir(folder);
  const links = await Promise.all(
    files.map(async (file) => {
      const source = await readFile(join(folder, file), 'utf8');
      return sayWhere(join('links', file), () => readTextLinks(source, texts));
    }),
  );
  return new Map(links.flat());
}

export async function readStories(folder: string): Promise<Story[]> {
  const files = (await readdir(join(folder, 'stories'))).filter((file) => file.endsWith('.txt'));
  const stories = await Promise.all(
    files.map((file) => {
      const id = basename(file, '.txt');
      return readWithTokens(folder, join('stories', file), id, (source, tokens) =>
        readStory(id, source, tokens),
      );
    }),
  );
  const plain = stories.find(({ cover }) => !existsSync(join(folder, 'pictures', cover)));
  if (plain) throw new Error(`stories/${plain.id}.txt: its drawing pictures/${plain.cover} is missing`);
  return stories.sort((a, b) => b.publishedOn.localeCompare(a.publishedOn) || a.id.localeCompare(b.id));
}

function readExampleFile(level: JlptLevel): Promise<ExampleSentence[]> {
  const name = getJlptLevelSlug(level);
  return readWithTokens(
    CONTENT_FOLDER,
    join('examples', `${name}.txt`),
    `examples-${name}`,
    (source, tokens) => readExamples(level, source, tokens),
  );
}

async function readTopics(): Promise<TopicText[]> {
  const files = await readdir(join(CONTENT_FOLDER, 'topics'));
  const topics = await Promise.all(
    files.map((file) => {
      const slug = basename(file, '.txt');
      return readWithTokens(CONTENT_FOLDER, join('topics', file), `topic-${slug}`, (source, tokens) =>
        readTopic(slug, source, tokens),
      );
    }),
  );
  return topics.sort((a, b) => a.sortOrder - b.sortOrder || a.slug.localeCompare(b.slug));
}

async function readWithTokens<Result>(
  folder: string,
  file: string,
  tokenFile: string,
  read: (source: string, tokens: TokenBook) => Promise<Result>,
): Promise<Result> {
  const tokens = await openTokenBook(join(folder, 'tokens', `${tokenFile}.json`));
  try {
    const result = await read(await readFile(join(folder, file), 'utf8'), tokens);
    await tokens.close();
    return result;
  } catch (error) {
    throw sayPlace(file, error);
  }
}

function sayWhere<Result>(file: string, read: () => Result): Result {
  try {
    return read();
  } catch (error) {
    throw sayPlace(file, error);
  }
}

const sayPlace = (file: string, error: unknown) =>
  error instanceof ContentError ? new Error(`${file}, line ${error.line}: ${error.message}`) : error;
