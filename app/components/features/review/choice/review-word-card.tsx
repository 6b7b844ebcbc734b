import type { ReviewQuestion } from '@wendle/common/contract';
import type { Ref } from 'react';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useFontScale } from '@/platform/font-scale';
import { wordClip } from '../audio/review-clips';
import { ReviewSettingsButton } from '../settings/review-settings-button';
import { ReviewExamples } from './review-examples';
import { wordSize } from './word-size';

interface ReviewWordCardProps {
  question: ReviewQuestion;
  speech: Pick<Speech, 'toggle' | 'statusOf'>;
  examplesOpen: boolean;
  examplesRef?: Ref<View>;
  onToggleExamples: () => void;
  onOpenSettings: () => void;
  /** Without a frame, where one stands around the whole question. */
  bare?: boolean;
}

/** The word that is asked for, and the ways to learn more of it. */
export function ReviewWordCard({
  question,
  speech,
  examplesOpen,
  examplesRef,
  onToggleExamples,
  onOpenSettings,
  bare = false,
}: ReviewWordCardProps) {
  const { word } = useT().review;
  const { wordText, reading } = question;
  const clip = wordClip(question);
  const line = useContainerWidth();
  const fontScale = useFontScale() || 1;
  return (
    <View
      className={cn(
        'items-center',
        !bare &&
          'rounded-card border border-line bg-elevated px-4 pt-6 pb-5 dark:border-line-dark dark:bg-elevated-dark',
      )}
    >
      <View className={cn('absolute z-10', bare ? 'top-0 right-0' : 'top-3 right-3')}>
        <ReviewSettingsButton onOpen={onOpenSettings} />
      </View>
      <Text
        className={cn(
          'px-12 text-center text-brand-dark dark:text-brand-light',
          bare ? 'font-semibold text-[12px] uppercase tracking-[1.4px]' : 'font-semibold text-[14px]',
        )}
      >
        {word.question}
      </Text>
      <View onLayout={line.onLayout} className="mt-3 items-center self-stretch">
        <JapaneseWordText
          text={wordText}
          reading={reading}
          className="font-bold text-ink dark:text-ink-dark"
          style={wordSize(wordText, bare, { width: line.width, fontScale })}
          readingClassName={
            bare
              ? 'text-[17px] text-muted leading-[22px] dark:text-muted-dark'
              : 'text-[15px] text-brand-dark leading-[20px] dark:text-brand-light'
          }
        />
      </View>
      <View className="mt-4 flex-row items-center gap-3">
        <AudioButton
          label={word.play(wordText)}
          status={speech.statusOf(clip.id)}
          onPress={() => speech.toggle(clip.id, clip.request, clip.audioUrl)}
        />
        <Chip
          icon="book-outline"
          label={examplesOpen ? word.hideExamples : word.examples}
          accessibilityLabel={examplesOpen ? word.hideExamples : word.showExamples}
          selected={examplesOpen}
          onPress={onToggleExamples}
        />
      </View>
      {examplesOpen && <ReviewExamples ref={examplesRef} text={wordText} speech={speech} />}
    </View>
  );
}
