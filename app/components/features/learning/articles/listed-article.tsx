/*
 * Draws the content of one article row: a cover or an icon in its place, the title with an
 * optional second title, then the level and a note. It returns a fragment without a container, so
 * the parent must supply the horizontal row and any press handling.
 */
import { View } from 'react-native';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface ListedArticleProps {
  /**
   * The id doubles as the cover's recycling key, so two articles in a list must not share one. A
   * null, missing or empty cover URL leads to the icon.
   */
  article: ArticleTexts & { id: string; coverImageUrl?: string | null };
  /** The article's own title may be in another language. */
  titleLang?: string;
  level: string | null;
  /** What the list tells of the article. */
  note: string | null;
  muted?: boolean;
}

interface ArticleTexts {
  titleJa: string;
  originalTitle: string;
  titlePrimary?: string;
}

/**
 * The width asked of CoverImage, not the size on screen, which the size-14 class sets.
 */
const COVER_WIDTH = 480;

/**
 * Uses || rather than ??, so an empty titleJa falls back too: '' with 'The Fox' gives 'The Fox'.
 */
export const shownTitle = ({ titleJa, originalTitle }: ArticleTexts): string => titleJa || originalTitle;

/** An article in one of the learner's lists: its cover, its titles, its level and a note. */
export function ListedArticle({ article, titleLang, level, note, muted = false }: ListedArticleProps) {
  const { id, coverImageUrl, titlePrimary } = article;
  // Kept in a variable because the second line is compared with it: a titlePrimary equal to the
  // title shown is left out instead of appearing twice.
  const title = shownTitle(article);
  return (
    <>
      {coverImageUrl ? (
        <CoverImage
          uri={coverImageUrl}
          width={COVER_WIDTH}
          blurPreview={false}
          recyclingKey={id}
          accessibilityIgnoresInvertColors
          className="size-14 rounded-[14px]"
        />
      ) : (
        <ToneIcon icon="book-outline" iconSize={24} className="size-14" />
      )}
      <View className="min-w-0 flex-1">
        <Text
          lang={titleLang}
          numberOfLines={2}
          className={cn(
            'font-semibold text-[15px] leading-[21px]',
            muted ? 'text-muted dark:text-muted-dark' : 'text-ink dark:text-ink-dark',
          )}
        >
          {title}
        </Text>
        {titlePrimary && titlePrimary !== title ? (
          <Text numberOfLines={1} className="mt-0.5 text-[13px] text-muted dark:text-muted-dark">
            {titlePrimary}
          </Text>
        ) : null}
        <View className="mt-1.5 flex-row flex-wrap items-center gap-x-2 gap-y-1">
          {level && <Badge label={level} tone="brand" size="sm" />}
          {note && <Text className="text-[12px] text-muted dark:text-muted-dark">{note}</Text>}
        </View>
      </View>
    </>
  );
}
