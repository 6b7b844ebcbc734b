/*
 * Shows a video of a post as a picture with a play mark, and replaces it with the player when
 * pressed. InlineVideo isn't mounted before that, so a post with many videos doesn't create a
 * player for each. Nothing here leads back from the player to the poster.
 */
import type { BlogEmbed } from '@wendle/common';
import { useState } from 'react';
import { View } from 'react-native';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { Pressable } from '@/components/shared/press/pressable';
import { InlineVideo } from '@/components/shared/video/inline-video';
import { useT } from '@/i18n';
import { formatClock } from '@/lib/format-clock';
import { EmbedCaption } from './embed-caption';
import { EMBED_PICTURE_WIDTH } from './embed-picture-width';
import { MediaBadge } from './media-badge';
import { PlayMark } from './play-mark';

/** A poster that turns into the player. */
export function BlogVideo({
  attrs: { src, poster, durationMs, title, caption },
}: {
  /**
   * Poster and duration may be missing: an empty poster leaves the shaded frame, and a duration of
   * null or 0 shows no badge. Milliseconds become seconds for the clock, so 95000 is passed on as
   * 95.
   */
  attrs: Extract<BlogEmbed, { type: 'video' }>['attrs'];
}) {
  const { embed } = useT().blog;
  const [started, setStarted] = useState(false);
  if (!src) return null;
  return (
    <View className="mt-6">
      <View className="aspect-video w-full overflow-hidden rounded-[16px] bg-cover-shade">
        {started ? (
          <InlineVideo src={src} authorized={false} />
        ) : (
          <Pressable
            role="button"
            aria-label={embed.playVideo(title)}
            onPress={() => setStarted(true)}
            className="size-full"
          >
            {poster ? <CoverImage uri={poster} width={EMBED_PICTURE_WIDTH} className="size-full" /> : null}
            <PlayMark />
            {durationMs ? <MediaBadge text={formatClock(durationMs / 1000)} /> : null}
          </Pressable>
        )}
      </View>
      <EmbedCaption caption={caption} />
    </View>
  );
}
