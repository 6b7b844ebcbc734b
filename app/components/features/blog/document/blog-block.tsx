/*
 * Draws one block of a blog post and, for lists and quotes, the blocks inside it. BlogBlock picks
 * the view by type; containers go through Blocks, which calls BlogBlock again, so nesting can go
 * to any depth. Depth, quote and related vocabulary travel down unchanged except where a list or a
 * quote adds to them. Tables, figures, videos and examples are left to components of their own.
 */
import type { BlogBlock as Block, BlogListItem } from '@wendle/common';
import { memo, type Ref } from 'react';
import { type Text as ToolkitText, View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { BlogExampleSentence } from './blog-example-sentence';
import { BlogFigure } from './blog-figure';
import { BlogInline } from './blog-inline';
import { BlogTable } from './blog-table';
import { BlogVideo } from './blog-video';
import { BlogYouTube } from './blog-youtube';
import { visibleBlogBlocks } from './visible-blog-blocks';

interface Surroundings {
  /** How many lists the block stands in. */
  depth: number;
  /** Whether it stands in a quote. */
  quote: boolean;
  /** Highlighted in examples that name no words of their own. */
  relatedVocabulary: readonly string[];
}

interface BlogBlockProps extends Surroundings {
  block: Block;
  /** The first of its container has no space above. */
  first: boolean;
  /** For a section heading. */
  headingRef?: Ref<ToolkitText>;
}

/**
 * The rest collects what surrounds the block, so a new field in Surroundings reaches nested blocks
 * without further code. As the memo compares by identity, relatedVocabulary should stay the same
 * array between draws.
 */
export const BlogBlock = memo(function BlogBlock({ block, first, headingRef, ...around }: BlogBlockProps) {
  switch (block.type) {
    case 'paragraph':
      return (
        <Text className={cn(bodyClass, !first && 'mt-4')}>
          <BlogInline nodes={block.content} italic={around.quote} />
        </Text>
      );
    case 'heading': {
      // Level 3 is the smaller heading and doesn't take the ref; other levels count as section
      // headings.
      const isSubheading = block.attrs.level === 3;
      return (
        <Text
          ref={isSubheading ? undefined : headingRef}
          role="heading"
          className={cn(
            'font-bold text-ink dark:text-ink-dark',
            isSubheading
              ? 'text-[18px] leading-[25px] tracking-[-0.2px]'
              : 'text-[22px] leading-[29px] tracking-[-0.4px]',
            !first && (isSubheading ? 'mt-7' : 'mt-9'),
          )}
        >
          <BlogInline nodes={block.content} bold />
        </Text>
      );
    }
    case 'bulletList':
    // Items without content are skipped but keep their index, so an ordered list from 3 whose
    // second item is empty shows 3 and 5.
    case 'orderedList':
      return (
        <View role="list" className={cn('gap-2', !first && 'mt-4')}>
          {block.content.map(
            (item, index) =>
              item.content.length > 0 && (
                <ListItem key={index} item={item} marker={markerOf(block, index, around.depth)} {...around} />
              ),
          )}
        </View>
      );
    // The quote flag comes after the spread and so wins over the inherited one. It stays set for
    // everything deeper, which turns paragraphs and plain list items italic.
    case 'blockquote':
      return (
        <View className={cn('border-brand border-l-2 pl-4', !first && 'mt-5')}>
          <Blocks {...around} blocks={block.content} quote />
        </View>
      );
    case 'table':
      return <BlogTable node={block} />;
    case 'horizontalRule':
      return <View role="separator" className="mt-9 h-px bg-line dark:bg-line-dark" />;
    case 'exampleSentence': {
      // The example's own terms replace the post's vocabulary; the two are not merged.
      const { highlightTerms } = block.attrs;
      return (
        <BlogExampleSentence
          attrs={block.attrs}
          highlightTerms={highlightTerms.length > 0 ? highlightTerms : around.relatedVocabulary}
        />
      );
    }
    case 'figure':
      return <BlogFigure attrs={block.attrs} />;
    case 'video':
      return <BlogVideo attrs={block.attrs} />;
    case 'youtube':
      return <BlogYouTube attrs={block.attrs} />;
  }
});

const bodyClass = 'text-[16px] text-muted leading-[27px] dark:text-muted-dark';

const BULLETS = ['•', '◦', '▪'];

/**
 * Hidden blocks are taken out before counting, so the first one that shows is the one without
 * space above.
 */
function Blocks({ blocks, ...around }: Surroundings & { blocks: readonly Block[] }) {
  return visibleBlogBlocks(blocks).map((block, index) => (
    <BlogBlock key={index} block={block} first={index === 0} {...around} />
  ));
}

function ListItem({ item, marker, ...around }: Surroundings & { item: BlogListItem; marker: string }) {
  // An item with a single paragraph is drawn as plain text right beside its marker. Other content
  // goes through Blocks one level deeper, which gives lists inside it the next bullet.
  const [only, ...others] = item.content;
  return (
    <View role="listitem" className="flex-row">
      <Text
        aria-hidden
        className={cn(
          'w-6 text-[16px] text-brand-dark leading-[27px] dark:text-brand-light',
          BULLETS.includes(marker) && 'text-[20px]',
        )}
      >
        {marker}
      </Text>
      <View className="min-w-0 flex-1">
        {only?.type === 'paragraph' && others.length === 0 ? (
          <Text className={bodyClass}>
            <BlogInline nodes={only.content} italic={around.quote} />
          </Text>
        ) : (
          <Blocks {...around} blocks={item.content} depth={around.depth + 1} />
        )}
      </View>
    </View>
  );
}

function markerOf(
  list: Extract<Block, { type: 'bulletList' | 'orderedList' }>,
  index: number,
  depth: number,
): string {
  // A list that starts at 4 marks its third item, index 2, with "6.".
  if (list.type === 'orderedList') return `${list.attrs.start + index}.`;
  // The bullets repeat after three levels: depth 3 gives 3 % 3 = 0, the first one again. Ordered
  // lists count as levels too.
  return BULLETS[depth % BULLETS.length] ?? '';
}
