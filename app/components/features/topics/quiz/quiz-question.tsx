import type { TopicWord } from '@wendle/common/contract';
import { View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { Pressable } from '@/components/shared/press/pressable';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useWindowSize } from '@/platform/safe-area';
import { WordThumb } from '../../dictionary/word-thumb';
import type { TopicPictureQuestion } from './picture-quiz';
import type { QuizVoice } from './topic-picture-quiz-sheet';
import type { PictureQuiz } from './use-picture-quiz';

interface QuizQuestionProps {
  quiz: PictureQuiz;
  question: TopicPictureQuestion;
  voice: QuizVoice;
}

const LARGEST_PICTURE = 300;
/** Of the window's height: the options and the answer stay in sight below it. */
const PICTURE_SHARE = 0.27;
/** In a lower window the options stand beside the picture. */
export const LOW_WINDOW = 520;
const LOW_PICTURE = 114;

export function QuizQuestion({ quiz, question, voice }: QuizQuestionProps) {
  const texts = useT().topicStudy.quiz;
  const window = useWindowSize();
  const { index, questions, answer, withReadings, setWithReadings, pick } = quiz;
  const { word, options } = question;
  const low = window.height < LOW_WINDOW;
  const side = low
    ? LOW_PICTURE
    : Math.min(window.width - 80, LARGEST_PICTURE, Math.round(window.height * PICTURE_SHARE));
  const progress = texts.progress(index + 1, questions.length);
  return (
    <View className="gap-4">
      <View>
        <View className="mb-2.5 flex-row items-center justify-between">
          <Text className="font-semibold text-[13px] text-muted dark:text-muted-dark">
            {low ? `${progress} · ${texts.prompt}` : progress}
          </Text>
          <Pressable
            role="switch"
            aria-label={texts.reading}
            aria-checked={withReadings}
            hitSlop={8}
            onPress={() => setWithReadings(!withReadings)}
            className="flex-row items-center gap-2 active:opacity-70"
          >
            <Text className="text-[13px] text-muted dark:text-muted-dark">{texts.reading}</Text>
            <PillSwitch on={withReadings} />
          </Pressable>
        </View>
        <View className="h-1.5 overflow-hidden rounded-pill bg-line dark:bg-line-dark">
          <View
            className="h-full rounded-pill bg-brand dark:bg-brand-mode-dark"
            style={{ width: `${(index / questions.length) * 100}%` }}
          />
        </View>
      </View>
      {!low && (
        <Text role="heading" className="text-center font-bold text-[18px] text-ink dark:text-ink-dark">
          {texts.prompt}
        </Text>
      )}
      <View className={low ? 'flex-row gap-4' : 'gap-4'}>
        {/* What the picture is called is what is asked for. */}
        <View accessible role="img" aria-label={texts.picture} className="self-center">
          <View aria-hidden importantForAccessibility="no-hide-descendants">
            <WordThumb word={word.text} image={word.image} size={side} />
          </View>
        </View>
        <View className={cn('flex-row flex-wrap gap-2.5', low && 'min-w-0 flex-1')}>
          {options.map((option) => (
            <QuizOption
              key={option.text}
              option={option}
              low={low}
              withReading={withReadings || answer !== undefined}
              state={optionState(option, word, answer?.picked)}
              onPress={() => {
                pick(option);
                voice.say(word);
              }}
            />
          ))}
        </View>
      </View>
      {answer && (
        <View
          role="status"
          aria-live="polite"
          className={cn(
            'flex-row items-center gap-3 rounded-card px-4 py-3',
            answer.correct
              ? 'bg-success-soft dark:bg-success-soft-dark'
              : 'bg-danger-soft dark:bg-danger-soft-dark',
          )}
        >
          <View className="min-w-0 flex-1">
            <Text
              className={cn(
                'font-bold text-[15px]',
                answer.correct
                  ? 'text-success dark:text-success-mode-dark'
                  : 'text-danger dark:text-danger-mode-dark',
              )}
            >
              {answer.correct ? texts.correct : texts.wrong}
            </Text>
            <Text numberOfLines={2} className="text-[13px] text-ink leading-[19px] dark:text-ink-dark">
              {answer.correct ? word.meaning : `${texts.answerWas(word.text)} · ${word.meaning}`}
            </Text>
          </View>
          <AudioButton
            size="sm"
            label={texts.play(word.text)}
            status={voice.statusOf(word)}
            onPress={() => voice.say(word)}
          />
        </View>
      )}
    </View>
  );
}

type OptionState = 'open' | 'right' | 'wrong' | 'other';

function optionState(option: TopicWord, word: TopicWord, picked: string | undefined): OptionState {
  if (picked === undefined) return 'open';
  if (option.text === word.text) return 'right';
  return option.text === picked ? 'wrong' : 'other';
}

const frame = 'border-line bg-elevated dark:border-line-dark dark:bg-surface-dark';
const frames: Record<OptionState, string> = {
  open: frame,
  right: 'border-success bg-success-soft dark:border-success-mode-dark dark:bg-success-soft-dark',
  wrong: 'border-danger bg-danger-soft dark:border-danger-mode-dark dark:bg-danger-soft-dark',
  other: `${frame} opacity-60`,
};

interface QuizOptionProps {
  option: TopicWord;
  low: boolean;
  withReading: boolean;
  state: OptionState;
  onPress: () => void;
}

const QuizOption = ({ option: { text, reading }, low, withReading, state, onPress }: QuizOptionProps) => (
  <Pressable
    role="button"
    aria-label={text}
    aria-disabled={state !== 'open' || undefined}
    disabled={state !== 'open'}
    onPress={onPress}
    className={cn(
      'grow basis-[40%] items-center justify-center rounded-card border px-2 active:opacity-70',
      low ? 'min-h-[52px] py-0.5' : 'min-h-[68px] py-2',
      frames[state],
    )}
  >
    <JapaneseWordText
      text={text}
      reading={reading}
      showReading={withReading}
      className="font-bold text-[20px] text-ink leading-[28px] dark:text-ink-dark"
    />
  </Pressable>
);
