/*
 * Lists a handful of blog posts for a word in the blog's locale and opens the pressed one by its
 * slug. Loading, failure without data and an empty answer look alike: the section isn't rendered,
 * so it shows neither skeleton nor error.
 */
import { useQuery } from '@tanstack/react-query';
import { router } from 'expo-router';
import { ListRow } from '@/components/shared/list/list-row';
import { useT } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useBlogLocale } from '../../blog/use-blog-locale';
import { DetailSection } from './detail-section';

const SHOWN_POSTS = 5;
/**
 * Ten minutes in which posts still in the cache aren't fetched again on mount.
 */
const STALE_MS = 600_000;

/** Blog posts that teach the word. */
export function VocabularyRelatedBlogsSection({ text }: { text: string }) {
  const { relatedBlogs } = useT().vocabularyExtras;
  const locale = useBlogLocale();
  const { data: posts = [] } = useQuery({
    queryKey: ['vocabulary-related-blogs', text, locale],
    // The signal lets the query library cancel a request whose result is no longer needed.
    queryFn: ({ signal }) => mobileRpc.app.blog.related({ vocabulary: text, locale }, { signal }),
    staleTime: STALE_MS,
  });
  if (posts.length === 0) return null;
  return (
    <DetailSection title={relatedBlogs} icon="book-outline" tone="accent" flush>
      {posts.slice(0, SHOWN_POSTS).map(({ slug, title }) => (
        <ListRow
          key={slug}
          icon="book-outline"
          tone="accent"
          title={title}
          onPress={() => router.push({ pathname: '/blog/[slug]', params: { slug } })}
        />
      ))}
    </DetailSection>
  );
}
