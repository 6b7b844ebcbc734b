import { useQuery } from '@tanstack/react-query';
import type { ArticleDetail } from '@wendle/common/contract';
import { useEffect, useRef } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { type KeptQuery, useKeepShowing } from '@/lib/keep-showing';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { articleDetailQuery } from './article-detail-query';

interface Shown {
  slug: string;
  /** One learner's text comes with marks, which no other one sees. */
  userId: string | null;
  detail: ArticleDetail;
}

/**
 * The article on screen. Another language takes the place of the shown one once it is here, so that nobody loses
 * their place in the text: who signs in may learn in another one, and until the profile is there nobody knows.
 */
export function useArticleDetail(slug: string): KeptQuery<ArticleDetail> {
  const { language, ready } = useLearningLanguageState();
  const userId = useAuthState().user?.id ?? null;
  const shown = useRef<Shown>(null);
  const readShown = () => {
    const { current } = shown;
    return current?.slug === slug && (current.userId ?? userId) === userId ? current.detail : undefined;
  };
  const query = useQuery({
    ...articleDetailQuery(slug, language),
    enabled: slug !== '' && ready,
    placeholderData: readShown,
  });

  const own = query.isPlaceholderData ? undefined : query.data;
  useEffect(() => {
    if (own) shown.current = { slug, userId, detail: own };
  }, [own, slug, userId]);
  return useKeepShowing(query, readShown);
}
