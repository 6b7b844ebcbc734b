import type { BlogDoc } from '@wendle/common';
import { memo, useMemo } from 'react';
import type { Text } from 'react-native';
import { BlogBlock } from './blog-block';
import { type BlogDocumentActions, BlogDocumentContext } from './blog-document-actions';
import { readBlogBlocks } from './read-blog-blocks';
import { useProgressiveCount } from './use-progressive-count';
import { visibleBlogBlocks } from './visible-blog-blocks';

export const BLOG_FIRST_BLOCKS = 8;

interface BlogDocumentProps {
  actions: BlogDocumentActions;
  /** As received: what can't be drawn is left out. */
  document: BlogDoc;
  relatedVocabulary: readonly string[];
  /** Gets the view of each section heading under its place among the visible blocks, and null when it goes. */
  headingRef?: (index: number, view: Text | null) => void;
}

/** The body of a post. A long one shows its beginning at once. */
export const BlogDocument = memo(function BlogDocument({
  actions,
  document,
  relatedVocabulary,
  headingRef,
}: BlogDocumentProps) {
  const blocks = useMemo(() => visibleBlogBlocks(readBlogBlocks(document?.content)), [document]);
  const count = useProgressiveCount(blocks.length, BLOG_FIRST_BLOCKS, BLOG_FIRST_BLOCKS);
  const headingRefs = useMemo(
    () => headingRef && blocks.map((_, index) => (view: Text | null) => headingRef(index, view)),
    [blocks, headingRef],
  );
  return (
    <BlogDocumentContext value={actions}>
      {blocks.slice(0, count).map((block, index) => (
        <BlogBlock
          key={index}
          block={block}
          first={index === 0}
          depth={0}
          quote={false}
          relatedVocabulary={relatedVocabulary}
          headingRef={headingRefs?.[index]}
        />
      ))}
    </BlogDocumentContext>
  );
});
