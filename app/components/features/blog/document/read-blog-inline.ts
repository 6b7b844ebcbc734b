/*
 * Turns untyped inline content into typed nodes for drawing. readBlogInline keeps hard breaks and
 * text, sends the marks of each text through readMarks and readMark, and reports other kinds.
 * Input that is not a list gives an empty one.
 */
import type { BlogInlineNode, BlogMark } from '@wendle/common';
import { reportUnknownBlogNode } from './unknown-blog-nodes';

/** The part of a run that can be drawn. */
export function readBlogInline(nodes: unknown): BlogInlineNode[] {
  if (!Array.isArray(nodes)) return [];
  return nodes.flatMap((node: unknown) => {
    const { type, text, marks } = toRecord(node);
    if (type === 'hardBreak') return { type };
    if (type === 'text' && typeof text === 'string') return { type, text, marks: readMarks(marks) };
    reportUnknownBlogNode('inline', type);
    return [];
  });
}

function readMarks(marks: unknown): BlogMark[] {
  if (!Array.isArray(marks)) return [];
  return marks.flatMap((mark: unknown) => readMark(mark) ?? []);
}

/**
 * A null drops the mark but keeps its text, so a link with href '' becomes plain words. Attributes
 * other than the one read here are left behind.
 */
function readMark(mark: unknown): BlogMark | null {
  const { type, attrs } = toRecord(mark);
  const { href, slug, term } = toRecord(attrs);
  switch (type) {
    case 'bold':
    case 'italic':
    case 'strike':
    case 'code':
      return { type };
    case 'link':
      return isFilled(href) ? { type, attrs: { href } } : null;
    case 'articleLink':
      return isFilled(slug) ? { type, attrs: { slug } } : null;
    case 'vocabularyLink':
      return isFilled(term) ? { type, attrs: { term } } : null;
    default:
      // A mark without a string type is dropped unreported.
      if (typeof type === 'string') reportUnknownBlogNode('mark', type);
      return null;
  }
}

/**
 * Object(null) and Object(undefined) give {}, so the destructuring above can't throw on them.
 */
const toRecord = (value: unknown): Record<string, unknown> => Object(value);

const isFilled = (value: unknown): value is string => typeof value === 'string' && value !== '';
