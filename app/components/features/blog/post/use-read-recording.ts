import { useQueryClient } from '@tanstack/react-query';
import type { BlogPage } from '@wendle/common/contract';
import { useEffect } from 'react';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { BLOG_READ_DELAY_MS, hasRecordedBlogRead, recordBlogReadOnce } from '../blog-reads';
import { blogPageKey } from './use-blog-post';

/** Counts a published post as read once it has stayed on screen for a while, and shows the new count. */
export function useReadRecording(post: BlogPage['post'] | undefined): void {
  const client = useQueryClient();
  const focused = useScreenFocused();

  useEffect(() => {
    if (!post || post.draft || !focused || hasRecordedBlogRead(post.slug)) return;
    const timer = setTimeout(async () => {
      const result = await recordBlogReadOnce(post.slug);
      if (!result?.recorded) return;
      const { readCount } = result;
      client.setQueriesData<BlogPage | null>(
        { queryKey: blogPageKey(post.slug) },
        (page) => page && { ...page, post: { ...page.post, readCount } },
      );
    }, BLOG_READ_DELAY_MS);
    return () => clearTimeout(timer);
  }, [client, post, focused]);
}
