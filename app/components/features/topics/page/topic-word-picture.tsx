/*
 * Shows a word's picture as a square, or a placeholder where it has none. It is a button only with
 * both a picture and a handler. Otherwise it is hidden from screen readers and lets touches
 * through, so that something pressable behind it can take them.
 */
import type { TopicWord } from '@wendle/common/contract';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { useT } from '@/i18n';
import { WordThumb } from '../../dictionary/word-thumb';
import { TopicWordPlaceholder } from '../list/topic-word-placeholder';

interface TopicWordPictureProps {
  word: TopicWord;
  /** The side of the square, in points. */
  size: number;
  /** Shows the picture large. */
  onPress?: (word: TopicWord) => void;
}

export function TopicWordPicture({ word, size, onPress }: TopicWordPictureProps) {
  const { viewPicture } = useT().vocabularyTopics.detail;
  const { text, image } = word;
  // Beyond this check the image is known to exist, which the button's thumbnail relies on.
  if (!image || !onPress)
    return (
      <View aria-hidden className="pointer-events-none">
        {image ? (
          <WordThumb word={text} image={image} size={size} />
        ) : (
          <TopicWordPlaceholder word={text} size={size} />
        )}
      </View>
    );
  return (
    <Pressable
      role="button"
      aria-label={viewPicture(text)}
      onPress={() => onPress(word)}
      className="rounded-control active:opacity-70"
    >
      <WordThumb word={text} image={image} size={size} />
    </Pressable>
  );
}
