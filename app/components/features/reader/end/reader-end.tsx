import type { ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { View } from 'react-native';
import { useIdleArticlePrefetch } from '../article-prefetch';
import { useReaderArea } from '../reader-area';
import type { NextArticleHandle } from '../use-next-article';
import { READER_SECONDARY_DELAY_MS } from '../use-reader-detail';
import { ReaderEndCard } from './reader-end-card';
import { RelatedArticles } from './related-articles';

export interface ReaderEndProps {
  detail: ArticleDetail;
  progress: ArticleProgress | null;
  next: NextArticleHandle;
  /** What the first screenful doesn't need may load. */
  secondaryReady: boolean;
  onOpenQuiz: () => void;
  onOpenVocabulary: () => void;
}

/** Below the text: what to do with it now, and where to go on. */
export function ReaderEnd({ secondaryReady, ...endCard }: ReaderEndProps) {
  const { detail, next } = endCard;
  const { column } = useReaderArea();
  useIdleArticlePrefetch(next.next && { slug: next.next.slug }, READER_SECONDARY_DELAY_MS);
  return (
    <>
      <View className="w-full self-center px-5" style={{ maxWidth: column }}>
        <ReaderEndCard {...endCard} />
      </View>
      <RelatedArticles
        articleId={detail.article.id}
        jlptLevel={detail.version.jlptLevel}
        enabled={secondaryReady}
      />
    </>
  );
}
