import type { ArticleDetail } from '@wendle/common/contract';
import { View } from 'react-native';
import { useIdleArticlePrefetch } from '../article-prefetch';
import type { ArticleReader } from '../use-article-reader';
import { READER_SECONDARY_DELAY_MS } from '../use-reader-detail';
import type { ReaderExtras } from '../use-reader-extras';
import { ReaderEndCard } from './reader-end-card';
import { RelatedArticles } from './related-articles';

interface ReaderEndProps {
  reader: ArticleReader;
  extras: ReaderExtras;
  detail: ArticleDetail;
}

/** Below the text: what to do with it now, and where to go on. */
export function ReaderEnd({ reader, extras, detail }: ReaderEndProps) {
  const { setSheet } = reader.interactions;
  const { next } = extras;
  useIdleArticlePrefetch(next.next && { slug: next.next.slug }, READER_SECONDARY_DELAY_MS);
  return (
    <>
      <View className="w-full self-center px-5" style={{ maxWidth: reader.area.column }}>
        <ReaderEndCard
          detail={detail}
          progress={reader.progress}
          next={next}
          onOpenQuiz={() => setSheet('quiz')}
          onOpenVocabulary={() => setSheet('vocabulary')}
        />
      </View>
      <RelatedArticles
        articleId={detail.article.id}
        jlptLevel={detail.version.jlptLevel}
        enabled={reader.article.secondaryReady}
      />
    </>
  );
}
