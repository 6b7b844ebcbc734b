import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { ArticleDetail } from '@wendle/common/contract';
import { useEffect, useRef } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { articleDetailQuery } from './article-detail-query';

/**
 * The article on screen. Another language takes the place of the shown one once it is here, so that nobody loses
 * their place in the text: who signs in may learn in another one, and until the profile is there nobody knows.
 */
export function useArticleDetail(slug: string): UseQueryResult<ArticleDetail> {
  const { language, ready } = useLearningLanguageState();
  const userId = useAuthState().user?.id ?? null;
  const shownTo = useRef(userId);
  const query = useQuery({
    ...articleDetailQuery(slug, language),
    enabled: slug !== '' && ready,
    placeholderData: (earlier, earlierQuery) =>
      earlierQuery?.queryKey[1] === slug && (shownTo.current ?? userId) === userId ? earlier : undefined,
  });

  // One learner's text comes with marks, which no other one sees.
  const isOwn = query.isSuccess && !query.isPlaceholderData;
  useEffect(() => {
    if (isOwn) shownTo.current = userId;
  }, [isOwn, userId]);
  return query;
}
