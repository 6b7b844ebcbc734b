import type { WordImage } from '@wendle/common/contract';
import { View } from 'react-native';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useWordPictureText } from './word-picture-text';

interface WordThumbProps {
  word: string;
  image: WordImage;
  /** The side of the square, in points. */
  size: number;
  /** Names what the picture shows, when that is another word. */
  caption?: boolean;
  className?: string;
}

/** The side up to which the small file is sharp enough. */
const THUMB_SIZE = 64;
const CAPTION_WIDTH = 96;

export function WordThumb({ word, image, size, caption = false, className }: WordThumbProps) {
  const text = useWordPictureText(word, image);
  const square = (
    <View
      className={cn(
        'overflow-hidden rounded-control border border-line dark:border-line-dark',
        !caption && className,
      )}
      style={{ width: size, height: size }}
    >
      <RemoteImage
        source={{ uri: size <= THUMB_SIZE ? image.thumbUrl : image.url }}
        recyclingKey={image.id}
        contentFit="cover"
        accessibilityLabel={text.accessibilityLabel}
        className="size-full"
      />
    </View>
  );
  if (!caption) return square;
  return (
    <View className={cn('items-center gap-1', className)}>
      {square}
      {text.caption && (
        <Text
          numberOfLines={2}
          className="text-center text-[11px] text-muted leading-[15px] dark:text-muted-dark"
          style={{ maxWidth: Math.max(size, CAPTION_WIDTH) }}
        >
          {text.caption}
        </Text>
      )}
    </View>
  );
}
