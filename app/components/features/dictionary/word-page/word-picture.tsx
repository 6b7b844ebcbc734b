import { View } from 'react-native';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useWordPictureText } from '../word-picture-text';
import { type PictureReading, usePictureSelection } from './picture-readings';

interface WordPictureProps {
  word: string;
  reading: PictureReading;
}

/** The picture beside the word. */
export const HeroPicture = (props: WordPictureProps) => (
  <WordPicture
    {...props}
    className="size-[88px] overflow-hidden rounded-control border border-line dark:border-line-dark"
  />
);

function WordPicture({ word, reading: { image }, className }: WordPictureProps & { className: string }) {
  const { accessibilityLabel } = useWordPictureText(word, image);
  return (
    <View className={className}>
      <RemoteImage
        source={{ uri: image.url }}
        recyclingKey={image.id}
        contentFit="cover"
        accessibilityLabel={accessibilityLabel}
        className="size-full"
      />
    </View>
  );
}

interface PictureCaptionProps {
  word: string;
  /** Every reading that has a picture. */
  readings: readonly PictureReading[];
  current: PictureReading;
  onSelect: (reading: string) => void;
  className?: string;
}

/** What the picture shows, and the choice between the pictures of several readings. */
export function PictureCaption({ word, readings, current, onSelect, className }: PictureCaptionProps) {
  const { picture } = useT().vocabulary.detail;
  const { caption, note } = useWordPictureText(word, current.image);
  const hasChoice = readings.length > 1;
  if (!caption && !hasChoice) return null;
  return (
    <View className={cn('gap-1.5', className)}>
      {hasChoice && (
        <View role="group" aria-label={picture.readings} className="flex-row flex-wrap gap-2">
          {readings.map(({ reading }) => (
            <ReadingChip
              key={reading}
              reading={reading}
              selected={reading === current.reading}
              onPress={() => onSelect(reading)}
            />
          ))}
        </View>
      )}
      {caption && <Text className="text-[13px] text-muted dark:text-muted-dark">{caption}</Text>}
      {note ? <Text className="text-[13px] text-muted dark:text-muted-dark">{note}</Text> : null}
    </View>
  );
}

interface ReadingChipProps {
  reading: string;
  selected: boolean;
  onPress: () => void;
}

const ReadingChip = ({ reading, selected, onPress }: ReadingChipProps) => (
  <Pressable
    role="button"
    aria-selected={selected}
    onPress={onPress}
    className={cn(
      'min-h-8 justify-center rounded-pill border px-3 active:opacity-70',
      selected
        ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
        : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
    )}
  >
    <Text
      lang="ja"
      className={cn(
        'font-semibold text-[13px]',
        selected ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
      )}
    >
      {reading}
    </Text>
  </Pressable>
);

interface WidePictureCardProps {
  word: string;
  readings: readonly PictureReading[];
  activeReading: string;
  className?: string;
}

/** The picture in the rail of a wide page. */
export function WidePictureCard({ word, readings, activeReading, className }: WidePictureCardProps) {
  const { current, select } = usePictureSelection(readings, activeReading);
  if (!current) return null;
  return (
    <View
      className={cn(
        'mt-7 overflow-hidden rounded-card border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
        className,
      )}
    >
      <WordPicture word={word} reading={current} className="aspect-square w-full" />
      <PictureCaption word={word} readings={readings} current={current} onSelect={select} className="p-4" />
    </View>
  );
}
