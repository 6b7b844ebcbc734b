import type { VocabularyArticleMatch } from '@wendle/common/contract';
import { router } from 'expo-router';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ListRow } from '@/components/shared/list/list-row';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { useT } from '@/i18n';
import { levelLabel } from '@/lib/articles/level-label';
import { LevelNote } from './character-parts-section';
import { DetailSection } from './detail-section';

const SHOWN_ARTICLES = 6;
/** Sharp on dense screens. */
const COVER_WIDTH = 228;

/** Articles in which the word stands. */
export function RelatedArticlesSection({ articles }: { articles: readonly VocabularyArticleMatch[] }) {
  const { relatedArticles } = useT().vocabulary.detail;
  const shown = articles.filter(({ slug }) => slug !== '').slice(0, SHOWN_ARTICLES);
  if (shown.length === 0) return null;
  return (
    <DetailSection title={relatedArticles} icon="newspaper-outline" tone="success" flush>
      {shown.map(({ id, slug, titleJa, titlePrimary, coverImageUrl, jlptLevel }) => (
        <ListRow
          key={id}
          icon="newspaper-outline"
          tone="success"
          leading={
            coverImageUrl ? (
              <CoverImage
                uri={coverImageUrl}
                width={COVER_WIDTH}
                blurPreview={false}
                recyclingKey={id}
                className="h-[57px] w-[76px] rounded-[8px]"
              />
            ) : undefined
          }
          title={titleJa}
          titleLang="ja"
          detail={titlePrimary === titleJa ? undefined : titlePrimary}
          trailing={
            <View className="flex-row items-center gap-2">
              <LevelNote>{levelLabel(jlptLevel)}</LevelNote>
              <AppIcon name="chevron-forward" size={17} color="subtle" />
            </View>
          }
          onPress={() => router.push({ pathname: '/article/[id]', params: { id: slug } })}
        />
      ))}
    </DetailSection>
  );
}
