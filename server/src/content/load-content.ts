import { readdir, readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { ContentError } from './content-error';
import type { Post } from './post';
import { readPosts } from './read-posts';
import { readStory } from './read-story';
import type { Story } from './story';
import { openTokenBook } from './token-book';

export const CONTENT_FOLDER = fileURLToPath(new URL('../../content', import.meta.url));
/** Object paths of pictures start here. */
export const PICTURE_FOLDER = join(CONTENT_FOLDER, 'pictures');

export interface Content {
  /** Newest first. */
  stories: Story[];
  /** Newest first. */
  posts: Post[];
}

let content: Promise<Content> | undefined;

/** Reads the content once for the life of the process. The error of a broken file is one line for people. */
export function loadContent(): Promise<Content> {
  content ??= readContent();
  return content;
}

async function readContent(): Promise<Content> {
  return { stories: await readStories(CONTENT_FOLDER), posts: await readPosts(CONTENT_FOLDER) };
}

export async function readStories(folder: string): Promise<Story[]> {
  const files = (await readdir(join(folder, 'stories'))).filter((file) => file.endsWith('.txt'));
  const stories = await Promise.all(files.map((file) => readStoryFile(folder, basename(file, '.txt'))));
  return stories.sort((a, b) => b.publishedOn.localeCompare(a.publishedOn) || a.id.localeCompare(b.id));
}

async function readStoryFile(folder: string, id: string): Promise<Story> {
  const file = join('stories', `${id}.txt`);
  const tokens = await openTokenBook(join(folder, 'tokens', `${id}.json`));
  try {
    const story = await readStory(id, await readFile(join(folder, file), 'utf8'), tokens);
    await tokens.close();
    return story;
  } catch (error) {
    if (!(error instanceof ContentError)) throw error;
    throw new Error(`${file}, line ${error.line}: ${error.message}`);
  }
}
