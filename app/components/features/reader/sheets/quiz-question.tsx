/*
 * Draws one quiz question, its options and, after answering, the explanation. Until there is an
 * attempt a press on an option reports it to the parent, which returns it as the selection; with
 * an attempt the options are locked. For each option verdictOf combines selection and attempt into
 * one verdict, which decides the colours, the icon and the spoken label.
 */
import type { ArticleExercise, QuizAttempt } from '@wendle/common/contract';
import { useId } from 'react';
import { View } from 'react-native';
import Animated, { BounceIn, ZoomIn } from 'react-native-reanimated';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface QuizQuestionProps {
  exercise: ArticleExercise;
  /**
   * Counts from zero; the prompt shows it plus one.
   */
  index: number;
  /**
   * Its presence alone locks the options, whether the answer was right or wrong.
   */
  attempt: QuizAttempt | undefined;
  /**
   * Undefined while nothing is picked, which leaves the options unchecked.
   */
  selected: string | undefined;
  showTranslation: boolean;
  onSelect: (optionId: string) => void;
}

/**
 * 'open' stands for an option with nothing to mark, both before answering and after it.
 */
type Verdict = 'correct' | 'wrong' | 'picked' | 'open';

/**
 * Typed as a full record, so a new verdict does not compile until it has classes here.
 */
const verdictClasses: Record<Verdict, string> = {
  correct: 'border-success bg-success-soft dark:bg-success-soft-dark',
  wrong: 'border-danger bg-danger-soft dark:bg-danger-soft-dark',
  picked: 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark',
  open: 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
};

export function QuizQuestion({
  exercise,
  index,
  attempt,
  selected,
  showTranslation,
  onSelect,
}: QuizQuestionProps) {
  const { promptJa, promptEn, options, answerExplanationEn } = exercise;
  // Ties the radio group to the prompt, so a screen reader names the group by its question. Each
  // question on the page gets its own id.
  const promptId = useId();
  return (
    <View className="gap-3">
      <View className="gap-1">
        <Text
          id={promptId}
          lang="ja"
          className="text-[17px] font-bold leading-[27px] text-ink dark:text-ink-dark"
        >
          {`${index + 1}. ${promptJa}`}
        </Text>
        {showTranslation && promptEn ? <Translation>{promptEn}</Translation> : null}
      </View>
      <View role="radiogroup" aria-labelledby={promptId} className="gap-2">
        {options.map((option) => (
          <OptionRow
            key={option.id}
            option={option}
            checked={option.id === selected}
            verdict={verdictOf(option.id, selected, attempt)}
            showTranslation={showTranslation}
            onPress={attempt ? undefined : () => onSelect(option.id)}
          />
        ))}
      </View>
      {attempt && answerExplanationEn ? (
        <View className="flex-row gap-2.5 rounded-card bg-surface p-3.5 dark:bg-surface-dark">
          <AppIcon name="lightbulb-outline" size={18} color="warning" />
          <Text className="min-w-0 flex-1 text-[13px] leading-[20px] text-ink dark:text-ink-dark">
            {answerExplanationEn}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

interface OptionRowProps {
  option: ArticleExercise['options'][number];
  /**
   * Independent of the verdict: after a wrong answer the correct option is marked but stays
   * unchecked.
   */
  checked: boolean;
  verdict: Verdict;
  showTranslation: boolean;
  /** Nothing once the question is answered. */
  onPress: (() => void) | undefined;
}

/**
 * Right and wrong are otherwise told by colour and icon alone, so those two verdicts get a spoken
 * label that includes them. For 'picked' and 'open' the label is undefined, and the row is named
 * by the text inside it.
 */
function OptionRow({ option, checked, verdict, showTranslation, onPress }: OptionRowProps) {
  const { label, textJa, textEn } = option;
  const { option: nameWithVerdict } = useT().review;
  // A translation identical to the Japanese, as for a number, would only repeat the line above, so
  // it counts as none.
  const translation = showTranslation && textEn !== textJa ? textEn : '';
  // Empty parts are dropped before joining: '犬' with 'dog' gives '犬, dog', and without a
  // translation '犬' has no comma after it.
  const texts = [textJa, translation].filter(Boolean).join(', ');
  return (
    <Pressable
      role="radio"
      aria-label={
        verdict === 'correct' || verdict === 'wrong' ? nameWithVerdict(label, texts, verdict) : undefined
      }
      aria-checked={checked}
      aria-disabled={!onPress}
      disabled={!onPress}
      onPress={onPress}
      className={cn(
        'min-h-14 flex-row items-center gap-3 rounded-card border px-3.5 py-2.5',
        verdictClasses[verdict],
      )}
    >
      <View className="size-7 items-center justify-center rounded-pill bg-surface dark:bg-surface-dark">
        <Text className="text-[13px] font-bold text-ink dark:text-ink-dark">{label}</Text>
      </View>
      <View className="min-w-0 flex-1 gap-0.5">
        <Text lang="ja" className="text-[15px] leading-[23px] text-ink dark:text-ink-dark">
          {textJa}
        </Text>
        {translation ? <Translation>{translation}</Translation> : null}
      </View>
      {verdict === 'correct' && (
        <Animated.View entering={BounceIn}>
          <AppIcon name="checkmark-circle" size={22} color="success" />
        </Animated.View>
      )}
      {verdict === 'wrong' && (
        <Animated.View entering={ZoomIn.duration(180)}>
          <AppIcon name="close-circle" size={22} color="danger" />
        </Animated.View>
      )}
    </Pressable>
  );
}

function Translation({ children }: { children: string }) {
  return <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">{children}</Text>;
}

/**
 * The order of the tests matters. With a picked and no attempt, a is 'picked' and the rest are
 * 'open'. After an attempt with a where b is correct, b is 'correct', a is 'wrong' and c stays
 * 'open'.
 */
function verdictOf(
  optionId: string,
  selected: string | undefined,
  attempt: QuizAttempt | undefined,
): Verdict {
  // Comes before the selection is looked at, so the right answer is marked even when another
  // option was picked. Without an attempt the comparison is with undefined and fails.
  if (attempt?.correctOptionId === optionId) return 'correct';
  if (selected !== optionId) return 'open';
  if (!attempt) return 'picked';
  // Reached only by the selected option when it is not the correct one. If the attempt was correct
  // all the same, the selection differs from the answer that was judged, and it is not marked
  // wrong.
  return attempt.isCorrect ? 'open' : 'wrong';
}
