/*
 * Turns the untyped content of a post into typed blocks that can be drawn without further checks.
 * readBlogBlocks reads a list, and readBlock rebuilds each known node field by field, so
 * attributes that it doesn't name are dropped. Quotes, list items and the like lead back to
 * readBlogBlocks for what they hold. Unknown nodes are reported and then left out, or replaced by
 * an empty one where their place matters.
 */
import {
  type BlogBlock,
  type BlogInlineNode,
  type BlogListItem,
  type BlogParagraph,
  type BlogTableRow,
  parseStoredJapaneseTokens,
} from '@wendle/common';
import { readBlogInline } from './read-blog-inline';
import { reportUnknownBlogNode } from './unknown-blog-nodes';

/** The blocks that can be drawn. What is missing in them is empty, and what can't be drawn is left out. */
export function readBlogBlocks(blocks: unknown): BlogBlock[] {
  // An empty list in flatMap adds nothing, so three blocks with an unknown one among them give
  // two.
  return toList(blocks).flatMap((block) => readBlock(block) ?? []);
}

/**
 * The readers at the end of the file take a value of whatever type, so a wrong one becomes empty
 * here and doesn't throw.
 */
function readBlock(value: unknown): BlogBlock | null {
  const node = toRecord(value);
  const attrs = toRecord(node.attrs);
  const textOf = (name: string) => toText(attrs[name]);
  const caption = textOf('caption');
  switch (node.type) {
    case 'paragraph':
      return readParagraph(node);
    case 'heading':
      // Only the number 3 gives level 3; 1, 4 and the string '3' all become 2.
      return { type: node.type, attrs: { level: attrs.level === 3 ? 3 : 2 }, ...readInline(node.content) };
    case 'bulletList':
      return { type: node.type, content: toList(node.content).map(readListItem) };
    case 'orderedList': {
      const start = typeof attrs.start === 'number' ? attrs.start : 1;
      return { type: node.type, attrs: { start }, content: toList(node.content).map(readListItem) };
    }
    case 'blockquote':
      return { type: node.type, content: readBlogBlocks(node.content) };
    case 'table':
      return { type: node.type, content: toList(node.content).flatMap((row) => readRow(row) ?? []) };
    case 'horizontalRule':
      return { type: node.type };
    case 'exampleSentence': {
      // Tokens that can't be read become null, and the sentence itself is kept.
      const tokens = parseStoredJapaneseTokens(attrs.tokens);
      // Filtered one by one, so that a bad term doesn't cost the good ones: ['猫', null] keeps 猫.
      const highlightTerms = toList(attrs.highlightTerms).filter((term) => typeof term === 'string');
      const translation = textOf('translation');
      return { type: node.type, attrs: { text: textOf('text'), tokens, translation, highlightTerms } };
    }
    case 'figure':
      return { type: node.type, attrs: { src: textOf('src'), alt: textOf('alt'), caption } };
    case 'video': {
      // Null stands for an unknown length, and the video then shows no badge.
      const durationMs = typeof attrs.durationMs === 'number' ? attrs.durationMs : null;
      const texts = { src: textOf('src'), poster: textOf('poster'), title: textOf('title'), caption };
      return { type: node.type, attrs: { ...texts, durationMs } };
    }
    case 'youtube':
      return { type: node.type, attrs: { id: textOf('id'), title: textOf('title'), caption } };
    default:
      // Passes on null, which readBlogBlocks drops.
      return reportUnknownBlogNode('block', node.type);
  }
}

/** An item that can't be drawn stays as an empty one, so that the numbers of the others stay right. */
function readListItem(value: unknown): BlogListItem {
  const { type, content } = toRecord(value);
  // In a list that starts at 3, an unknown second item still takes number 4, and the third stays
  // 5.
  if (type !== 'listItem') reportUnknownBlogNode('list item', type);
  return { type: 'listItem', content: type === 'listItem' ? readBlogBlocks(content) : [] };
}

/**
 * A foreign row is dropped, unlike a foreign cell, since the columns of the other rows don't
 * depend on it.
 */
function readRow(value: unknown): BlogTableRow | null {
  const { type, content } = toRecord(value);
  if (type !== 'tableRow') return reportUnknownBlogNode('table row', type);
  return { type, content: toList(content).map(readCell) };
}

/** A cell that can't be drawn keeps its column empty. */
function readCell(value: unknown): BlogTableRow['content'][number] {
  const { type, content } = toRecord(value);
  if (type === 'tableHeader' || type === 'tableCell')
    return { type, content: toList(content).map((paragraph) => readParagraph(toRecord(paragraph))) };
  // In a row of an unknown cell and a sound one, the sound one stays in the second column, under
  // its own width and heading.
  reportUnknownBlogNode('table cell', type);
  return { type: 'tableCell', content: [] };
}

const readParagraph = ({ content }: Record<string, unknown>): BlogParagraph => ({
  type: 'paragraph',
  ...readInline(content),
});

/**
 * Made to be spread into a block: without nodes the content key is absent, not an empty list, so
 * an empty paragraph is just { type: 'paragraph' }.
 */
function readInline(content: unknown): { content?: BlogInlineNode[] } {
  const nodes = readBlogInline(content);
  return nodes.length > 0 ? { content: nodes } : {};
}

/**
 * Object turns null and undefined into {}, and wraps a string or number, so its fields can be read
 * without a check.
 */
const toRecord = (value: unknown): Record<string, unknown> => Object(value);

/**
 * A string isn't taken apart into characters: 'x' gives [].
 */
const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const toText = (value: unknown): string => (typeof value === 'string' ? value : '');
