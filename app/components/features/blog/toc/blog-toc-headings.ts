import { getBlogInlineText } from '@wendle/common';
import { readBlogBlocks } from '../document/read-blog-blocks';
import { visibleBlogBlocks } from '../document/visible-blog-blocks';

export interface BlogTocHeading {
  /** Its place among the visible blocks of the post. */
  index: number;
  text: string;
}

/** A drawn heading and its distance from the top of the post, in points. */
export interface BlogTocPosition {
  index: number;
  y: number;
}

/** With fewer section headings a post is short enough without a table of contents. */
export const MIN_TOC_HEADINGS = 3;

export function blogTocHeadings(blocks: unknown): BlogTocHeading[] {
  return visibleBlogBlocks(readBlogBlocks(blocks)).flatMap((block, index) => {
    if (block.type !== 'heading' || block.attrs.level === 3) return [];
    const text = getBlogInlineText(block.content).trim();
    return text ? { index, text } : [];
  });
}

/** The last heading at or above the offset; before the first one is reached, the first. */
export function activeTocIndex(positions: readonly BlogTocPosition[], offset: number): number {
  const reached = positions.findLast(({ y }) => y <= offset) ?? positions[0];
  return reached?.index ?? -1;
}
