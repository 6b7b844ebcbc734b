import { useQueryClient } from '@tanstack/react-query';
import type { ReviewQuestion } from '@wendle/common/contract';
import { useEffect, useId } from 'react';
import { speechWarmup } from '@/lib/audio/speech-warmup';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { wordExamplesQuery } from '../../dictionary/use-word-examples';
import { type AppReviewMode, isOrderQuestion } from '../review-modes';
import { clipsToWarm, upcomingQuestions } from './review-clips';

/** Examples that were fetched ahead hold for a round. */
export const REVIEW_EXAMPLES_STALE_MS = 300_000;

/** Has at hand what the current question and the next ones need: their sound and their examples. */
export function useReviewWarmup(
  mode: AppReviewMode | undefined,
  question: ReviewQuestion | undefined,
  questionList: readonly ReviewQuestion[] | undefined,
): void {
  const scope = `review:${useId()}`;
  const client = useQueryClient();
  const { language, ready } = useLearningLanguageState();

  useEffect(() => {
    if (!mode || !question) {
      speechWarmup.release(scope);
      return;
    }
    const upcoming = upcomingQuestions(questionList, question);
    speechWarmup.warm(scope, clipsToWarm(mode, question, upcoming));
    if (!ready) return;
    for (const next of [question, ...upcoming.slice(0, 1)]) {
      if (isOrderQuestion(mode, next)) continue;
      client.prefetchQuery({
        ...wordExamplesQuery(next.wordText, language),
        staleTime: REVIEW_EXAMPLES_STALE_MS,
      });
    }
  }, [scope, client, mode, question, questionList, language, ready]);

  useEffect(() => () => speechWarmup.release(scope), [scope]);
}
