/*
 * Keeps the state of the sentence builder for one user: the picked words, the length and level of
 * the text, and the jobs that generate it. Picks live twice, in state for rendering and in a ref
 * that the handlers read, and the inner `setPicks` writes both together. Changes made through the
 * returned setters call `jobs.touch()` first; `build` then turns the current values into a request
 * for `jobs.start`. The returned object spreads `jobs` before its own members, so its `start`
 * without arguments replaces the one that takes a request.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { JlptLevel, SentenceLength } from '@wendle/common';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useToolJobs } from '../frame/use-tool-jobs';
import { generateRequest, type SentenceGenerateRequest } from './sentence-composer';
import { sentenceErrorText, sentenceRequestError } from './sentence-errors';
import {
  completeArrivalPicks,
  type PickChange,
  removePick,
  type SentenceArrival,
  type SentencePick,
  togglePick,
} from './sentence-picks';
import { arrivalDeck, sentenceBuilderApi, sentenceBuilderKey } from './sentence-queries';

/**
 * Five minutes in which the looked-up arrival words count as fresh, so mounting again within that
 * time doesn't fetch them anew.
 */
const ARRIVAL_FRESH_MS = 300_000;

interface SentenceBuilderOptions {
  arrival: SentenceArrival;
  stopAudio: () => void;
}

/** The picked words, how the text should be, and the jobs that build it. */
export function useSentenceBuilder(userId: string, { arrival, stopAudio }: SentenceBuilderOptions) {
  const client = useQueryClient();
  const language = useLearningLanguage();
  const [picks, showPicks] = useState(arrival.picks);
  /** Several changes in one turn build on each other. */
  const latestPicks = useRef(arrival.picks);
  const [length, setLength] = useState<SentenceLength>('sentence');
  const [chosenLevel, setLevel] = useState<JlptLevel>();
  const [via, setVia] = useState(arrival.via);
  const scrollRef = useRef<ScrollView>(null);
  const scrollToTop = () => scrollRef.current?.scrollTo({ y: 0, animated: true });

  const key = sentenceBuilderKey(userId);
  const jobs = useToolJobs({
    key,
    calls: {
      access: (signal) => sentenceBuilderApi.access(undefined, { signal }),
      async generate(request: SentenceGenerateRequest, requestId) {
        const job = await sentenceBuilderApi.generate({ ...request, requestId });
        // A job that comes back with its output goes straight into the query cache under its id;
        // one without output is only returned.
        if (job.output) client.setQueryData([...key, 'detail', job.id], job);
        return job;
      },
      detail: (id, signal) => sentenceBuilderApi.detail({ id }, { signal }),
      history: (cursor, signal) => sentenceBuilderApi.history({ cursor }, { signal }),
      remove: (id) => sentenceBuilderApi.delete({ id }),
    },
    failedText: ({ errorCode }) => sentenceErrorText(errorCode) ?? getMessages().sentenceBuilder.failedDetail,
    refusedText: sentenceRequestError,
    onLeave: stopAudio,
  });
  const { access } = jobs;
  // The learner's own choice wins over the account's default. Until access has loaded and nothing
  // is chosen, this is undefined.
  const level = chosenLevel ?? access.data?.defaultLevel;

  const setPicks = (next: SentencePick[]) => {
    latestPicks.current = next;
    showPicks(next);
  };
  const change = ({ picks: next, full }: PickChange) => {
    jobs.touch();
    // Before access has loaded the limit isn't known here, so the message names the number of
    // picks instead.
    if (full) appToast.info(getMessages().sentenceBuilder.maxReached(access.data?.maxWords ?? next.length));
    setPicks(next);
  };

  // Taken from the arrival and not from the current picks, so adding or removing a word doesn't
  // change the query key and start another lookup.
  const arrivedWords = arrival.picks.map(({ text }) => text);
  const { data: deck } = useQuery({
    queryKey: ['sentence-builder', 'arrival', arrivedWords, language],
    queryFn: ({ signal }) => arrivalDeck(arrivedWords, language, signal),
    enabled: arrivedWords.length > 0,
    staleTime: ARRIVAL_FRESH_MS,
  });
  useEffect(() => {
    // A missing or empty deck leaves the picks alone. Otherwise the latest picks are completed,
    // not the arrival's, so changes made while the deck was loading are kept.
    if (!deck?.items.length) return;
    latestPicks.current = completeArrivalPicks(latestPicks.current, deck.items);
    showPicks(latestPicks.current);
  }, [deck]);

  const build = async (previousId?: string) => {
    const request = generateRequest({ picks: latestPicks.current, length, level, language, previousId, via });
    // When the start gives nothing back, `via` stays for the next try and the screen doesn't
    // scroll. After a start that went through it is cleared, so later requests go without it.
    if (!(await jobs.start(request))) return;
    setVia(undefined);
    scrollToTop();
  };

  return {
    ...jobs,
    language,
    picks,
    length,
    level,
    scrollRef,
    setPicks(next: SentencePick[]) {
      jobs.touch();
      setPicks(next);
    },
    toggle: (word: SentencePick) => change(togglePick(latestPicks.current, word, access.data?.maxWords)),
    removePick: (text: string) => change({ picks: removePick(latestPicks.current, text), full: false }),
    setLength(next: SentenceLength) {
      jobs.touch();
      setLength(next);
    },
    setLevel(next: JlptLevel) {
      jobs.touch();
      setLevel(next);
    },
    start: () => build(),
    /** Builds a text that differs from the one on screen. */
    another() {
      // Needs a succeeded result, whose id goes along as `previousId`; in any other state the
      // press does nothing.
      if (jobs.result?.status === 'succeeded') build(jobs.result.id);
    },
    async openHistory(id: string) {
      const job = await jobs.open(id);
      if (!job) return;
      const { words, length: usedLength, level: usedLevel } = job.input;
      if (words.length > 0) {
        // Calls the inner `setPicks`, which doesn't touch the jobs. A stored reading becomes the
        // locked one; a word without it gets an empty reading, and definitions start empty.
        setPicks(
          words.map(({ reading, ...word }) => ({
            ...word,
            lockedReading: reading,
            reading: reading ?? '',
            definition: '',
          })),
        );
      }
      if (usedLength) setLength(usedLength);
      if (usedLevel) setLevel(usedLevel);
      scrollToTop();
    },
  };
}
