import type { BlogBlock } from '@wendle/common';

/** What is drawn of a list of blocks: writers leave empty paragraphs behind. */
export const visibleBlogBlocks = (blocks: readonly BlogBlock[]): BlogBlock[] =>
  blocks.filter((block) => block.type !== 'paragraph' || Boolean(block.content?.length));
