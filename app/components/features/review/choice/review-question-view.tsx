import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useWordImage } from '../../dictionary/word-images';
import { wordClip } from '../audio/review-clips';
import { useAutoplayClip } from '../audio/use-autoplay-clip';
import { ComboBadge } from '../lesson/combo-badge';
import { LessonColumns } from '../lesson/lesson-columns';
import { useLessonLayout } from '../lesson/lesson-layout';
import { ReviewProgress } from '../lesson/review-progress';
import { advancesAutomatically } from '../review-rules';
import type { RunningRound } from '../session/round-state';
import { AnswerMotion } from './answer-motion';
import { ReviewFeedback } from './review-feedback';
import { ReviewOptionList } from './review-option-list';
import { ReviewQuestionFooter, type ReviewQuestionFooterProps } from './review-question-footer';
import { ReviewWordCard } from './review-word-card';
import { useChoiceKeys } from './use-choice-keys';
import { useOutcomeScroll } from './use-outcome-scroll';

interface ReviewQuestionViewProps
  extends Pick<ReviewQuestionFooterProps, 'onAction' | 'onNext' | 'onPauseAutoAdvance'> {
  round: RunningRound;
  speech: Speech;
  onAnswer: (optionId: string) => void;
  /** Stands above the question. */
  notice?: string;
}

const arrives = FadeInRight.duration(260);

/** A word, and the meanings to choose from. Each question gets a view of its own. */
export function ReviewQuestionView({
  round,
  speech,
  onAnswer,
  notice,
  ...footerActions
}: ReviewQuestionViewProps) {
  const { session, resolution, disabledOptionIds, selectedOptionId, submitting, advancing, autoAdvance } =
    round;
  const { question, total } = session;
  const { gutter, wide } = useLessonLayout();
  const picture = useWordImage(question.wordText, question.reading);
  useAutoplayClip(wordClip(question), speech);
  useChoiceKeys({ round, speech, onAnswer, onNext: footerActions.onNext });

  const outcome = resolution?.outcome;
  const missed = outcome !== undefined && !advancesAutomatically(outcome);
  const mistakes = disabledOptionIds.length + (outcome === 'revealed_after_two_mistakes' ? 1 : 0);
  // Whoever missed the word sees how it is used, and may close that again.
  const [examples, setExamples] = useState({ open: false, missed });
  if (missed !== examples.missed) setExamples({ open: true, missed });
  const { onPauseAutoAdvance } = footerActions;
  const toggleExamples = useStableCallback(() => {
    onPauseAutoAdvance();
    setExamples({ open: !examples.open, missed });
  });

  const places = useOutcomeScroll(outcome ? (missed ? 'missed' : 'right') : null);

  const footer = (
    <ReviewQuestionFooter
      {...footerActions}
      resolved={resolution !== null}
      missed={missed}
      isLast={question.position >= total}
      advancing={advancing}
      autoAdvance={autoAdvance}
      submitting={submitting}
      choices={question.options.length}
      inline={wide}
    />
  );
  return (
    <View className="flex-1">
      <ScrollView
        ref={places.page}
        className="flex-1"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: gutter, paddingTop: 4, paddingBottom: 24 }}
      >
        <View ref={places.content}>
          <ReviewProgress position={question.position} total={total} />
          <ComboBadge
            // Where the way on stands below the feedback, it comes first.
            ref={wide ? undefined : places.combo}
            streak={round.streak}
            animate={resolution !== null}
          />
          {notice && (
            <View className="mt-3 rounded-card bg-surface px-4 py-3 dark:bg-surface-dark">
              <Text className="text-center text-[13px] text-muted leading-[19px] dark:text-muted-dark">
                {notice}
              </Text>
            </View>
          )}
          <Animated.View
            entering={arrives}
            className={cn(
              'mt-5',
              wide &&
                'rounded-card border border-line bg-elevated px-8 pt-7 pb-5 dark:border-line-dark dark:bg-elevated-dark',
            )}
          >
            <AnswerMotion
              mistakes={mistakes}
              right={outcome === 'correct' || outcome === 'correct_after_retry'}
            >
              <LessonColumns
                asked={
                  <ReviewWordCard
                    question={question}
                    speech={speech}
                    examplesOpen={examples.open}
                    examplesRef={places.examples}
                    onToggleExamples={toggleExamples}
                    // The next word would come behind the drawer.
                    onOpenSettings={onPauseAutoAdvance}
                    bare={wide}
                  />
                }
                answer={
                  <ReviewOptionList
                    options={question.options}
                    resolution={resolution}
                    disabledOptionIds={disabledOptionIds}
                    selectedOptionId={selectedOptionId}
                    submitting={submitting}
                    onAnswer={onAnswer}
                  />
                }
              />
            </AnswerMotion>
            <View ref={places.feedback} onLayout={places.showOutcome}>
              {resolution && (
                <ReviewFeedback resolution={resolution} wordText={question.wordText} picture={picture} />
              )}
              {wide && footer}
            </View>
          </Animated.View>
        </View>
      </ScrollView>
      {!wide && footer}
    </View>
  );
}
