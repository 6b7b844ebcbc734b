/*
 * Runs the quiz of one article version: it collects picks, sends those for all open exercises in
 * one request and merges the verdicts that return. Its state starts from the attempts that arrive
 * with the exercises and is rebuilt during rendering when the version or the exercise list
 * changes. Submitting first passes the membership gate, then sends, gives sound and haptic
 * feedback, and reports the score to the caller.
 */
import type { ArticleExercise, QuizAttempt } from '@wendle/common/contract';
import { useMemo, useRef, useState } from 'react';
import { useAuthPrompt } from '@/components/features/auth/use-auth-prompt';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import { appToast } from '@/components/shared/toast/app-toast';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { haptics } from '@/lib/audio/haptics';
import { useSfx } from '@/lib/audio/sound-effects';
import { deviceLocalDate } from '@/lib/local-date';
import { isUnauthorized, mobileRpc } from '@/lib/mobile-rpc';
import { serverMessage } from '@/lib/server-message';
import { monotonicNow } from '@/platform/clock';

export interface QuizScore {
  correct: number;
  total: number;
}

interface QuizState {
  versionId: string;
  exercises: readonly ArticleExercise[];
  /** By exercise, the option picked but not yet sent. */
  selections: Readonly<Record<string, string>>;
  /** By exercise, the server's verdict. */
  attempts: Readonly<Record<string, QuizAttempt>>;
}

/**
 * Refused submissions that follow a reported one within this time are not reported again.
 */
const GATE_REPORT_INTERVAL_MS = 1_000;

/** Picks, sending them all at once, and the verdicts, which the server alone gives. */
export function useArticleQuiz(
  versionId: string,
  exercises: readonly ArticleExercise[],
  onSubmitted: (score: QuizScore) => void,
) {
  const text = useT().quiz;
  const { requireMember } = useFeatureGate();
  const { promptLogin } = useAuthPrompt();
  const playSound = useSfx(['combo', 'correct', 'wrong']);
  const [state, setState] = useState<QuizState>(() => begin(versionId, exercises));
  const [submitting, setSubmitting] = useState(false);
  // Starts at minus infinity so that the first refusal is reported whatever the clock reads.
  const lastGateReport = useRef(Number.NEGATIVE_INFINITY);

  // A newer detail brings newer verdicts; picks for what is still open stay.
  const current =
    state.versionId === versionId && state.exercises === exercises
      ? state
      : follow(state, versionId, exercises);
  // Setting state while rendering makes React run this component again at once. It settles because
  // the followed state carries the new version and list, so the next comparison matches. The list
  // is compared by identity and must therefore keep its reference between renders.
  if (current !== state) setState(current);
  const { selections, attempts } = current;

  const open = useMemo(() => exercises.filter(({ id }) => !attempts[id]), [exercises, attempts]);
  const unpicked = open.filter(({ id }) => !selections[id]).length;
  // The total counts verdicts, not exercises: with five exercises, three of them answered and two
  // right, this gives 2 of 3.
  const { correct, total: answered } = scoreOf(Object.values(attempts));

  const reportGate = () => {
    const now = monotonicNow();
    if (now - lastGateReport.current < GATE_REPORT_INTERVAL_MS) return;
    lastGateReport.current = now;
    analytics.capture('auth_gate_shown', { reason: 'quiz', screen: 'article_reader' });
  };

  const send = async () => {
    setSubmitting(true);
    try {
      const { attempts: verdicts } = await mobileRpc.app.article.submitQuiz({
        articleVersionId: versionId,
        answers: open.map(({ id }) => ({ exerciseId: id, selectedOptionId: selections[id] ?? '' })),
        localDate: deviceLocalDate(),
      });
      // New verdicts replace older ones for the same exercise, and the earlier rest stays in the
      // score.
      const merged = { ...attempts, ...byExercise(verdicts) };
      // If the state has moved to another version while the request ran, these verdicts are not
      // stored in it.
      setState((latest) => (latest.versionId === versionId ? { ...latest, attempts: merged } : latest));
      // Feedback judges only the answers just sent, while the caller gets the score of all. After
      // two earlier right answers, a round with one right out of three sounds as correct and
      // reports 3 of 5.
      const round = scoreOf(verdicts);
      if (round.correct === round.total) {
        haptics.success();
        playSound('combo');
      } else {
        const kind = round.correct > 0 ? 'correct' : 'wrong';
        haptics[kind]();
        playSound(kind);
      }
      onSubmitted(scoreOf(Object.values(merged)));
    } catch (error) {
      // The session was ended elsewhere.
      if (isUnauthorized(error)) return promptLogin(text.signInTitle, text.signInDetail);
      appToast.error(text.submitFailed, { description: serverMessage(error) ?? text.tryLater });
    } finally {
      // Also runs after the early return for an ended session, so the flag is cleared on every
      // outcome.
      setSubmitting(false);
    }
  };

  // Ready needs at least one open exercise and a pick for each of them: with two open and one
  // picked, unpicked is 1 and ready is false.
  return {
    attempts,
    selections,
    answered,
    correct,
    allAnswered: open.length === 0,
    ready: open.length > 0 && unpicked === 0,
    unpicked,
    submitting,
    // Builds on the latest state, so picks made in quick succession do not overwrite each other. A
    // second pick for the same exercise replaces the first.
    select: (exerciseId: string, optionId: string) =>
      setState((latest) => ({ ...latest, selections: { ...latest.selections, [exerciseId]: optionId } })),
    submit() {
      const admitted = requireMember({ title: text.signInTitle, detail: text.signInDetail }, send);
      if (!admitted) reportGate();
    },
  };
}

/**
 * Only exercises that carry an attempt get an entry; the lack of one is what marks an exercise as
 * open.
 */
function begin(versionId: string, exercises: readonly ArticleExercise[]): QuizState {
  const attempts = exercises.flatMap(({ id, latestAttempt }) =>
    latestAttempt ? [{ ...latestAttempt, exerciseId: id }] : [],
  );
  return { versionId, exercises, selections: {}, attempts: byExercise(attempts) };
}

/**
 * Another version drops all picks. Within the same version the verdicts are read afresh from the
 * new list, and a pick survives only if its exercise is there and still open.
 */
function follow(state: QuizState, versionId: string, exercises: readonly ArticleExercise[]): QuizState {
  const next = begin(versionId, exercises);
  if (state.versionId !== versionId) return next;
  const open = new Set(exercises.filter(({ id }) => !next.attempts[id]).map(({ id }) => id));
  const selections = Object.fromEntries(Object.entries(state.selections).filter(([id]) => open.has(id)));
  return { ...next, selections };
}

const byExercise = (attempts: readonly QuizAttempt[]): Record<string, QuizAttempt> =>
  Object.fromEntries(attempts.map((attempt) => [attempt.exerciseId, attempt]));

const scoreOf = (attempts: readonly QuizAttempt[]): QuizScore => ({
  correct: attempts.filter(({ isCorrect }) => isCorrect).length,
  total: attempts.length,
});
