import type { TopicWord } from '@wendle/common/contract';
import { useState } from 'react';
import { View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { Pressable } from '@/components/shared/press/pressable';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { MixedText } from '@/components/shared/text/mixed-text';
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

/** What stands where, by the window's height. */
export type QuizLayout =
  /** All below each other. */
  | 'tall'
  /** The question, then the correction, stands beside the picture. */
  | 'short'
  /** The options stand beside the picture, as on a phone held sideways. */
  | 'low';

export function quizLayoutFor(windowHeight: number): QuizLayout {
  if (windowHeight < 520) return 'low';
  return windowHeight < 760 ? 'short' : 'tall';
}

const LARGEST_PICTURE = 300;
const SMALL_PICTURE = { short: 128, low: 114 };

export function QuizQuestion({ quiz, question, voice }: QuizQuestionProps) {
  const texts = useT().topicStudy.quiz;
  const window = useWindowSize();
  const layout = quizLayoutFor(window.height);
  const { answer, withReadings, pick } = quiz;
  const { word, options } = question;
  const [room, setRoom] = useState(0);
  const side = layout === 'tall' ? Math.min(room, window.width - 80, LARGEST_PICTURE) : SMALL_PICTURE[layout];

  // What the picture is called is what is asked for.
  const picture = (
    <View accessible role="img" aria-label={texts.picture} className="self-center">
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <WordThumb word={word.text} image={word.image} size={side} />
      </View>
    </View>
  );
  const prompt = (
    <Text role="heading" className="text-center font-bold text-[18px] text-ink dark:text-ink-dark">
      {texts.prompt}
    </Text>
  );
  const choices = (
    <View className={cn('flex-row flex-wrap', layout === 'low' ? 'min-w-0 flex-1 gap-2' : 'gap-2.5')}>
      {options.map((option) => (
        <QuizOption
          key={option.text}
          option={option}
          low={layout === 'low'}
          withReading={withReadings || answer !== undefined}
          state={optionState(option, word, answer?.picked)}
          onPress={() => {
            pick(option);
            voice.say(word);
          }}
        />
      ))}
    </View>
  );
  const correction = answer && (
    <Correction word={word} correct={answer.correct} narrow={layout === 'short'} voice={voice} />
  );

  if (layout === 'low') {
    return (
      <View className="gap-2">
        <QuizProgress quiz={quiz} prompt={texts.prompt} />
        <View className="flex-row gap-4">
          {picture}
          {choices}
        </View>
        {correction}
      </View>
    );
  }
  if (layout === 'short') {
    return (
      <View className="gap-4">
        <QuizProgress quiz={quiz} />
        <View className="flex-row items-center gap-3">
          {picture}
          <View className="min-w-0 flex-1">{correction ?? prompt}</View>
        </View>
        {choices}
      </View>
    );
  }
  return (
    <View className="grow gap-4">
      <QuizProgress quiz={quiz} />
      {prompt}
      <View
        className="grow basis-[120px] justify-center"
        onLayout={({ nativeEvent: { layout: box } }) => setRoom(Math.floor(Math.min(box.width, box.height)))}
      >
        {room > 0 && picture}
      </View>
      {choices}
      {/* Its room is kept, so that nothing moves with the answer. */}
      <View className="min-h-[82px]">{correction}</View>
    </View>
  );
}

function QuizProgress({ quiz, prompt }: { quiz: PictureQuiz; prompt?: string }) {
  const texts = useT().topicStudy.quiz;
  const { index, questions, withReadings, setWithReadings } = quiz;
  const progress = texts.progress(index + 1, questions.length);
  return (
    <View>
      <View className="mb-2.5 flex-row items-center justify-between">
        <Text className="font-semibold text-[13px] text-muted dark:text-muted-dark">
          {prompt ? `${progress} · ${prompt}` : progress}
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
  );
}

interface CorrectionProps {
  word: TopicWord;
  correct: boolean;
  /** Beside the picture. */
  narrow: boolean;
  voice: QuizVoice;
}

function Correction({ word, correct, narrow, voice }: CorrectionProps) {
  const texts = useT().topicStudy.quiz;
  const verdict = (
    <Text
      className={cn(
        'shrink font-bold text-[15px]',
        correct ? 'text-success dark:text-success-mode-dark' : 'text-danger dark:text-danger-mode-dark',
      )}
    >
      {correct ? texts.correct : texts.wrong}
    </Text>
  );
  const solution = (
    <MixedText
      japanese={correct ? undefined : word.text}
      numberOfLines={narrow ? 3 : 2}
      className="text-[13px] text-ink leading-[19px] dark:text-ink-dark"
    >
      {correct ? word.meaning : `${texts.answerWas(word.text)} · ${word.meaning}`}
    </MixedText>
  );
  const audio = (
    <AudioButton
      size="sm"
      label={texts.play(word.text)}
      status={voice.statusOf(word)}
      onPress={() => voice.say(word)}
    />
  );
  return (
    <View
      role="status"
      aria-live="polite"
      className={cn(
        'rounded-card',
        narrow ? 'px-3 py-2' : 'flex-row items-center gap-3 px-4 py-3',
        correct ? 'bg-success-soft dark:bg-success-soft-dark' : 'bg-danger-soft dark:bg-danger-soft-dark',
      )}
    >
      {narrow ? (
        <>
          <View className="flex-row items-center justify-between gap-1">
            {verdict}
            {audio}
          </View>
          {solution}
        </>
      ) : (
        <>
          <View className="min-w-0 flex-1">
            {verdict}
            {solution}
          </View>
          {audio}
        </>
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
      accessible={false}
      className="font-bold text-[20px] text-ink leading-[28px] dark:text-ink-dark"
    />
  </Pressable>
);
