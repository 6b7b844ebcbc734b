/*
 * Loads each post folder by way of one shared token book, which is opened before the first post
 * and closed after the last. For each post, `readPart` reads a file, runs the reader it is given
 * and puts the file's path before the line of any `ContentError`; a post is then put together from
 * its facts and its texts.
 */
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { BLOG_LOCALES, isCalendarDay } from '@wendle/common';
import { ContentError } from './content-error';
import { readFields, readOutline } from './outline';
import type { Post } from './post';
import { readPostText } from './read-post-text';
import { openTokenBook, type TokenBook } from './token-book';

/** Reads the posts, newest first. Each is a folder with its facts and a file a language. */
export async function readPosts(folder: string): Promise<Post[]> {
  const tokens = await openTokenBook(join(folder, 'tokens', 'posts.json'));
  const slugs = await readdir(join(folder, 'posts'));
  const posts: Post[] = [];
  for (const slug of slugs.sort()) posts.push(await readPost(folder, slug, tokens));
  await tokens.close();
  // Days are written year first, so comparing them as text compares them as dates. Posts of the
  // same day go by slug, which keeps their order fixed.
  return posts.sort((a, b) => b.publishedOn.localeCompare(a.publishedOn) || a.slug.localeCompare(b.slug));
}

async function readPost(folder: string, slug: string, tokens: TokenBook): Promise<Post> {
  const readPart = async <Part>(
    name: string,
    read: (source: string) => Part,
  ): Promise<Awaited<Part> | null> => {
    const file = join('posts', slug, name);
    // A file that can't be read counts as absent, and the caller decides whether the post can do
    // without it.
    const source = await readFile(join(folder, file), 'utf8').catch(() => null);
    try {
      // The `await` matters: without it, the rejection of an async reader would get past the
      // `catch` below.
      return source === null ? null : await read(source);
    } catch (error) {
      if (!(error instanceof ContentError)) throw error;
      throw new Error(`${file}, line ${error.line}: ${error.message}`);
    }
  };

  const texts: Post['texts'] = {};
  for (const locale of BLOG_LOCALES) {
    texts[locale] = (await readPart(`${locale}.md`, (source) => readPostText(source, tokens))) ?? undefined;
  }
  const facts = await readPart('post.txt', readFacts);
  // English and the facts are required; any other language may be absent, and its entry is then
  // undefined.
  if (!facts || !texts.en) throw new Error(`posts/${slug}: a post has the files post.txt and en.md`);
  return { slug, ...facts, texts };
}

function readFacts(source: string): Pick<Post, 'publishedOn' | 'categories' | 'words' | 'cover'> {
  // An empty file gives an empty block, and `readFields` then reports all four names as missing.
  const [block = []] = readOutline(source)[0].blocks;
  const { published, categories, words, cover } = readFields(block, [
    'published',
    'categories',
    'words',
    'cover',
  ]);
  if (!isCalendarDay(published.text)) {
    throw new ContentError(published.line, `"${published.text}" is no day such as 2026-10-05`);
  }
  const list = (text: string) => text.split(',').map((item) => item.trim());
  return {
    publishedOn: published.text,
    categories: list(categories.text),
    words: list(words.text),
    cover: cover.text,
  };
}
