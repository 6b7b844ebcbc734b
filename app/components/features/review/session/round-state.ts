import type { ReviewQuestion, ReviewResolution, ReviewRoundResult } from '@wendle/common/contract';
import type { AppReviewMode } from '../review-modes';
import { advancesAutomatically, nextStreak } from '../review-rules';

export interface ReviewSession {
  id: string;
  /** How many questions the round has. */
  total: number;
  mode: AppReviewMode;
  question: ReviewQuestion;
}

export type ResolvedQuestion = Extract<ReviewResolution, { status: 'resolved' }>;

export interface RunningRound {
  readonly status: 'running';
  readonly session: ReviewSession;
  /** What became of the question; null while it is open. */
  readonly resolution: ResolvedQuestion | null;
  /** Ruled out by wrong answers. */
  readonly disabledOptionIds: readonly string[];
  readonly selectedOptionId: string | null;
  /** An answer is on its way. */
  readonly submitting: boolean;
  /** The next question is on its way. */
  readonly advancing: boolean;
  /** The next question comes by itself. */
  readonly autoAdvance: boolean;
  /** Right answers in a row. */
  readonly streak: number;
}

export type RoundState =
  /** "expired": the server no longer knows the round. */
  | { readonly status: 'idle' | 'starting' | 'failed' | 'empty' | 'expired' }
  | RunningRound
  | { readonly status: 'finished'; readonly result: ReviewRoundResult; readonly durationSeconds: number };

export const openQuestion = (session: ReviewSession, streak = 0): RunningRound => ({
  status: 'running',
  session,
  resolution: null,
  disabledOptionIds: [],
  selectedOptionId: null,
  submitting: false,
  advancing: false,
  autoAdvance: false,
  streak,
});

/** The round after the server's verdict. A sentence that was built is looked at for as long as one likes. */
export function takeVerdict(
  round: RunningRound,
  verdict: ReviewResolution,
  isPractice: boolean,
): RunningRound {
  const answered = { ...round, submitting: false };
  if (verdict.status === 'wrong') {
    const { disabledOptionIds } = verdict;
    return { ...answered, disabledOptionIds, selectedOptionId: null, streak: 0 };
  }
  return {
    ...answered,
    resolution: verdict,
    autoAdvance: !isPractice && advancesAutomatically(verdict.outcome),
    streak: nextStreak(round.streak, verdict.outcome),
  };
}
