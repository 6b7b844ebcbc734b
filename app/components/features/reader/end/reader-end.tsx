import type { ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { View } from 'react-native';
import { spacing } from '@/components/shared/theme/theme';
import { cardMargin, READER_GUTTER, useReaderArea } from '../reader-area';
import { useIdleArticlePrefetch } from '../visit/article-prefetch';
import type { NextArticleHandle } from '../visit/use-next-article';
import { READER_SECONDARY_DELAY_MS } from '../visit/use-reader-detail';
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
  const area = useReaderArea();
  useIdleArticlePrefetch(next.next && { slug: next.next.slug }, READER_SECONDARY_DELAY_MS);
  const cardEdge = cardMargin(area);
  const column = { width: '100%', maxWidth: area.column, alignSelf: 'center' } as const;
  return (
    <>
      <View
        style={area.wide ? { marginHorizontal: cardEdge } : [column, { paddingHorizontal: READER_GUTTER }]}
      >
        <ReaderEndCard {...endCard} />
      </View>
      <View style={area.wide ? { marginHorizontal: cardEdge - spacing.page } : column}>
        <RelatedArticles
          articleId={detail.article.id}
          jlptLevel={detail.version.jlptLevel}
          enabled={secondaryReady}
        />
      </View>
    </>
  );
}
