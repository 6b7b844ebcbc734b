/*
 * Lays out a loaded post in one scroll view: header, body, questions and further posts in the main
 * column, and on wide windows a side column with vocabulary, a button to the word book and, for
 * longer posts, a table of contents. useBlogToc ties that table to the scroll view, the content
 * view and the headings. Word taps go up through onLookUp, while presses on other posts go to
 * openBlogPost.
 */
import type { BlogPage } from '@wendle/common/contract';
import { router } from 'expo-router';
import { useMemo, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useWebLayout, WebColumns, WebContainer } from '@/components/shared/layout/web-columns';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { scrollDragProps } from '@/platform/scroll-drags';
import { BlogDocument } from '../document/blog-document';
import { openBlogPost } from '../open-blog-post';
import { BlogToc } from '../toc/blog-toc';
import { blogTocHeadings, MIN_TOC_HEADINGS } from '../toc/blog-toc-headings';
import { useBlogToc } from '../toc/use-blog-toc';
import { BlogAdjacentPosts } from './blog-adjacent-posts';
import { BlogPostHeader } from './blog-post-header';
import { BlogPostList } from './blog-post-list';
import { BlogQuestions } from './blog-questions';
import { BlogRelatedVocabulary } from './blog-related-vocabulary';
import { usePostActions } from './use-post-actions';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * At this throttle the scroll handler gets at most about ten events a second.
 */
const SCROLL_PERIOD_MS = 100;

interface BlogPostContentProps {
  page: BlogPage;
  savedWords: ReadonlySet<string>;
  onLookUp: (word: string) => void;
}

/** A loaded post, with a rail beside it on wide windows. */
export function BlogPostContent({ page, savedWords, onLookUp }: BlogPostContentProps) {
  const { post, navigation, collection } = page;
  const t = useT();
  // The end of the page keeps 32 points on top of the inset, or on top of 16 where the inset is
  // smaller: an inset of 34 gives 66, none gives 48.
  const { bottom } = useSafeAreaInsets();
  const { twoColumns } = useWebLayout({ withNav: false });
  const actions = usePostActions(onLookUp);

  const scrollView = useRef<ScrollView>(null);
  // Wraps all that scrolls. collapsable={false} below keeps it a native view on Android, where a
  // plain wrapper may be flattened away and leave nothing to measure.
  const content = useRef<View>(null);
  const toc = useBlogToc(scrollView, content);
  // Made anew only for another body, so other renders hand on the same list.
  const headings = useMemo(() => blogTocHeadings(post.body.content), [post.body]);
  // Switches the table, the heading refs and the scroll handlers together; a single column or a
  // post with few headings does without all three.
  const hasToc = twoColumns && headings.length >= MIN_TOC_HEADINGS;

  // Built once and placed in one of two spots: the side column if there is one, else the main
  // column under the body.
  const words = (
    <BlogRelatedVocabulary words={post.relatedVocabulary} savedWords={savedWords} onLookUp={onLookUp} />
  );
  const main = (
    <View className="gap-10">
      <View>
        <BlogPostHeader post={post} />
        <View className="mt-7">
          <BlogDocument
            actions={actions}
            document={post.body}
            relatedVocabulary={post.relatedVocabulary}
            headingRef={hasToc ? toc.headingRef : undefined}
          />
        </View>
      </View>
      {!twoColumns && words}
      <BlogQuestions questions={post.questions} />
      <BlogAdjacentPosts navigation={navigation} onOpenPost={openBlogPost} />
      <BlogPostList title={t.blog.post.collection} posts={collection} onOpenPost={openBlogPost} />
      <BlogPostList title={t.blog.post.moreToRead} posts={navigation.related} onOpenPost={openBlogPost} />
    </View>
  );
  // Is false with a single column, where the word book button is left out too.
  const side = twoColumns && (
    <View className="gap-6">
      {hasToc && <BlogToc headings={headings} active={toc.active} onJump={toc.jumpTo} />}
      {words}
      <ChunkyButton
        variant="outline"
        icon="bookmark-outline"
        label={t.wideNav.practiceWordBook}
        onPress={() => router.push('/word-book')}
      />
    </View>
  );

  return (
    <ScrollView
      ref={scrollView}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: Math.max(bottom, 16) + 32 }}
      {...(hasToc && {
        scrollEventThrottle: SCROLL_PERIOD_MS,
        onContentSizeChange: toc.measure,
        onScroll: ({ nativeEvent }: ScrollEvent) => toc.onScroll(nativeEvent.contentOffset.y),
        ...scrollDragProps(toc.onDrag),
      })}
    >
      <View ref={content} collapsable={false}>
        <WebContainer withNav={false}>
          <WebColumns withNav={false} main={main} side={side} sideStays />
        </WebContainer>
      </View>
    </ScrollView>
  );
}
