import type { BlogBlock } from '@wendle/common';

/** What is drawn of a list of blocks: writers leave empty paragraphs behind. */
export function visibleBlogBlocks(blocks: readonly BlogBlock[] | undefined): BlogBlock[] {
  if (!Array.isArray(blocks)) return [];
  return blocks.filter((block) => block?.type !== 'paragraph' || Boolean(block.content?.length));
}
