import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { type DailyWord, fetchDailyVocabulary } from '@/lib/articles/daily-vocabulary';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { useLocalDate } from '@/lib/use-local-date';
import { noteMarks } from '../learning/saved';

/** The kanji, the word and the expression of the day, and whatever else the day has. */
export function useDailyWords(): UseQueryResult<DailyWord[]> {
  const { language, ready } = useLearningLanguageState();
  const localDate = useLocalDate();
  return useQuery({
    queryKey: ['vocabulary-daily', language, localDate],
    queryFn: ({ signal }) =>
      noteMarks(fetchDailyVocabulary(language, signal), (words) => ({
        words: words.map(({ word, wasSaved = false }) => [word, wasSaved]),
      })),
    enabled: ready,
  });
}
