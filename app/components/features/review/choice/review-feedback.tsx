import type { ReviewOutcome, WordImage } from '@wendle/common/contract';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { type Tone, toneClasses } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { WordThumb } from '../../dictionary/word-thumb';
import type { ResolvedQuestion } from '../session/round-state';

interface ReviewFeedbackProps {
  resolution: ResolvedQuestion;
  wordText: string;
  picture: WordImage | undefined;
}

const appears = FadeIn.duration(220);

/** Names the outcome of a question and the right meaning. */
export function ReviewFeedback({ resolution, wordText, picture }: ReviewFeedbackProps) {
  const { feedback, word } = useT().review;
  const { outcome, correctDefinition } = resolution;
  const { icon, tone } = looks[outcome];
  return (
    <Animated.View entering={appears} className={cn('mt-4 gap-2 rounded-card p-4', toneClasses[tone].soft)}>
      <View role="status" aria-live="polite" className="flex-row items-center gap-2">
        <AppIcon name={icon} size={20} color={tone} />
        <Text className={cn('min-w-0 flex-1 font-bold text-[16px]', toneClasses[tone].text)}>
          {feedback[outcome]}
        </Text>
      </View>
      <View className="flex-row items-start gap-3">
        <View className="min-w-0 flex-1">
          {correctDefinition ? (
            <Text className="text-[15px] text-ink leading-[23px] dark:text-ink-dark">
              <Text lang="ja" className="font-semibold">
                {word.meaning(wordText)}
              </Text>
              {correctDefinition}
            </Text>
          ) : null}
        </View>
        {picture && <WordThumb word={wordText} image={picture} size={72} caption />}
      </View>
    </Animated.View>
  );
}

const looks: Record<ReviewOutcome, { icon: AppIconName; tone: Tone }> = {
  correct: { icon: 'star-solid', tone: 'success' },
  correct_after_retry: { icon: 'checkmark', tone: 'success' },
  revealed_after_two_mistakes: { icon: 'target', tone: 'warning' },
  forgot: { icon: 'lightbulb-outline', tone: 'warning' },
  mastered: { icon: 'medal', tone: 'accent' },
};
