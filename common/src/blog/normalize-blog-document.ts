/*
 * Rebuilds an unknown value as a BlogDoc, going from the doc down through blocks, inline nodes and
 * marks. Each node is made anew from the fields it is known to have, so extra ones disappear.
 * Missing or mistyped attributes fall back to a default, while a node or mark of an unsupported
 * type throws a BlogDocumentError. toRecord, toList and toText turn unfit values into empty ones,
 * which lets the converters read fields without checking them first.
 */
import { storedTokensMatchText } from '../tokens/japanese-tokens';
import { parseStoredJapaneseTokens } from '../tokens/parse-stored-tokens';
import type {
  BlogBlock,
  BlogDoc,
  BlogEmbed,
  BlogInlineNode,
  BlogListItem,
  BlogMark,
  BlogParagraph,
  BlogTableRow,
} from './blog-document';
import { sameBlogMarks, sortBlogMarks } from './blog-inline';

export class BlogDocumentError extends Error {
  override name = 'BlogDocumentError';
}

export const BLOG_EMBED_TYPES = [
  'exampleSentence',
  'figure',
  'video',
  'youtube',
] as const satisfies readonly BlogEmbed['type'][];

/**
 * Makes a new object on each call, so a caller may change its copy without touching another's.
 */
export function emptyBlogDocument(): BlogDoc {
  return { type: 'doc', content: [{ type: 'paragraph' }] };
}

/** Brings any value to the form that screens draw; what can't be meant as a document throws a `BlogDocumentError`. */
export function normalizeBlogDocument(value: unknown): BlogDoc {
  const { type, content } = toRecord(value);
  if (type !== 'doc') throw new BlogDocumentError('A blog document must be a doc node');
  const blocks = toBlocks(content, 'doc');
  // A document always holds at least one block; missing content or content that isn't a list ends
  // up here too.
  return blocks.length > 0 ? { type, content: blocks } : emptyBlogDocument();
}

/**
 * `container` serves only the error message, to tell where the unsupported block stood.
 */
function toBlocks(content: unknown, container: string): BlogBlock[] {
  return toList(content).map((block) => toBlock(block, container));
}

function toBlock(value: unknown, container: string): BlogBlock {
  const node = toRecord(value);
  const attrs = toRecord(node.attrs);
  switch (node.type) {
    case 'paragraph':
      return { type: 'paragraph', ...toInlineContent(node.content) };
    case 'heading':
      // Any level but the number 3 becomes 2, so 1, 4 and the string '3' do as well.
      return {
        type: 'heading',
        attrs: { level: attrs.level === 3 ? 3 : 2 },
        ...toInlineContent(node.content),
      };
    case 'bulletList':
      return { type: 'bulletList', content: toList(node.content).map(toListItem) };
    case 'orderedList':
      return {
        type: 'orderedList',
        attrs: { start: toStart(attrs.start) },
        content: toList(node.content).map(toListItem),
      };
    case 'blockquote':
      return { type: 'blockquote', content: toBlocks(node.content, 'blockquote') };
    case 'table':
      return { type: 'table', content: toList(node.content).map(toRow) };
    case 'horizontalRule':
      return { type: 'horizontalRule' };
    case 'exampleSentence': {
      const text = toText(attrs.text);
      const tokens = parseStoredJapaneseTokens(attrs.tokens);
      // Entries that aren't strings become '' and go out with the blank ones; the terms that stay
      // keep their own outer blanks.
      const highlightTerms = toList(attrs.highlightTerms)
        .map(toText)
        .filter((term) => term.trim() !== '');
      // Tokens are kept whole or not at all: if they don't match the text, the sentence stays and
      // `tokens` is null.
      return {
        type: 'exampleSentence',
        attrs: {
          text,
          tokens: tokens && storedTokensMatchText(tokens, text) ? tokens : null,
          translation: toText(attrs.translation),
          highlightTerms,
        },
      };
    }
    case 'figure':
      return { type: 'figure', attrs: pickTexts(attrs, ['src', 'alt', 'caption']) };
    case 'video': {
      const texts = pickTexts(attrs, ['src', 'poster', 'title', 'caption']);
      return { type: 'video', attrs: { ...texts, durationMs: toDuration(attrs.durationMs) } };
    }
    case 'youtube':
      return { type: 'youtube', attrs: pickTexts(attrs, ['id', 'title', 'caption']) };
    default:
      // Refusing is deliberate in effect: dropping the node would lose its content without a word.
      // A listItem directly in a doc lands here, since only lists read it.
      throw new BlogDocumentError(`Unsupported block node in ${container}: ${node.type}`);
  }
}

function toListItem(value: unknown): BlogListItem {
  const { type, content } = toRecord(value);
  if (type !== 'listItem') throw new BlogDocumentError(`Expected listItem, got ${type}`);
  const blocks = toBlocks(content, 'listItem');
  // An item always holds a block, so an empty one gets an empty paragraph.
  return { type, content: blocks.length > 0 ? blocks : [{ type: 'paragraph' }] };
}

function toRow(value: unknown): BlogTableRow {
  const { type, content } = toRecord(value);
  if (type !== 'tableRow') throw new BlogDocumentError(`Expected tableRow, got ${type}`);
  return { type, content: toList(content).map(toCell) };
}

function toCell(value: unknown): BlogTableRow['content'][number] {
  const { type, content } = toRecord(value);
  if (type !== 'tableHeader' && type !== 'tableCell') {
    throw new BlogDocumentError(`Expected table cell, got ${type}`);
  }
  // Blocks are converted before their type is checked, so an unknown type fails inside toBlocks
  // with its own message, and a known one that is no paragraph fails here.
  const paragraphs = toBlocks(content, 'table cell').map((block): BlogParagraph => {
    if (block.type === 'paragraph') return block;
    throw new BlogDocumentError(`Table cells can only hold paragraphs, got ${block.type}`);
  });
  return { type, content: paragraphs.length > 0 ? paragraphs : [{ type: 'paragraph' }] };
}

/**
 * Returns an object to spread into a node, so that without inline nodes the `content` key is
 * missing altogether.
 */
function toInlineContent(content: unknown): { content?: BlogInlineNode[] } {
  const nodes: BlogInlineNode[] = [];
  for (const value of toList(content)) {
    const node = toRecord(value);
    if (node.type === 'hardBreak') {
      nodes.push({ type: 'hardBreak' });
      continue;
    }
    if (node.type !== 'text') throw new BlogDocumentError(`Unsupported inline node: ${node.type}`);
    const text = toText(node.text);
    // Skipped before its marks are read, so an empty run can't part its neighbours: 'a', '' and
    // 'b' become 'ab'.
    if (text === '') continue;
    const marks = toMarks(node.marks);
    const last = nodes.at(-1);
    // `last` was built in this loop, so adding to it leaves the input alone. The comparison relies
    // on toMarks having sorted both lists.
    if (last?.type === 'text' && sameBlogMarks(last.marks, marks)) last.text += text;
    else nodes.push({ type: 'text', text, ...(marks.length > 0 && { marks }) });
  }
  return nodes.length > 0 ? { content: nodes } : {};
}

function toMarks(value: unknown): BlogMark[] {
  const marks = toList(value).flatMap((mark) => toMark(mark) ?? []);
  // Keeps the first mark of each type, so a run with two links is left with the earlier one.
  return sortBlogMarks(
    marks.filter((mark, index) => marks.findIndex(({ type }) => type === mark.type) === index),
  );
}

/** Null for a link that leads nowhere. */
function toMark(value: unknown): BlogMark | null {
  const { type, attrs } = toRecord(value);
  switch (type) {
    case 'bold':
    case 'italic':
    case 'strike':
    case 'code':
      return { type };
    case 'link': {
      const href = toText(toRecord(attrs).href).trim();
      return href ? { type, attrs: { href } } : null;
    }
    case 'vocabularyLink': {
      // NFKC brings half-width and full-width spellings of a term to one form, so they count as
      // the same word.
      const term = toText(toRecord(attrs).term).normalize('NFKC').trim();
      return term ? { type, attrs: { term } } : null;
    }
    case 'articleLink': {
      const slug = toText(toRecord(attrs).slug).trim();
      return slug ? { type, attrs: { slug } } : null;
    }
    default:
      throw new BlogDocumentError(`Unsupported mark: ${type}`);
  }
}

/**
 * Null and plain values give an empty record, whose missing `type` the callers then refuse.
 */
const toRecord = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? { ...value } : {};

const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const toText = (value: unknown): string => (typeof value === 'string' ? value : '');

function pickTexts<Name extends string>(
  attrs: Record<string, unknown>,
  names: readonly Name[],
): Record<Name, string> {
  // Object.fromEntries forgets the key names; the cast holds because each name gets an entry, ''
  // if need be.
  return Object.fromEntries(names.map((name) => [name, toText(attrs[name])])) as Record<Name, string>;
}

const toStart = (value: unknown): number => (typeof value === 'number' && value > 0 ? Math.floor(value) : 1);

/**
 * Zero, negative, infinite and non-numeric lengths all give null.
 */
const toDuration = (value: unknown): number | null =>
  typeof value === 'number' && Number.isFinite(value) && value > 0 ? Math.round(value) : null;
