import type { BlogReadResult } from '@wendle/common/contract';
import { mobileRpc } from '@/lib/mobile-rpc';
import { updateKnownReadCount } from './blog-post-memory';

/** How long a post must be in front of the reader to count as read. */
export const BLOG_READ_DELAY_MS = 5000;

/** Slugs whose read was sent in this run of the app, whether or not it arrived. */
const recorded = new Set<string>();

export const hasRecordedBlogRead = (slug: string): boolean => recorded.has(slug);

/** Null where nothing was sent or the request failed. */
export async function recordBlogReadOnce(paddedSlug: string): Promise<BlogReadResult | null> {
  const slug = paddedSlug.trim();
  if (slug === '' || recorded.has(slug)) return null;
  recorded.add(slug);
  try {
    const result = await mobileRpc.app.blog.recordRead({ slug });
    if (result.recorded) updateKnownReadCount(slug, result.readCount);
    return result;
  } catch {
    return null;
  }
}
