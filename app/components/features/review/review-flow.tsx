import { useEffect } from 'react';
import { goBack } from '@/components/shared/layout/go-back';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';
import { useReviewWarmup } from './audio/use-review-warmup';
import { ReviewQuestionView } from './choice/review-question-view';
import { ReviewOrderQuestion } from './order/review-order-question';
import { isOrderQuestion } from './review-modes';
import type { ReviewStartRequest } from './review-request';
import { ReviewCompletion } from './round/review-completion';
import { ReviewIntroSkeleton } from './round/review-intro-skeleton';
import { ReviewStart } from './round/review-start';
import type { RoundState, RunningRound } from './session/round-state';
import { type ReviewRounds, useReviewSession } from './session/use-review-session';
import { useReviewPreferences } from './settings/review-preferences';
import { ReviewTypingSession } from './typing/review-typing-session';
import { useReviewStoreReview } from './use-review-store-review';

interface ReviewFlowProps {
  /** The round that was asked for; null lets the learner choose. */
  startInput: ReviewStartRequest | null;
  onStatusChange: (status: RoundState['status']) => void;
}

/** The rounds of one visit, from the first choice to the last result. */
export function ReviewFlow({ startInput, onStatusChange }: ReviewFlowProps) {
  const review = useReviewSession(startInput);
  const { round } = review;
  const session = round.status === 'running' ? round.session : undefined;
  useReviewPreferences();
  useReviewWarmup(session?.mode, session?.question, review.questionList);
  useReviewStoreReview(round.status === 'finished' ? round.result : null);
  useEffect(() => {
    onStatusChange(round.status);
    return () => onStatusChange('idle');
  }, [round.status, onStatusChange]);

  if (round.status === 'finished')
    return (
      <ReviewCompletion
        result={round.result}
        durationSeconds={round.durationSeconds}
        learning={startInput?.kind === 'learn'}
        onReviewAgain={review.reviewAgain}
        onDone={goBack}
      />
    );
  if (round.status === 'running') return <CurrentQuestion round={round} review={review} />;
  if (!startInput) return <ReviewStart review={review} />;
  return <AskedRound status={round.status} kind={startInput.kind} onRetry={() => review.start()} />;
}

function CurrentQuestion({ round, review }: { round: RunningRound; review: ReviewRounds }) {
  const texts = useT().review;
  const { id, mode, question } = round.session;
  if (mode === 'typing' || mode === 'dictation')
    return (
      <ReviewTypingSession
        key={id}
        sessionId={id}
        mode={mode}
        onComplete={review.completeRound}
        onExit={goBack}
      />
    );
  if (question.example && isOrderQuestion(mode, question))
    return (
      <ReviewOrderQuestion
        key={question.id}
        round={round}
        example={question.example}
        speech={review.speech}
        onMiss={review.practiceMiss}
        onPractice={review.practice}
        onNext={review.advance}
      />
    );
  return (
    <ReviewQuestionView
      key={question.id}
      round={round}
      speech={review.speech}
      notice={mode === 'order' ? texts.order.noSentence : undefined}
      onAnswer={review.answer}
      onAction={review.act}
      onNext={review.advance}
      onPauseAutoAdvance={review.pauseAutoAdvance}
    />
  );
}

interface AskedRoundProps {
  status: Exclude<RoundState['status'], 'running' | 'finished'>;
  kind: ReviewStartRequest['kind'];
  onRetry: () => void;
}

/** In the place of a round that is on its way, or that there is none of. */
function AskedRound({ status, kind, onRetry }: AskedRoundProps) {
  const { common, review } = useT();
  if (status === 'idle' || status === 'starting') return <ReviewIntroSkeleton />;
  if (status !== 'empty') return <LoadFailed texts={review} onRetry={onRetry} />;
  const isLearning = kind === 'learn';
  return (
    <StateView
      icon="checkmark"
      tone="success"
      title={isLearning ? review.noNewWords : review.allDone}
      detail={isLearning ? review.noNewWordsDetail : review.noneDue}
      actionLabel={common.back}
      onAction={goBack}
    />
  );
}
