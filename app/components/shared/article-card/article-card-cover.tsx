/*
 * Draws the 16:9 cover at the top of an article card, as a picture or, without one, as a
 * placeholder made from the title. What lies over it depends on the card's size: a compact card
 * carries its level badges here, while a full card shows a video tag and leaves the levels to its
 * text.
 */
import { View } from 'react-native';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { AppIcon } from '../icon/app-icon';
import { CoverImage } from '../picture/remote-image';
import { Text } from '../text/text';
import { CoverPlaceholder } from './cover-placeholder';
import { CoverLevelBadge } from './level-badge';

/**
 * Widths passed to the image for the two card sizes: a compact card is small, so half the width is
 * enough.
 */
const COMPACT_COVER_WIDTH = 480;
const COVER_WIDTH = 960;

export function ArticleCardCover({ article, compact }: { article: ArticleSummary; compact: boolean }) {
  // An empty coverImageUrl counts as no picture, just like null.
  const { id, title, coverImageUrl, versions, hasVideo } = article;
  return (
    <View className="aspect-video w-full overflow-hidden rounded-[14px] bg-surface dark:bg-surface-dark">
      {coverImageUrl ? (
        <CoverImage
          uri={coverImageUrl}
          width={compact ? COMPACT_COVER_WIDTH : COVER_WIDTH}
          recyclingKey={id}
          accessibilityIgnoresInvertColors
          className="size-full"
        />
      ) : (
        <CoverPlaceholder title={title} />
      )}
      {compact && versions.length > 0 && (
        <View className="absolute inset-x-1.5 bottom-1.5 flex-row flex-wrap justify-end gap-1">
          {versions.map((version) => (
            <CoverLevelBadge key={version.id} version={version} />
          ))}
        </View>
      )}
      {!compact && hasVideo && <VideoTag />}
    </View>
  );
}

/**
 * Shown on full cards alone, so a compact card gives no sign of a video.
 */
function VideoTag() {
  const { card } = useT().articles;
  return (
    <View className="absolute right-2.5 bottom-2.5 h-6 flex-row items-center gap-1 rounded-pill bg-cover-shade/70 px-2.5">
      <AppIcon name="play-solid" size={11} color="onMedia" />
      <Text maxFontSizeMultiplier={1.25} className="font-semibold text-[11px] text-on-media">
        {card.video}
      </Text>
    </View>
  );
}
