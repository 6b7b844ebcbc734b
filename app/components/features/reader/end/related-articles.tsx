import { useQuery } from '@tanstack/react-query';
import { isJlptLevel, type JlptLevel } from '@wendle/common';
import { router } from 'expo-router';
import { ScrollView, View } from 'react-native';
import { ArticleCard } from '@/components/shared/article-card/article-card';
import { ArticleCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { type ArticleSummary, mapRemoteArticle } from '@/lib/articles/article-summary';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useArticlePrefetch } from '../visit/article-prefetch';

interface RelatedArticlesProps {
  articleId: string;
  jlptLevel: JlptLevel;
  /** The reader has nothing better to do. */
  enabled: boolean;
}

const ASKED = 6;
const SHOWN = 4;
const STALE_MS = 600_000;

export function RelatedArticles({ articleId, jlptLevel, enabled }: RelatedArticlesProps) {
  const title = useT().readerEnd.related;
  const { data, isError } = useRelatedArticles(jlptLevel, enabled);
  const prefetch = useArticlePrefetch();
  const articles = data?.filter(({ id }) => id !== articleId).slice(0, SHOWN);
  if (articles ? articles.length === 0 : isError) return null;

  const open = (article: ArticleSummary) => {
    const id = article.slug ?? article.id;
    prefetch({ slug: id, coverImageUrl: article.coverImageUrl });
    router.push({ pathname: '/article/[id]', params: { id } });
  };
  return (
    <View className="gap-3">
      <Text role="heading" className="px-5 text-[17px] font-bold text-ink dark:text-ink-dark">
        {title}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerClassName="gap-3 px-5 pb-2"
      >
        {articles ? (
          articles.map((article) => (
            <ArticleCard key={article.id} article={article} compact onPress={() => open(article)} />
          ))
        ) : (
          <>
            <ArticleCardSkeleton compact />
            <ArticleCardSkeleton compact />
          </>
        )}
      </ScrollView>
    </View>
  );
}

function useRelatedArticles(jlptLevel: JlptLevel, enabled: boolean) {
  const language = useLearningLanguage();
  return useQuery({
    queryKey: ['article-related', jlptLevel, language],
    queryFn: async ({ signal }) => {
      const level = isJlptLevel(jlptLevel) ? { jlptLevel } : {};
      const { items } = await mobileRpc.app.article.list(
        { page: 1, limit: ASKED, language, ...level },
        { signal },
      );
      return items.map((entry) => mapRemoteArticle(entry, jlptLevel, undefined, language));
    },
    staleTime: STALE_MS,
    enabled,
  });
}
