/*
 * Prepares the writing worksheet of a list of words as one cached query. Each word is prepared on
 * its own, all at the same time: the strokes of its characters are fetched, checked and laid out,
 * and the results are combined in the order of the words. One word that fails makes the whole
 * query fail.
 */
import { type QueryClient, useQuery } from '@tanstack/react-query';
import {
  combineWritingWorksheets,
  createWritingWorksheet,
  isWorksheetText,
  type WorksheetLabels,
  type WorksheetWord,
  type WritingWorksheet,
} from '@wendle/common/writing-worksheet';
import { useT } from '@/i18n';
import { useI18n } from '@/i18n/i18n-context';
import { strokeDataQueryOptions } from '../strokes/use-stroke-data';

const KEPT_MS = 300_000;

/** The worksheet of the words, each of which can be written. */
export function useWritingWorksheet(words: readonly WorksheetWord[]) {
  const { worksheet: labels } = useT();
  const { locale } = useI18n();
  // The labels aren't in the key; the locale stands for them.
  return useQuery({
    queryKey: [
      'writing-worksheet-v4',
      words.map(({ text, reading, definition }) => [text, reading, definition]),
      locale,
    ],
    queryFn: async ({ client, signal }) => {
      const worksheets = await Promise.all(
        words.map((word) => prepareWritingWorksheet(client, word, labels)),
      );
      // The stroke fetches don't get the signal, so a cancelled query is noticed only here.
      if (signal.aborted) throw new Error('Worksheet preparation cancelled');
      return combineWritingWorksheets(worksheets);
    },
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: KEPT_MS,
    retry: false,
  });
}

/** Strokes that are on the device need no network. */
export async function prepareWritingWorksheet(
  client: QueryClient,
  word: WorksheetWord,
  labels: WorksheetLabels,
): Promise<WritingWorksheet> {
  if (!isWorksheetText(word.text)) throw new Error('Invalid worksheet entry');
  // Array.from splits by code point, so a character made of two UTF-16 units stays whole.
  const glyphs = await Promise.all(
    Array.from(word.text, async (character) => {
      const data = await client.fetchQuery({ ...strokeDataQueryOptions(character), retry: false });
      if (data && !data.s.every(isStrokePath)) {
        throw new Error(`Malformed worksheet stroke paths: ${character}`);
      }
      return { character, data };
    }),
  );
  return createWritingWorksheet(word, glyphs, labels);
}

/**
 * "M10,20L3e-1 4" passes; a path with an arc ("A") or a blank one doesn't.
 */
const isStrokePath = (path: string) => path.trim() !== '' && /^[mlhvcsqtz\d\s.,+e-]+$/i.test(path);
