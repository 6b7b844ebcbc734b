/*
 * Holds the state of a review round outside React and moves it along with the server's replies. A
 * round goes from `start` through `submit` and `advance`, question by question, until `advance`
 * gets a completed step and calls `finish`. The state is replaced through `change`, which also
 * wakes the subscribers, and the busy flags are set before a call goes out, so a second press
 * finds the round busy. `enter` has to run before anything is asked, because a reply counts only
 * for the visit that asked for it.
 */
import type { QueryClient } from '@tanstack/react-query';
import type { ContractInputs, ReviewQuestion, ReviewRoundResult } from '@wendle/common/contract';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { currentUserId } from '@/lib/current-user';
import { mobileRpc } from '@/lib/mobile-rpc';
import { rpcErrorInfo } from '@/lib/rpc-error-info';
import { invalidateReviewCaches } from '@/lib/stale-answers';
import { noteReviewSettings } from '@/lib/use-review-settings';
import { monotonicNow } from '@/platform/clock';
import { createEmitter } from '@/platform/emitter';
import { announceNewAchievements } from '../../achievements/announce-achievements';
import { celebrateRightAnswer, tellVerdict } from './answer-feedback';
import { reviewQuestionsQuery } from './review-questions-query';
import { openQuestion, type ReviewSession, type RoundState, takeVerdict } from './round-state';

type Inputs = ContractInputs['app']['learning']['review'];
type Answer = Omit<Inputs['submit'], 'sessionId' | 'questionId'>;

/** How a sentence was built: the wrong checks before it was right, or before its order was shown. */
export interface OrderResult {
  mistakes: number;
  revealed: boolean;
}

/** The rounds of one visit to the review, as the server runs them. */
export function createReviewRounds(client: QueryClient) {
  const changes = createEmitter();
  const { review } = mobileRpc.app.learning;
  let state: RoundState = { status: 'idle' };
  let startedAt = 0;
  /** A new one each time that the screen comes. */
  let visit: object | null = null;

  const change = (next: RoundState) => {
    // Assigned before the emit, since subscribers read it back through `getState`.
    state = next;
    changes.emit();
  };
  const running = () => (state.status === 'running' ? state : null);

  /** Gives whether whoever asked is still there: what arrives later changes and tells nothing. */
  const beginAsking = () => {
    // Compared by identity: leaving sets null and coming back makes a new object, so a reply from
    // an earlier visit fails the check even if the screen is there again.
    const begun = visit;
    return () => begun !== null && visit === begun;
  };

  // Reached from `advance` and also handed out, so a caller with a result of its own can end the
  // round. The duration is rounded to whole seconds: 10,400 ms since the start gives 10.
  const finish = (result: ReviewRoundResult) => {
    const durationSeconds = Math.round((monotonicNow() - startedAt) / 1000);
    change({ status: 'finished', result, durationSeconds });
    analytics.capture('review_session', { step: 'complete' });
    invalidateReviewCaches(client);
    const userId = currentUserId();
    if (userId) announceNewAchievements(client, userId);
  };

  /** The round is gone, or only this call has failed and may be made again. */
  const tellFailure = (error: unknown, message: string) => {
    const { review: texts } = getMessages();
    if (!['BAD_REQUEST', 'NOT_FOUND'].includes(rpcErrorInfo(error).code)) {
      // Both flags are cleared so that the same step can be tried again; `resolution` stays, so a
      // failed `next` leaves the answered question in place.
      const round = running();
      if (round) change({ ...round, submitting: false, advancing: false });
      appToast.error(message);
      return;
    }
    change({ status: 'expired' });
    client.invalidateQueries({ queryKey: ['review-settings'] });
    appToast.error(texts.stale);
  };

  // Reads the state directly rather than a rendered copy, so the second of two presses within one
  // render is already refused.
  const isOpen = () => {
    const round = running();
    return round !== null && !round.resolution && !round.submitting;
  };

  const submit = async (answer: Answer) => {
    const round = running();
    if (!round || !isOpen()) return;
    const isHere = beginAsking();
    change({ ...round, submitting: true, selectedOptionId: answer.selectedOptionId ?? null });
    const { id: sessionId, question } = round.session;
    try {
      const verdict = await review.submit({ sessionId, questionId: question.id, ...answer });
      // Read again because the state may have moved on during the call; the verdict is applied to
      // the present round, not to the copy from before it.
      const answered = running();
      if (!isHere() || !answered) return;
      const isPractice = answer.action === 'practice';
      const next = takeVerdict(answered, verdict, isPractice);
      change(next);
      // For a built sentence `practice` has already dealt with the signal; a second one here would
      // sound twice.
      if (!isPractice) tellVerdict(verdict, next.streak);
    } catch (error) {
      if (!isHere()) return;
      const answered = running();
      // The choice is released first; `tellFailure` then reads the state anew and clears
      // `submitting` on top of it.
      if (answered) change({ ...answered, selectedOptionId: null });
      tellFailure(error, getMessages().review.submitFailed);
    } finally {
      // The figures were read anew as the screen went, perhaps before this answer counted.
      if (!isHere()) invalidateReviewCaches(client);
    }
  };

  return {
    subscribe: changes.add,
    getState: () => state,

    /** For the time that the screen is there. */
    enter(): () => void {
      visit = {};
      return () => {
        visit = null;
        invalidateReviewCaches(client);
      };
    },

    reset: () => change({ status: 'idle' }),
    finish,

    /** What is asked for may take time to find out. */
    async start(readRequest: () => Promise<Inputs['start']>): Promise<void> {
      // Refuses a second start while one is in flight; from the other states, even a running
      // round, a start goes ahead.
      if (state.status === 'starting') return;
      const isHere = beginAsking();
      change({ status: 'starting' });
      try {
        // A failure of `readRequest` lands in the same catch as one of the server and gives
        // 'failed' too.
        const answer = await review.start(await readRequest());
        if (!isHere()) return;
        // Taken after the reply, so the wait for the server does not count towards the duration.
        startedAt = monotonicNow();
        if (answer.status === 'empty') {
          const { dueCount, totalCount, nextReviewAt } = answer;
          // The figures of the empty reply go into the settings cache, so the start screen agrees
          // with what the server has just said.
          noteReviewSettings(client, { dueCount, totalCount, nextReviewAt });
          change({ status: 'empty' });
          appToast.info(getMessages().review.nothingToReview);
          return;
        }
        const { sessionId, total, mode, question } = answer;
        analytics.capture('review_session', { step: 'start', mode, count: total });
        change(openQuestion({ id: sessionId, total, mode, question }));
      } catch {
        if (!isHere()) return;
        change({ status: 'failed' });
        appToast.error(getMessages().review.startFailed);
      }
    },

    answer(selectedOptionId: string): void {
      if (!running()?.disabledOptionIds.includes(selectedOptionId))
        submit({ action: 'answer', selectedOptionId });
    },

    act(action: 'dont_know' | 'remembered'): void {
      submit({ action });
    },

    practice({ mistakes, revealed }: OrderResult): void {
      // Checked here as well as in `submit`, since the celebration comes first and a second press
      // would sound again. With a streak of 4, a sentence built without mistakes is celebrated as
      // 5, one with mistakes as 0.
      if (!isOpen()) return;
      // A built sentence is known to be right before the server says so.
      if (!revealed) celebrateRightAnswer(mistakes === 0 ? (running()?.streak ?? 0) + 1 : 0);
      submit({ action: 'practice', mistakes, revealed });
    },

    pauseAutoAdvance(): void {
      const round = running();
      if (round?.autoAdvance) change({ ...round, autoAdvance: false });
    },

    async advance(): Promise<void> {
      const round = running();
      // An open question cannot be skipped, and a timer and a press that come together lead to one
      // call.
      if (!round?.resolution || round.advancing) return;
      const isHere = beginAsking();
      // With `autoAdvance` cleared, a failed call is not repeated by itself; the learner has to
      // ask again.
      change({ ...round, advancing: true, autoAdvance: false });
      const { session, streak } = round;
      try {
        const step = await review.next({ sessionId: session.id });
        if (!isHere()) return;
        if (step.status === 'completed') finish(step.result);
        else {
          const question = withKnownExample(client, session, step.question);
          // The streak is passed on because `openQuestion` would otherwise begin at 0; the choices
          // and flags do begin afresh.
          change(openQuestion({ ...session, total: step.total, question }, streak));
        }
      } catch (error) {
        if (isHere()) tellFailure(error, getMessages().review.nextFailed);
      }
    },
  };
}

/** The example whose sound is at hand already. */
function withKnownExample(
  client: QueryClient,
  { id }: ReviewSession,
  question: ReviewQuestion,
): ReviewQuestion {
  // Looks in the cache without fetching; while the list has not come, the server's question is
  // used as it is.
  const known = client.getQueryData(reviewQuestionsQuery(id).queryKey)?.find((one) => one.id === question.id);
  return question.example && known?.example ? { ...question, example: known.example } : question;
}
