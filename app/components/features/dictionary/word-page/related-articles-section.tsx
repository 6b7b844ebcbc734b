/*
 * Lists articles that contain a word, with a skeleton during the first load and a retry row after
 * a failure. The matches are cleaned of duplicates and of articles without a slug before they are
 * drawn. Rows that are already there stay in view during a refetch and beside an error.
 */
import type { VocabularyArticleMatch } from '@wendle/common/contract';
import { router } from 'expo-router';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ListRow } from '@/components/shared/list/list-row';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { LevelNote } from './character-parts-section';
import { DetailSection } from './detail-section';
import { SHOWN_ARTICLES, uniqueRelatedArticles } from './related-articles';

/** Sharp on dense screens. */
const COVER_WIDTH = 228;

interface RelatedArticlesSectionProps {
  articles: readonly VocabularyArticleMatch[];
  /**
   * Brings up the skeleton only while there are no rows, and hides the failure row, so a retry
   * doesn't show both at once.
   */
  loading: boolean;
  /**
   * May be true while articles are there; the failure row then stands below them.
   */
  error: boolean;
  onRetry: () => void;
}

/** Articles in which the word stands. */
export function RelatedArticlesSection({ articles, loading, error, onRetry }: RelatedArticlesSectionProps) {
  const { relatedArticles } = useT().vocabulary.detail;
  // The cut comes after the cleaning, so a duplicate doesn't take the place of another article: 8
  // matches of which 2 are duplicates still fill 6 rows.
  const shown = uniqueRelatedArticles(articles).slice(0, SHOWN_ARTICLES);
  // Loading and failure keep the section open without rows, as the skeleton and the retry button
  // need a place. An empty answer hides it.
  if (shown.length === 0 && !loading && !error) return null;
  return (
    <DetailSection title={relatedArticles} icon="newspaper-outline" tone="success" flush>
      {shown.map((article) => (
        <ArticleRow key={article.id} article={article} />
      ))}
      {shown.length === 0 && loading && <ArticlesSkeleton />}
      {error && !loading && <ArticlesFailed onRetry={onRetry} />}
    </DetailSection>
  );
}

function ArticleRow({ article }: { article: VocabularyArticleMatch }) {
  // The id keys the row and its cover, while the route gets the slug, although the route's
  // parameter is called id. The second title is left out when it equals the Japanese one, so the
  // same text doesn't stand twice.
  const { id, slug, titleJa, titlePrimary, coverImageUrl, jlptLevel } = article;
  return (
    <ListRow
      icon="newspaper-outline"
      tone="success"
      leading={coverImageUrl ? <RelatedArticleCover id={id} uri={coverImageUrl} /> : undefined}
      title={titleJa}
      titleLang="ja"
      detail={titlePrimary === titleJa ? undefined : titlePrimary}
      trailing={
        <View className="flex-row items-center gap-2">
          <LevelNote>{jlptLabel(jlptLevel)}</LevelNote>
          <AppIcon name="chevron-forward" size={17} color="subtle" />
        </View>
      }
      onPress={() => router.push({ pathname: '/article/[id]', params: { id: slug } })}
    />
  );
}

/**
 * Drawn 76 wide, while the width passed on is 228, three times as much.
 */
const RelatedArticleCover = ({ id, uri }: { id: string; uri: string }) => (
  <CoverImage
    uri={uri}
    width={COVER_WIDTH}
    blurPreview={false}
    recyclingKey={id}
    className="h-[57px] w-[76px] rounded-[8px]"
  />
);

const ArticlesSkeleton = () => (
  <SkeletonGroup label={useT().vocabularyExtras.articlesLoading} className="gap-2.5 p-4">
    <Skeleton width="80%" height={16} />
    <Skeleton width="60%" height={13} />
  </SkeletonGroup>
);

/**
 * The text has the alert role, so that assistive technology can announce the failure.
 */
function ArticlesFailed({ onRetry }: { onRetry: () => void }) {
  const { articlesFailed, retry } = useT().vocabularyExtras;
  return (
    <View className="flex-row items-center gap-3 p-4">
      <Text role="alert" className="min-w-0 flex-1 text-[13px] text-muted dark:text-muted-dark">
        {articlesFailed}
      </Text>
      <ChunkyButton size="sm" variant="outline" label={retry} onPress={onRetry} />
    </View>
  );
}
