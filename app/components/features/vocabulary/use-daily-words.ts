import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { type DailyWord, fetchDailyVocabulary } from '@/lib/articles/daily-vocabulary';
import { useLearningLanguageState } from '@/lib/use-learning-language';

/** The kanji, the word and the expression of the day, and whatever else the day has. */
export function useDailyWords(): UseQueryResult<DailyWord[]> {
  const { language, ready } = useLearningLanguageState();
  return useQuery({
    queryKey: ['vocabulary-daily', language],
    queryFn: ({ signal }) => fetchDailyVocabulary(language, signal),
    enabled: ready,
  });
}
