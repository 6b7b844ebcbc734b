/*
 * Joins the compared text, the learning language and the server jobs into one object for the
 * screen. The jobs object supplies the current result, and a new request goes through generate,
 * which scrolls up once the job has started. The shown text comes from typing first, then from a
 * built sentence, then from the open result. When the learning language changes, the open
 * comparison is left.
 */
import { useQueryClient } from '@tanstack/react-query';
import { DEFAULT_AUDIO_VOICE_ID, type PrimaryLanguageCode, type ToolHandoffSource } from '@wendle/common';
import { useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { getMessages } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { audioGeneratorKey } from '../audio/audio-queries';
import { useToolJobs } from '../frame/use-tool-jobs';
import { useBuiltSentence } from '../sentence/sentence-queries';

const server = mobileRpc.app.translationComparison;

/** A new text, or that of an earlier comparison, whose sound then serves again. */
type ComparisonGenerateInput =
  | { text: string; voiceId: string; language: PrimaryLanguageCode; via?: ToolHandoffSource }
  | { sourceId: string; language: PrimaryLanguageCode };

/** The text to compare and the jobs that do it. A sentence that was built before may be handed over. */
export function useTranslationComparison(userId: string, sentenceId: string | undefined) {
  const client = useQueryClient();
  const { language, ready } = useLearningLanguageState();
  const builtSentence = useBuiltSentence(userId, sentenceId);
  const [typed, setText] = useState<string | null>(null);
  // Says where a new text came from. It goes along with requests that carry a text, and is dropped
  // after the first job that starts.
  const [via, setVia] = useState<ToolHandoffSource | undefined>(sentenceId ? 'sentence-builder' : undefined);
  const scrollRef = useRef<ScrollView>(null);
  const scrollToTop = () => scrollRef.current?.scrollTo({ y: 0, animated: true });

  const jobs = useToolJobs({
    key: ['translation-comparison', userId],
    calls: {
      access: (signal) => server.access(undefined, { signal }),
      async generate(request: ComparisonGenerateInput, requestId) {
        // The requestId is spread last, so nothing in the request can replace it.
        const job = await server.generate({ ...request, requestId });
        // The server may count its sound among the account's recordings.
        client.invalidateQueries({ queryKey: audioGeneratorKey(userId) });
        return job;
      },
      detail: (id, signal) => server.detail({ id }, { signal }),
      history: (cursor, signal) => server.history({ cursor }, { signal }),
      remove: (id) => server.delete({ id }),
    },
    failedText: () => getMessages().toolScreens.comparison.failedToast,
    onLeave: () => {},
  });
  const { result } = jobs;
  // Null means nothing was typed yet. The ?? lets a field the learner has emptied stay empty,
  // while || passes over an empty built sentence to the result.
  const text = typed ?? (builtSentence || result?.input.text || '');

  // What was compared in another language no longer answers the question.
  const comparedLanguage = useRef<PrimaryLanguageCode | null>(null);
  // Runs after each render, and the ref makes it act once per language. The first ready language
  // is just recorded, so opening the screen leaves nothing.
  useLayoutEffect(() => {
    if (!ready || comparedLanguage.current === language) return;
    if (comparedLanguage.current) jobs.leave();
    comparedLanguage.current = language;
  });

  const generate = async (request: ComparisonGenerateInput) => {
    // A job that did not start keeps its hand-over source for the next try, and the page stays
    // where it is.
    if (!(await jobs.start(request))) return;
    setVia(undefined);
    scrollToTop();
  };

  return {
    ...jobs,
    language,
    text,
    scrollRef,
    changeText(next: string) {
      jobs.touch();
      setText(next);
    },
    start(normalized: string) {
      // The same text as a finished result is sent as its id, and an edited or failed one as a new
      // text with the default voice.
      const isCompared = result?.status === 'succeeded' && result.input.text === normalized;
      return generate(
        isCompared
          ? { sourceId: result.id, language }
          : { text: normalized, voiceId: DEFAULT_AUDIO_VOICE_ID, language, ...(via && { via }) },
      );
    },
    /** In the language in which it failed. */
    retryFailed() {
      if (result) generate({ sourceId: result.id, language: result.input.targetLanguage });
    },
    async openHistory(id: string) {
      const job = await jobs.open(id);
      if (!job) return;
      // Typed text wins over the result's own, so without this an earlier entry would stay in the
      // field above the opened comparison.
      setText(job.input.text);
      scrollToTop();
    },
  };
}
