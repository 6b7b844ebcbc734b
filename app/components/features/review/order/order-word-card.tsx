import type { ReviewQuestion } from '@wendle/common/contract';
import { View } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { wordClip } from '../audio/review-clips';
import { ReviewSettingsButton } from '../settings/review-settings-button';

interface OrderWordCardProps {
  question: ReviewQuestion;
  speech: Pick<Speech, 'toggle' | 'statusOf'>;
  translationShown: boolean;
  onShowTranslation: () => void;
}

const arrives = FadeInRight.duration(260);

/** The word whose sentence is built, and what the sentence says. */
export function OrderWordCard({ question, speech, translationShown, onShowTranslation }: OrderWordCardProps) {
  const { order, word } = useT().review;
  const { wordText, reading, definition, example } = question;
  const clip = wordClip(question);
  return (
    <Animated.View entering={arrives} className="mt-3">
      <SurfaceCard className="gap-2 p-4">
        <View className="flex-row items-center gap-3">
          <Text className="min-w-0 flex-1 font-semibold text-[13px] text-brand-dark dark:text-brand-light">
            {order.prompt}
          </Text>
          <ReviewSettingsButton />
        </View>
        <View className="flex-row items-end gap-3">
          <JapaneseWordText
            text={wordText}
            reading={reading}
            className="font-bold text-[28px] text-ink leading-[38px] dark:text-ink-dark"
            readingClassName="text-[13px] text-brand-dark leading-[17px] dark:text-brand-light"
          />
          <AudioButton
            size="sm"
            label={word.play(wordText)}
            status={speech.statusOf(clip.id)}
            onPress={() => speech.toggle(clip.id, clip.request, clip.audioUrl)}
          />
        </View>
        {definition ? (
          <Text className="text-[14px] text-ink leading-[21px] dark:text-ink-dark">
            <Text lang="ja" className="font-bold">
              {word.meaning(wordText)}
            </Text>
            {definition}
          </Text>
        ) : null}
        {example?.translation &&
          (translationShown ? (
            <Text className="text-[14px] text-muted italic leading-[21px] dark:text-muted-dark">
              {example.translation}
            </Text>
          ) : (
            <Pressable
              role="button"
              onPress={onShowTranslation}
              hitSlop={6}
              className="min-h-8 flex-row items-center gap-1.5 self-start rounded-pill bg-surface px-3 active:opacity-70 dark:bg-surface-dark"
            >
              <AppIcon name="eye-outline" size={15} color="muted" />
              <Text className="font-semibold text-[12px] text-muted dark:text-muted-dark">
                {order.showTranslation}
              </Text>
            </Pressable>
          ))}
      </SurfaceCard>
    </Animated.View>
  );
}
