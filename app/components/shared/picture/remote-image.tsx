import { type ComponentProps, memo, useMemo } from 'react';
import { withUniwind } from 'uniwind';
import { Image } from '@/platform/image';
import { cn } from '../theme/cn';
import { getImagePlaceholderUrl, getResizedImageUrl } from './image-urls';
import { usePictureRetry } from './use-picture-retry';

const StyledImage = withUniwind(Image);

export const COVER_FADE_MS = 200;

type RemoteImageProps = ComponentProps<typeof StyledImage>;

/**
 * A picture from the network, kept in memory and on the device. A drag over it moves what it lies in. Without a
 * label it is decoration: a browser would read its address out.
 */
export function RemoteImage({ onError, ...props }: RemoteImageProps) {
  const { attempt, noteFailure } = usePictureRetry();
  return (
    <StyledImage
      key={attempt}
      cachePolicy="memory-disk"
      transition={120}
      draggable={false}
      accessibilityLabel=""
      {...props}
      onError={(event) => {
        noteFailure();
        onError?.(event);
      }}
    />
  );
}

interface CoverImageProps extends Omit<RemoteImageProps, 'source' | 'placeholder'> {
  uri: string;
  /** The width at which the cover is drawn; without it the full-size picture loads. */
  width?: number;
  /** Shows a tiny blurred version while the picture loads. */
  blurPreview?: boolean;
  /** Takes the place of the blurred version: a variant that is likely cached already. */
  previewUri?: string;
}

export const CoverImage = memo(function CoverImage({
  uri,
  width,
  blurPreview = true,
  previewUri,
  className,
  ...rest
}: CoverImageProps) {
  const source = useMemo(() => ({ uri: getResizedImageUrl(uri, width) }), [uri, width]);
  const placeholder = useMemo(() => {
    const placeholderUri = previewUri ?? (blurPreview ? getImagePlaceholderUrl(uri) : undefined);
    return placeholderUri ? { uri: placeholderUri } : undefined;
  }, [uri, previewUri, blurPreview]);
  return (
    <RemoteImage
      className={cn('bg-surface dark:bg-surface-dark', className)}
      contentFit="cover"
      placeholder={placeholder}
      placeholderContentFit="cover"
      source={source}
      transition={COVER_FADE_MS}
      {...rest}
    />
  );
});
