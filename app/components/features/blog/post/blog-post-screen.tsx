/*
 * Loads the post whose slug stands in the route and picks the view from the state of the query:
 * preview or skeleton, content, failure or not found. One word lookup serves the whole screen:
 * BlogPostContent sends tapped words to it and PostWordLookup shows them, so both must get the
 * same object.
 */
import type { BlogPage } from '@wendle/common/contract';
import { useLocalSearchParams } from 'expo-router';
import { type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';
import { shareText } from '@/platform/share';
import { useBlogWordLookup } from '../../dictionary/use-blog-word-lookup';
import { knownBlogPost } from '../blog-post-memory';
import { SITE_URL } from '../resolve-blog-link';
import { BlogPostContent } from './blog-post-content';
import { BlogPostPreview, BlogPostSkeleton } from './blog-post-loading';
import { PostWordLookup } from './post-word-lookup';
import { useBlogPost } from './use-blog-post';
import { useReadRecording } from './use-read-recording';

export function BlogPostScreen() {
  const { slug: parameter } = useLocalSearchParams();
  // The router may give a list or nothing; '' then keeps useBlogPost from fetching.
  const slug = typeof parameter === 'string' ? parameter : '';
  // page is undefined until an answer comes and null when there is no such post; the checks below
  // tell the two apart.
  const { data: page, isPending, isError, refetch } = useBlogPost(slug);
  const summary = useMemo(() => knownBlogPost(slug), [slug]);
  const lookup = useBlogWordLookup();
  const text = useT().blog.post;
  // Gets undefined until the post is there, as a hook can't wait behind a condition.
  useReadRecording(page?.post);

  // Scrolling is off here because BlogPostContent brings its own ScrollView. A failed refetch
  // leaves a loaded post on screen, since the failure shows only without a page.
  return (
    <StackScreen
      title={text.title}
      width="web"
      scroll={false}
      right={page && <ShareButton post={page.post} />}
    >
      {isPending && (summary ? <BlogPostPreview post={summary} /> : <BlogPostSkeleton />)}
      {page && <BlogPostContent page={page} savedWords={lookup.savedWords} onLookUp={lookup.lookUp} />}
      {isError && !page && (
        <Centred>
          <LoadFailed texts={text} onRetry={refetch} />
        </Centred>
      )}
      {page === null && (
        <Centred>
          <StateView icon="document-text-outline" title={text.notFound} detail={text.notFoundDetail} />
        </Centred>
      )}
      <PostWordLookup lookup={lookup} />
    </StackScreen>
  );
}

const Centred = ({ children }: { children: ReactNode }) => (
  <View className="flex-1 justify-center">{children}</View>
);

/**
 * Shares the title and the address on two lines; a rejected share is ignored.
 */
function ShareButton({ post: { title, slug } }: Pick<BlogPage, 'post'>) {
  return (
    <IconButton
      name="share-social-outline"
      accessibilityLabel={useT().blog.post.share}
      onPress={() => shareText(`${title}\n${SITE_URL}/blog/${slug}`).catch(() => {})}
    />
  );
}
