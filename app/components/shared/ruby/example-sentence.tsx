import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { useFontScale } from '@/platform/font-scale';
import { AudioButton } from '../sound/audio-button';
import type { AudioStatus } from '../sound/audio-status-icon';
import { Text } from '../text/text';
import { rubyRowHeight } from './ruby-paragraphs';
import { RubySentence, type RubySentenceProps } from './ruby-sentence';

/** Kept free at the end of the first row for a small button. */
export const EXAMPLE_AUDIO_INSET = 40;

const AUDIO_BUTTON_SIZE = 32;

interface ExampleSentenceProps
  extends Pick<RubySentenceProps, 'text' | 'tokens' | 'terms' | 'showReading' | 'onPressAt'> {
  /** One word to highlight, in the place of `terms`. */
  term?: string;
  translation?: string;
  audioLabel: string;
  audioStatus: AudioStatus;
  onPlay: () => void;
}

/** An example with the word in question highlighted, a button that says it, and its translation. */
export const ExampleSentence = memo(function ExampleSentence({
  text,
  tokens,
  term,
  terms,
  showReading = true,
  onPressAt,
  translation,
  audioLabel,
  audioStatus,
  onPlay,
}: ExampleSentenceProps) {
  const fontScale = useFontScale() || 1;
  const highlighted = useMemo(() => terms ?? (term ? [term] : undefined), [terms, term]);
  const firstRowHeight = rubyRowHeight(fontScale, showReading && Boolean(tokens?.length));
  return (
    <View>
      <View style={{ minHeight: AUDIO_BUTTON_SIZE }}>
        <RubySentence
          text={text}
          tokens={tokens}
          terms={highlighted}
          showReading={showReading}
          firstRowInset={EXAMPLE_AUDIO_INSET}
          onPressAt={onPressAt}
        />
        <View className="absolute right-0" style={{ top: (firstRowHeight - AUDIO_BUTTON_SIZE) / 2 }}>
          <AudioButton size="sm" label={audioLabel} status={audioStatus} onPress={onPlay} />
        </View>
      </View>
      {translation ? (
        <Text className="mt-1 text-[14px] text-muted leading-[20px] dark:text-muted-dark">{translation}</Text>
      ) : null}
    </View>
  );
});
