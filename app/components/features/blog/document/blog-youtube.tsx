/*
 * Shows a YouTube video as its thumbnail under a play mark, and opens the watch page when pressed.
 * As nothing plays in place, it has the role of a link and not of a button, and carries a badge
 * that names where it leads.
 */
import type { BlogEmbed } from '@wendle/common';
import { View } from 'react-native';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { Pressable } from '@/components/shared/press/pressable';
import { useT } from '@/i18n';
import { openLink } from '@/platform/links';
import { EmbedCaption } from './embed-caption';
import { MediaBadge } from './media-badge';
import { PlayMark } from './play-mark';

const YOUTUBE_ORIGIN = 'https://www.youtube.com';
const YOUTUBE_THUMBNAIL_ORIGIN = 'https://i.ytimg.com';

/** A preview of a video that plays outside the app. */
export function BlogYouTube({
  attrs: { id, title, caption },
}: {
  attrs: Extract<BlogEmbed, { type: 'youtube' }>['attrs'];
}) {
  const { embed } = useT().blog;
  // The thumbnail and the page are both found by the id, so without it the caption is left out
  // too.
  if (!id) return null;
  return (
    <View className="mt-6">
      <Pressable
        role="link"
        aria-label={embed.watchOnYoutube(title)}
        onPress={() => openLink(youtubeWatchUrl(id)).catch(() => {})}
        className="aspect-video w-full overflow-hidden rounded-[16px] bg-cover-shade active:opacity-85"
      >
        <RemoteImage source={{ uri: thumbnailUrl(id) }} contentFit="cover" className="size-full" />
        <PlayMark />
        <MediaBadge icon="open-external" text={embed.youtube} />
      </Pressable>
      <EmbedCaption caption={caption} />
    </View>
  );
}

/**
 * Encoding keeps the whole id inside the v parameter: "a&b" becomes "a%26b" and doesn't begin
 * another parameter.
 */
export const youtubeWatchUrl = (id: string): string => `${YOUTUBE_ORIGIN}/watch?v=${encodeURIComponent(id)}`;

/**
 * Here the id is a path segment, and encoding keeps a slash in it from adding another.
 */
const thumbnailUrl = (id: string): string =>
  `${YOUTUBE_THUMBNAIL_ORIGIN}/vi/${encodeURIComponent(id)}/hqdefault.jpg`;
