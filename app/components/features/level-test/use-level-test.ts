/*
 * Runs a JLPT test round by round, with `advance` as the one button behind it. Without a round it
 * starts a test; with one it submits the choices, and the answer brings either the next round or
 * the result. A result also goes into the cached profile and marks today's plan as stale. From the
 * result and the profile's reading level an offer is worked out, which `acceptSync` saves and
 * `keepLevel` dismisses.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { JlptLevel } from '@wendle/common';
import { useEffect, useRef, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { keepProfileValues } from '@/lib/profile-changes';
import { serverMessage } from '@/lib/server-message';
import { invalidateTodayPlan } from '@/lib/stale-answers';
import { useProfile } from '@/lib/use-profile';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useLevelChoice } from '../today/use-level-choice';
import { type JlptTestResult, type LevelSyncOffer, levelSyncOffer } from './level-sync-offer';
import {
  firstRound,
  type LevelTestRound,
  nextRound,
  toSubmission,
  type WordChoices,
} from './level-test-rounds';

const NO_CHOICES: WordChoices = {};

/** The level test of a signed-in learner. It lasts as long as its screen, and never changes the reading level. */
export function useLevelTest() {
  const client = useQueryClient();
  const { status, user } = useAuthState();
  const { profile } = useProfile();
  const levelChoice = useLevelChoice();
  const [round, setRound] = useState<LevelTestRound | null>(null);
  const [choices, setChoices] = useState(NO_CHOICES);
  const [result, setResult] = useState<JlptTestResult | null>(null);
  const [requesting, setRequesting] = useState(false);
  const [syncHandled, setSyncHandled] = useState(false);
  /** Stays on the screen while its level is being saved, though the profile shows that level already. */
  const [accepted, setAccepted] = useState<LevelSyncOffer | null>(null);
  // A ref changes at once, while `requesting` only changes with the next render. A second tap
  // before that render would otherwise send the same request again.
  const asking = useRef(false);
  const here = useRef(false);

  useEffect(() => {
    // Set in the effect and not just as a first value, so that an effect run again after its
    // cleanup turns it back on.
    here.current = true;
    return () => {
      here.current = false;
    };
  }, []);

  useEffect(() => {
    if (status === 'authenticated') mobileRpc.app.jlptTest.status().catch(() => {});
  }, [status]);

  // The choices go with every change of round, so ids chosen in one round never reach the
  // submission of the next.
  const show = (next: LevelTestRound | null, finished: JlptTestResult | null) => {
    setRound(next);
    setChoices(NO_CHOICES);
    setResult(finished);
  };

  const start = async () => {
    // The request comes before any change of state: if it fails, the earlier result stays on the
    // screen.
    show(firstRound(await mobileRpc.app.jlptTest.start()), null);
    setSyncHandled(false);
  };

  const submit = async (current: LevelTestRound) => {
    const answer = await mobileRpc.app.jlptTest.submitBatch(toSubmission(current, choices));
    if (answer.status === 'continue') return show(nextRound(current, answer), null);
    const { assessedLevel, estimatedVocabulary } = answer;
    show(null, { assessedLevel, estimatedVocabulary });
    keepProfileValues(client, user?.id, { assessedJlptLevel: assessedLevel });
    invalidateTodayPlan(client);
  };

  const advance = useStableCallback(async () => {
    if (asking.current) return;
    asking.current = true;
    setRequesting(true);
    try {
      // A finished test has set `round` to null, so advancing from a result starts a new test.
      await (round ? submit(round) : start());
    } catch (error) {
      const { startFailed, submitFailed, retryLater } = getMessages().levelTest;
      if (here.current) {
        const title = serverMessage(error) ?? (round ? submitFailed : startFailed);
        appToast.error(title, { description: retryLater });
      }
    } finally {
      asking.current = false;
      setRequesting(false);
    }
  });

  const toggleWord = useStableCallback((vocabularyId: string) =>
    setChoices((before) => ({ ...before, [vocabularyId]: !before[vocabularyId] })),
  );

  // An accepted offer wins over the derived one, which could vanish as soon as the profile has the
  // new level.
  const syncOffer = accepted ?? (syncHandled ? null : levelSyncOffer(result, profile?.articleReadingLevel));

  const acceptSync = async () => {
    if (!syncOffer || accepted) return;
    setAccepted(syncOffer);
    // When the level was not saved, `syncHandled` stays false and the offer is derived anew, so
    // the learner can try again.
    if (await levelChoice.applyLevel(syncOffer.assessed, 'test_sync')) {
      setSyncHandled(true);
      appToast.success(getMessages().levelGrowth.sync.done(jlptLabel(syncOffer.assessed)));
    }
    setAccepted(null);
  };

  return {
    batch: round?.batch ?? null,
    choices,
    result,
    profile,
    busy: requesting || levelChoice.saving,
    savingLevel: levelChoice.saving,
    advance,
    toggleWord,
    selectReadingLevel: (level: JlptLevel) => levelChoice.applyLevel(level, 'manual'),
    syncOffer,
    acceptSync,
    // Saves nothing; the offer stays away until `start` clears the mark for the next test.
    keepLevel: () => setSyncHandled(true),
  };
}
