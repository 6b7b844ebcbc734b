/*
 * Works out what follows from a blog document: heading ids, word count and reading time, search
 * text, videos, vocabulary terms and linked articles. Most functions start from getBlogBlocks,
 * which flattens the block tree, and then pick text, attributes or marks out of the flat list.
 * Headings are the exception, read from the document's own blocks alone.
 * getBlogTranslationDerivedFields gathers headings, metrics and search text for one translation.
 * Nothing here changes the document or keeps state between calls.
 */
import {
  type ArticleVersionSlug,
  articleVersionSlug,
  jlptLevelFromSegment,
} from '../articles/article-versions';
import { ARTICLE_STORY_HUB_SEGMENT } from '../articles/story-slugs';
import { site } from '../site';
import type { BlogBlock, BlogDoc, BlogEmbed, BlogInlineNode } from './blog-document';
import { getBlogInlineText } from './blog-inline';

export interface BlogHeading {
  id: string;
  text: string;
}

export interface BlogReadingMetrics {
  wordCount: number;
  readingTimeMinutes: number;
}

export interface BlogTranslationDerivedFields extends BlogReadingMetrics {
  headings: BlogHeading[];
  searchText: string;
}

export const BLOG_WORDS_PER_MINUTE = 150;

/** Every block in reading order, a container before what it holds. */
export function getBlogBlocks({ content }: BlogDoc): BlogBlock[] {
  // The inner blocks are wrapped in a doc of their own so that the function can call itself; a
  // block that holds none gives an empty doc, which ends the descent.
  return content.flatMap((block) => [block, ...getBlogBlocks({ type: 'doc', content: innerBlocks(block) })]);
}

/**
 * NFKC and lower case turn 'Ｔｅａ & Sweets' into 'tea & sweets', and the run ' & ' becomes a single
 * hyphen. Since runs collapse first, at most one hyphen is left to strip at either end. Text
 * without letters or digits gives '', so the caller needs a fallback.
 */
export function getBlogHeadingId(text: string): string {
  return text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, '-')
    .replace(/^-|-$/g, '');
}

/** The section headings by their place among the document's own blocks. */
export function getBlogHeadingIds({ content }: BlogDoc): Map<number, BlogHeading> {
  const headings = new Map<number, BlogHeading>();
  // Counts how often a base has come up: '…' and '!' both reduce to nothing, so the first gets
  // 'section' and the next 'section-2'.
  const uses = new Map<string, number>();
  for (const [index, block] of content.entries()) {
    // Level 3 headings and headings inside quotes or lists get no entry. The key still counts the
    // skipped blocks, so it matches the block's index in `content`.
    if (block.type !== 'heading' || block.attrs.level !== 2) continue;
    const text = getBlogInlineText(block.content).replace(/\s+/g, ' ').trim();
    const base = getBlogHeadingId(text) || 'section';
    const use = (uses.get(base) ?? 0) + 1;
    uses.set(base, use);
    headings.set(index, { id: use === 1 ? base : `${base}-${use}`, text });
  }
  return headings;
}

export function getBlogHeadings(document: BlogDoc): BlogHeading[] {
  return [...getBlogHeadingIds(document).values()];
}

export function getBlogBodyText(document: BlogDoc): string {
  // Example sentences, figures and videos add nothing here, so they don't lengthen the reading
  // time.
  return joinPieces(getBlogBlocks(document).map((block) => getBlogInlineText(inlineOf(block))));
}

/** The body's text with that of its sentences, pictures and videos. */
export function getBlogFullText(document: BlogDoc): string {
  return joinPieces(
    getBlogBlocks(document).map((block) => {
      if (block.type === 'exampleSentence') return `${block.attrs.text} ${block.attrs.translation}`;
      if (block.type === 'figure') return block.attrs.caption;
      if (block.type === 'video' || block.type === 'youtube')
        return `${block.attrs.title} ${block.attrs.caption}`;
      // Containers give '' here; the blocks they hold follow as entries of their own, so no text
      // is taken twice.
      return getBlogInlineText(inlineOf(block));
    }),
  );
}

/** A Chinese character counts as a word of its own. */
export function getBlogReadingMetrics(document: BlogDoc): BlogReadingMetrics {
  const text = getBlogBodyText(document);
  // Han characters are counted first and then blanked out, or the word pattern would count them
  // again. '日本語を勉強します。Let’s go!' has 5 of them, and を, します, Let’s and go are left as 4 words: 9 in
  // all.
  const characters = text.match(/\p{Script=Han}/gu)?.length ?? 0;
  const words =
    text.replace(/\p{Script=Han}/gu, ' ').match(/[\p{L}\p{N}]+(?:['’-][\p{L}\p{N}]+)*/gu)?.length ?? 0;
  const wordCount = characters + words;
  // Rounds up, so 301 words give 3 minutes, and an empty body still gives 1.
  return { wordCount, readingTimeMinutes: Math.max(1, Math.ceil(wordCount / BLOG_WORDS_PER_MINUTE)) };
}

export function normalizeBlogSearchText(...texts: (string | undefined)[]): string {
  return texts
    .map((text) => text ?? '')
    .join(' ')
    .normalize('NFKC')
    .toLowerCase()
    .replace(/\s+/g, ' ')
    .trim();
}

/**
 * A video lacking its address or title is left out; one inside a quote or list is found too.
 */
export function getBlogVideos(document: BlogDoc): (BlogEmbed & { type: 'video' })['attrs'][] {
  return getBlogBlocks(document).flatMap((block) =>
    block.type === 'video' && block.attrs.src && block.attrs.title ? [block.attrs] : [],
  );
}

export function getBlogVocabularyTerms(document: BlogDoc): string[] {
  return unique(
    marksIn(document).flatMap((mark) => (mark.type === 'vocabularyLink' ? [mark.attrs.term] : [])),
  );
}

/** The article that an address of the site leads to. */
export function getArticleVersionSlugFromHref(href: string): ArticleVersionSlug | null {
  // A failed match falls back to an empty list, which leaves story and level as ''. After the
  // level only a slash, a query or a fragment may follow.
  const [, origin, story = '', level = ''] =
    /^(https?:\/\/[^/]+)?(?:\/zh)?\/article\/([a-z0-9]+(?:-[a-z0-9]+)*)\/(n[1-5])\/?(?:[?#].*)?$/s.exec(
      href.trim(),
    ) ?? [];
  const jlptLevel = jlptLevelFromSegment(level);
  const isOurs = !origin || bareHost(origin) === bareHost(site.url);
  return jlptLevel && isOurs && story !== ARTICLE_STORY_HUB_SEGMENT
    ? articleVersionSlug(story, jlptLevel)
    : null;
}

export function getBlogArticleSlugs(document: BlogDoc): string[] {
  return unique(
    marksIn(document).flatMap((mark) => {
      if (mark.type === 'articleLink') return [mark.attrs.slug];
      // An address that leads to no article gives an empty list, which flatMap drops.
      return mark.type === 'link' ? (getArticleVersionSlugFromHref(mark.attrs.href) ?? []) : [];
    }),
  );
}

export function getBlogTranslationDerivedFields(
  document: BlogDoc,
  translation: { title: string; description: string; questions?: { question: string; answer: string }[] },
): BlogTranslationDerivedFields {
  const { title, description, questions = [] } = translation;
  const asked = questions.flatMap(({ question, answer }) => [question, answer]);
  return {
    headings: getBlogHeadings(document),
    ...getBlogReadingMetrics(document),
    searchText: normalizeBlogSearchText(title, description, ...asked, getBlogFullText(document)),
  };
}

const bareHost = (origin: string): string => origin.replace(/^https?:\/\/(?:www\.)?/, '');

/**
 * Every walk over the document depends on this: a container type that isn't listed would hide its
 * contents from text, videos and links alike.
 */
function innerBlocks(block: BlogBlock): BlogBlock[] {
  switch (block.type) {
    case 'bulletList':
    case 'orderedList':
      return block.content.flatMap((item) => item.content);
    case 'blockquote':
      return block.content;
    case 'table':
      return block.content.flatMap((row) => row.content.flatMap((cell) => cell.content));
    default:
      return [];
  }
}

function inlineOf(block: BlogBlock): BlogInlineNode[] {
  return block.type === 'paragraph' || block.type === 'heading' ? (block.content ?? []) : [];
}

function marksIn(document: BlogDoc) {
  return getBlogBlocks(document)
    .flatMap(inlineOf)
    .flatMap((node) => (node.type === 'text' ? (node.marks ?? []) : []));
}

const joinPieces = (pieces: string[]): string => pieces.filter(Boolean).join('\n');

const unique = (texts: string[]): string[] => [...new Set(texts)];
