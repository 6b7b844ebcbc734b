/*
 * Draws a square with one character, scaled to the square's side.
 */
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface TopicWordPlaceholderProps {
  word: string;
  /** The side of the square, in points. */
  size: number;
  className?: string;
}

/** In the place of a word's picture: its first character. */
export function TopicWordPlaceholder({ word, size, className }: TopicWordPlaceholderProps) {
  // Destructuring a string reads whole code points, so a rare kanji stored as a surrogate pair
  // isn't cut in half as word[0] would. An empty word leaves the square blank.
  const [first] = word;
  return (
    <View
      aria-hidden
      className={cn(
        'items-center justify-center rounded-control bg-brand-soft dark:bg-brand-soft-dark',
        className,
      )}
      style={{ width: size, height: size }}
    >
      <Text
        lang="ja"
        allowFontScaling={false}
        className="font-semibold text-brand-dark dark:text-brand-light"
        style={{ fontSize: Math.round(size * 0.42), lineHeight: Math.round(size * 0.6) }}
      >
        {first}
      </Text>
    </View>
  );
}
