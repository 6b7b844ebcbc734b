/*
 * Shows an article's exercises as a quiz in a sheet. useArticleQuiz holds the picks and the
 * attempts; the questions send picks to it and the footer submits them. Whether translations show
 * is a saved reader preference, not state of this sheet, so the choice outlasts the quiz.
 */
import type { ArticleExercise } from '@wendle/common/contract';
import { View } from 'react-native';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Sheet } from '@/components/shared/sheet/sheet';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { haptics } from '@/lib/audio/haptics';
import { useAuthState } from '@/lib/auth-state';
import { useFontScale } from '@/platform/font-scale';
import { useReaderPreferences } from '../settings/reader-preferences';
import { QuizQuestion } from './quiz-question';
import { type QuizScore, useArticleQuiz } from './use-article-quiz';

interface ArticleQuizSheetProps {
  visible: boolean;
  onClose: () => void;
  articleVersionId: string;
  exercises: readonly ArticleExercise[];
  /**
   * Handed straight to useArticleQuiz; the sheet itself does nothing with the score.
   */
  onSubmitted: (score: QuizScore) => void;
}

/** Up to this font scale the title leaves room for the translation's switch beside it. */
const LARGEST_BESIDE = 1.3;

/**
 * Derived from the hook, so the footer's prop follows whatever the hook returns.
 */
type Quiz = ReturnType<typeof useArticleQuiz>;

export function ArticleQuizSheet({
  visible,
  onClose,
  articleVersionId,
  exercises,
  onSubmitted,
}: ArticleQuizSheetProps) {
  const text = useT().quiz;
  const { preferences, toggle } = useReaderPreferences();
  // Called here and not inside the sheet's content, so the picks do not depend on the content
  // staying mounted while the sheet is closed.
  const quiz = useArticleQuiz(articleVersionId, exercises, onSubmitted);
  const { answered, correct } = quiz;
  // A scale of exactly 1.3 still counts as beside. At 1.4 the switch moves out of the header into
  // a row of its own above the questions.
  const isBeside = useFontScale() <= LARGEST_BESIDE;
  // Built once for two possible places; isBeside and its negation make sure that just one of them
  // shows it.
  const translationPill = (
    <TranslationPill
      shown={preferences.showQuizTranslation}
      onPress={() => {
        haptics.tap();
        toggle('showQuizTranslation');
      }}
    />
  );
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={text.title}
      subtitle={
        answered > 0 ? text.progress(answered, exercises.length, correct) : text.intro(exercises.length)
      }
      closeLabel={text.close}
      fills
      right={isBeside && translationPill}
      footer={<QuizFooter quiz={quiz} />}
      className="gap-7"
    >
      {!isBeside && <View className="flex-row">{translationPill}</View>}
      {exercises.map((exercise, index) => (
        <QuizQuestion
          key={exercise.id}
          exercise={exercise}
          index={index}
          attempt={quiz.attempts[exercise.id]}
          selected={quiz.selections[exercise.id] ?? quiz.attempts[exercise.id]?.selectedOptionId}
          showTranslation={preferences.showQuizTranslation}
          onSelect={(optionId) => quiz.select(exercise.id, optionId)}
        />
      ))}
    </Sheet>
  );
}

/**
 * Label and icon tell what a press will do, not the present state: while translations are shown,
 * the pill offers to hide them.
 */
function TranslationPill({ shown, onPress }: { shown: boolean; onPress: () => void }) {
  const text = useT().quiz;
  const label = shown ? text.hideTranslation : text.showTranslation;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      hitSlop={6}
      className="h-9 flex-row items-center gap-1.5 rounded-pill bg-surface px-3 dark:bg-surface-dark"
    >
      <AppIcon name={shown ? 'eye-closed' : 'eye-outline'} size={16} color={shown ? 'muted' : 'brand'} />
      <Text
        className={
          shown
            ? 'text-[12px] font-bold text-muted dark:text-muted-dark'
            : 'text-[12px] font-bold text-brand dark:text-brand-light'
        }
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Once all is answered the result takes the button's place, so nothing can be submitted from here
 * any more. Until then the button stays disabled while ready is false, and its label counts what
 * is still unpicked.
 */
function QuizFooter({ quiz }: { quiz: Quiz }) {
  const text = useT().quiz;
  const { guestUserId } = useAuthState();
  // A guest with an id counts as a member, so the sign-in label is for those with neither an
  // account nor a guest id. This changes the label alone: the button follows ready and calls the
  // same submit in both cases.
  const isMember = useFeatureGate().signedIn || typeof guestUserId === 'string';
  const { allAnswered, answered, correct, ready, submitting, submit, unpicked } = quiz;
  const label = ready ? text.submit : text.unanswered(unpicked);
  return allAnswered ? (
    <View className="h-12 flex-row items-center justify-center gap-2">
      <AppIcon name="trophy" size={20} color="success" />
      <Text role="status" className="text-[15px] font-bold text-ink dark:text-ink-dark">
        {text.allDone(correct, answered)}
      </Text>
    </View>
  ) : (
    <ChunkyButton
      size="lg"
      label={isMember ? label : text.signInToSubmit}
      disabled={!ready}
      loading={submitting}
      onPress={submit}
    />
  );
}
