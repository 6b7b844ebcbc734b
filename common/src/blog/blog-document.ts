/*
 * Describes the body of a blog post as a tree of plain nodes told apart by `type`. List items and
 * quotes hold blocks again, table cells hold only paragraphs, and paragraphs and headings end in
 * inline nodes. Formatting isn't nested: each text run carries a flat list of its marks.
 */
import type { Token } from '../contract/article-records';

/** The body of a blog post, in its normal form. */
export interface BlogDoc {
  type: 'doc';
  content: BlogBlock[];
}

export type BlogBlock =
  | BlogParagraph
  | { type: 'heading'; attrs: { level: 2 | 3 }; content?: BlogInlineNode[] }
  | { type: 'bulletList'; content: BlogListItem[] }
  | { type: 'orderedList'; attrs: { start: number }; content: BlogListItem[] }
  | { type: 'blockquote'; content: BlogBlock[] }
  | { type: 'table'; content: BlogTableRow[] }
  | { type: 'horizontalRule' }
  | BlogEmbed;

export interface BlogParagraph {
  type: 'paragraph';
  /**
   * Left out when the paragraph is empty; the normal form has no empty list here.
   */
  content?: BlogInlineNode[];
}

export interface BlogListItem {
  type: 'listItem';
  content: BlogBlock[];
}

export interface BlogTableRow {
  type: 'tableRow';
  content: { type: 'tableHeader' | 'tableCell'; content: BlogParagraph[] }[];
}

export type BlogEmbed =
  | {
      type: 'exampleSentence';
      /**
       * `tokens` is null when there are none that match `text`, so readers must manage without
       * them.
       */
      attrs: { text: string; tokens: Token[] | null; translation: string; highlightTerms: string[] };
    }
  | { type: 'figure'; attrs: { src: string; alt: string; caption: string } }
  | {
      type: 'video';
      attrs: { src: string; poster: string; durationMs: number | null; title: string; caption: string };
    }
  | { type: 'youtube'; attrs: { id: string; title: string; caption: string } };

export type BlogInlineNode = { type: 'text'; text: string; marks?: BlogMark[] } | { type: 'hardBreak' };

export type BlogMark =
  | { type: 'bold' | 'italic' | 'strike' | 'code' }
  | { type: 'link'; attrs: { href: string } }
  | { type: 'articleLink'; attrs: { slug: string } }
  | { type: 'vocabularyLink'; attrs: { term: string } };
