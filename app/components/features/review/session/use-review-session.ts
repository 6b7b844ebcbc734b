/*
 * Ties the round store to React and gives the review screen its state and handlers.
 * `createReviewRounds` keeps the round, and the hook adds what needs React: the settings, the
 * picked mode and size, speech and the timer for the next question. A start waits for pending
 * saves, works out the mode and hands the finished request to the store. Leaving the screen ends
 * the visit and drops the timer.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { useSfx } from '@/lib/audio/sound-effects';
import { useAuthState } from '@/lib/auth-state';
import { reviewSettingsQuery } from '@/lib/use-review-settings';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useTargetLanguageSelection } from '../../settings/target-language-provider';
import { type AppReviewMode, appReviewMode, startMode } from '../review-modes';
import type { ReviewStartRequest } from '../review-request';
import { NEXT_WORD_DELAY_MS } from '../review-rules';
import { tellWrongAnswer } from './answer-feedback';
import { reviewQuestionsQuery } from './review-questions-query';
import { createReviewRounds } from './review-rounds';
import { useBatchSize } from './use-batch-size';

export type ReviewRounds = ReturnType<typeof useReviewSession>;

/** Runs the rounds of the review screen. With a request the first one starts by itself. */
export function useReviewSession(request: ReviewStartRequest | null) {
  const client = useQueryClient();
  const [rounds] = useState(() => createReviewRounds(client));
  const round = useSyncExternalStore(rounds.subscribe, rounds.getState, rounds.getState);
  // Has to stand before the effect that starts a round: effects run in the order written, and a
  // start made before `enter` would ignore its own reply.
  useEffect(() => rounds.enter(), [rounds]);
  useSfx(['correct', 'wrong', 'combo', 'complete']);
  // Playing a clip stops the automatic step, so the question does not go away while it is heard.
  const speech = useSpeech(rounds.pauseAutoAdvance);

  const settingsQuery = reviewSettingsQuery(useAuthState().user?.id);
  const settings = useQuery(settingsQuery);
  const [pickedMode, changeMode] = useState<AppReviewMode>();
  const batchSize = useBatchSize();
  const { waitForSave: waitForLanguage } = useTargetLanguageSelection();

  const lastMode = useRef<AppReviewMode>(undefined);
  const start = useStableCallback((asked?: AppReviewMode) => {
    // Stored even when undefined, so that after a start without a mode `reviewAgain` falls back to
    // the one in the request.
    lastMode.current = asked;
    return rounds.start(async () => {
      // The server makes the round by what it has been told.
      await batchSize.waitForSave();
      await waitForLanguage();
      // How one likes to review says nothing of how one wants to meet new words.
      const takesSaved = !asked && request?.kind !== 'learn';
      // Takes cached settings if there are any and fetches them otherwise. A failure gives null,
      // so the round can still start without a saved mode.
      const saved = takesSaved
        ? await client.ensureQueryData({ ...settingsQuery, retry: false }).catch(() => null)
        : null;
      const mode = startMode(asked, saved?.mode);
      // Later entries win: a request with a count of 10 and a picked size of 20 asks for 20. A
      // null request adds nothing.
      return {
        ...request,
        ...(batchSize.picked && { count: batchSize.picked }),
        ...(mode && { mode }),
      };
    });
  });
  useEffect(() => {
    // Acts only while idle, so this effect does not start a failed or finished round again.
    if (request && rounds.getState().status === 'idle') start(request.mode);
  }, [rounds, request, start]);

  const advance = useStableCallback(() => {
    speech.stop();
    rounds.advance();
  });
  const running = round.status === 'running' ? round : null;
  const autoAdvance = running?.autoAdvance ?? false;
  // Depends on the flag rather than the whole round, so other changes do not restart the delay;
  // when the flag falls, the cleanup cancels the timer.
  useEffect(() => {
    if (!autoAdvance) return;
    const timer = setTimeout(advance, NEXT_WORD_DELAY_MS);
    return () => clearTimeout(timer);
  }, [autoAdvance, advance]);

  const sessionId = running?.session.id;
  // Held back by `enabled` until a round runs. The store reads the same cached list when it moves
  // to the next question.
  const { data: questionList } = useQuery({
    ...reviewQuestionsQuery(sessionId ?? ''),
    enabled: sessionId !== undefined,
  });

  return {
    round,
    questionList: running ? questionList : undefined,
    speech,
    settings,
    start,
    answer: rounds.answer,
    act: rounds.act,
    practice: rounds.practice,
    practiceMiss: tellWrongAnswer,
    pauseAutoAdvance: rounds.pauseAutoAdvance,
    advance,
    completeRound: rounds.finish,
    mode: pickedMode ?? appReviewMode(settings.data?.mode),
    pickedMode,
    changeMode,
    pickedBatchSize: batchSize.picked,
    changeBatchSize: batchSize.change,
    /** Another round like the last one; without a request the learner chooses anew. */
    reviewAgain() {
      if (request) start(lastMode.current ?? request.mode);
      else {
        rounds.reset();
        settings.refetch();
      }
    },
  };
}
