import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { firstParameter } from '@/lib/first-parameter';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { ArticleErrorState } from './article-error-state';
import { ArticleReaderContent } from './article-reader-content';
import { knownArticleCover } from './header/known-covers';
import { ReaderAreaProvider } from './reader-area';
import { ReaderSkeleton } from './reader-skeleton';
import { useReaderPreferencesLoaded } from './settings/reader-preferences';
import { useReaderWindow } from './use-reader-window';
import { useArticleDetail } from './visit/use-article-detail';

/** One article, from its opening to its end. The reader itself starts only when there is a text to read. */
export function ArticleReaderScreen() {
  const slug = useArticleSlug();
  const { area } = useReaderWindow();
  const language = useLearningLanguage();
  const { data, isPending, isError, refetch } = useArticleDetail(slug);
  const settled = useReaderPreferencesLoaded();

  // A second try goes on behind the error, which stays until it has succeeded.
  const article = `${language}:${slug}`;
  const [failedArticle, setFailedArticle] = useState<string | null>(null);
  if (isError && !data && failedArticle !== article) setFailedArticle(article);
  if (data && failedArticle !== null) setFailedArticle(null);

  if (slug === '' || failedArticle === article) return <ArticleErrorState onRetry={refetch} />;
  return (
    <ReaderAreaProvider area={area}>
      {isPending || !settled ? (
        <ReaderSkeleton coverUri={area.wide ? null : knownArticleCover(slug)} />
      ) : (
        <ArticleReaderContent slug={slug} />
      )}
    </ReaderAreaProvider>
  );
}

/** Normally a version's slug. Lists that know none open an article by its id. */
function useArticleSlug(): string {
  const { id } = useLocalSearchParams<{ id?: string | string[] }>();
  return firstParameter(id) ?? '';
}
