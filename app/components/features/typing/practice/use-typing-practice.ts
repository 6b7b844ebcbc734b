/*
 * Holds the state of one practice screen and turns it into what the stage and the settings need.
 * The source selects the deck query; its items, or the missed words in their place, are shuffled
 * if wanted and handed out with a heading, a mode and handlers. Starting again, practising missed
 * words or changing the source alters `stageKey`, which gives the stage a fresh start. A finished
 * run goes the other way, through `saveRun` to the server, and then marks the stored runs as
 * outdated.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import {
  type TypingDeckItem,
  type TypingSessionSave,
  type TypingSource,
  typingInputMethodFor,
} from '@wendle/common/typing-practice';
import { useLayoutEffect, useMemo, useState } from 'react';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { currentUserId } from '@/lib/current-user';
import { mobileRpc } from '@/lib/mobile-rpc';
import { getQueryRetryDelay, shouldRetryQuery } from '@/lib/query-client';
import { invalidateTypingRuns } from '@/lib/stale-answers';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { typingPreferences, useTypingPreferences } from '@/state/typing-preferences';
import { useFeatureGate } from '../../auth/use-feature-gate';
import type { TypingRunResult } from '../engine/run-result';
import { practiceHeading } from './practice-heading';
import { shuffled } from './shuffled';
import { groupOf, isAccountSource, type TypingArrival, typingModeForSource } from './typing-arrival';
import { useRecentTyping, useTypingDeck } from './typing-queries';
import { typingRunRecord } from './typing-run-record';

interface PracticeState extends TypingArrival {
  /** Grows with each new start, and decides the shuffled order. */
  run: number;
  /** Practised in place of the deck. */
  missed: readonly TypingDeckItem[] | null;
}

/**
 * One shared array, because a new `[]` on each render would defeat the memo on `items`.
 */
const NO_ITEMS: readonly TypingDeckItem[] = [];

/** Which words are practised, in which order, and what becomes of a finished run. */
export function useTypingPractice(arrival: TypingArrival) {
  const messages = useT();
  const client = useQueryClient();
  const preferences = useTypingPreferences();
  const { status: authStatus, user } = useAuthState();
  const { signedIn, requireSignIn } = useFeatureGate();
  const { language, ready, failed } = useLearningLanguageState();
  // `arrival` is read on the first render only; later changes come through `setPractice`.
  const [practice, setPractice] = useState<PracticeState>({ ...arrival, run: 1, missed: null });
  const { source, via, run, missed } = practice;

  // Waits until the sign-in state is known, so the prompt doesn't flash up for somebody who is
  // signed in.
  const needsSignIn = authStatus !== 'loading' && !signedIn && isAccountSource(source);
  // Loads once the language is settled, or when finding it has failed, so that such a failure
  // doesn't block practice.
  const deck = useTypingDeck(source, { language, signedIn, enabled: (ready || failed) && !needsSignIn });
  const recent = useRecentTyping(signedIn).data;

  const groupCount = deck.data?.groupCount ?? 1;
  const mode = typingModeForSource(source, preferences.mode);
  const heading = practiceHeading(messages, source, groupCount);
  const list = missed ?? deck.data?.items ?? NO_ITEMS;
  // A sentence keeps its order, since its parts follow one another.
  const shuffles = preferences.shuffle && source.type !== 'sentence';
  // The same list for as long as nothing of this changes: another one would begin the run anew.
  const items = useMemo(() => (shuffles ? shuffled(list, run) : list), [list, shuffles, run]);

  // Drops `via` and the missed words, which belong to the source being left. JLPT choices are also
  // stored, so the next visit can open there.
  const changeSource = (next: TypingSource) => {
    setPractice({ source: next, run, missed: null });
    if (next.type === 'jlpt') typingPreferences.set({ level: next.level, group: next.group });
  };
  // Runs after each render but settles by itself: group 5 of 3 becomes group 3, and then the
  // condition is false. A layout effect acts before the empty group is painted.
  useLayoutEffect(() => {
    // The group was left when the list was longer.
    if (deck.data && 'group' in source && source.group > groupCount)
      changeSource({ ...source, group: groupCount });
  });
  // Keeps the missed words if they are being practised, and the higher `run` gives a shuffled list
  // a new order.
  const startAgain = () => setPractice({ ...practice, run: run + 1 });

  const runs = useMutation({
    mutationFn: (record: TypingSessionSave) => mobileRpc.app.typing.saveSession(record),
    // A finished run is not lost with one answer, and is never told of whoever signs in next.
    retry: (retries, error) => currentUserId() === user?.id && shouldRetryQuery(retries, error),
    retryDelay: getQueryRetryDelay,
    onSuccess: () => invalidateTypingRuns(client),
  });
  const saveRun = (result: TypingRunResult) => {
    // Signed out, a run can be finished but isn't saved.
    if (!signedIn) return;
    const inputMethod = typingInputMethodFor(mode, preferences.inputMethod);
    const record = typingRunRecord(result, {
      source,
      title: heading.full,
      mode,
      inputMethod,
      ...(via && { via }),
    });
    runs.mutate(record);
  };

  // `recent` is emptied when signed out, whatever the query still holds. `nextGroup` gets a count
  // of 0 during missed words, which leaves it undefined.
  return {
    source,
    preferences,
    mode,
    heading,
    deck,
    items,
    missed: missed !== null,
    groupCount,
    recent: signedIn ? (recent ?? []) : [],
    signedIn,
    needsSignIn,
    stageKey: `${JSON.stringify(source)}:${run}:${mode}`,
    changeSource,
    startAgain,
    // The source stays the same, so `run` has to grow for the stage to begin anew.
    practiceMissed: (words: TypingDeckItem[]) => setPractice({ ...practice, run: run + 1, missed: words }),
    nextGroup: nextGroupOf(source, missed ? 0 : groupCount, changeSource),
    signIn: () => requireSignIn({ title: messages.typing.signIn, detail: messages.typing.signInPrompt }),
    saveRun,
  };
}

export type TypingPractice = ReturnType<typeof useTypingPractice>;

/**
 * Returns a handler only while a further group exists: at group 2 of 3 it opens group 3, at group
 * 3 it is undefined.
 */
const nextGroupOf = (
  source: TypingSource,
  groupCount: number,
  change: (source: TypingSource) => void,
): (() => void) | undefined =>
  'group' in source && groupOf(source) < groupCount
    ? () => change({ ...source, group: source.group + 1 })
    : undefined;
