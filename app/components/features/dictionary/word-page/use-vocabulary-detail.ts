import { useQuery, useQueryClient } from '@tanstack/react-query';
import { examplesForReading } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { useEffect, useMemo } from 'react';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { useWordExamples } from '../use-word-examples';
import { useWordRelations } from '../use-word-relations';
import { useWordDetail } from '../word-detail-query';
import { mergeDetailExtras, needsDetailExtras } from './detail-extras';
import { isEntryReading, withPreferredReading } from './preferred-reading';
import { buildRelatedGroups } from './related-groups';

export interface ReadingTab {
  reading: string;
  definitionEn: string;
  /** Whether the word is usually read like this. */
  isEntry: boolean;
}

interface WordPageOptions {
  /** One of several readings of the word. */
  reading: string | undefined;
  /** Keeps the word among those that the user looked up. */
  recordLookup: boolean;
}

/** All that the page of a word shows. */
export function useVocabularyDetail(text: string, { reading, recordLookup }: WordPageOptions) {
  const messages = useT();
  const { status } = useAuthState();
  const signedIn = status === 'authenticated';
  const { language, ready } = useLearningLanguageState();
  const query = useWordDetail(text, language, signedIn, ready && status !== 'loading');
  const entry = query.data;

  const shown = useMemo(() => entry && withPreferredReading(entry, reading), [entry, reading]);
  const detail = shown?.detail;
  const preferredReading = shown?.preferred ? shown.detail.reading : undefined;
  useLookupRecord(detail?.written, signedIn && recordLookup);

  const extrasQuery = useQuery({
    queryKey: ['vocabulary-detail-extras', text, language, preferredReading ?? ''],
    queryFn: ({ signal }) =>
      mobileRpc.app.vocabulary.detailExtras(
        { text, language, ...(preferredReading && { reading: preferredReading }) },
        { signal },
      ),
    enabled: detail !== undefined && (preferredReading !== undefined || needsDetailExtras(detail)),
    staleTime: Number.POSITIVE_INFINITY,
  });
  // A chosen reading has surroundings of its own.
  const own = preferredReading ? undefined : detail;
  const extras = extrasQuery.data;
  const { related, relatedArticles } = useMemo(() => mergeDetailExtras(own, extras), [own, extras]);
  const { data: relations } = useWordRelations(
    {
      text,
      reading: detail?.reading ?? '',
      definitionEn: detail?.definitionEn ?? '',
      entryType: detail?.entryType,
    },
    language,
    signedIn && detail !== undefined,
  );
  const relatedGroups = useMemo(
    () => (detail ? buildRelatedGroups(detail, related, relations, messages) : []),
    [detail, related, relations, messages],
  );

  const ofReading = (examples: VocabularyDetail['examples'] = []) =>
    examplesForReading(examples, detail?.reading, !preferredReading);
  const ownExamples = ofReading(detail?.examples);
  const examplesQuery = useWordExamples(text, language, detail !== undefined && ownExamples.length === 0);
  const examples = ownExamples.length > 0 ? ownExamples : ofReading(examplesQuery.data?.examples);

  return {
    language,
    detail,
    readings: useMemo(() => readingTabs(entry), [entry]),
    failed: text === '' || (query.isError && entry === undefined),
    retry: query.refetch,
    relatedGroups,
    relatedLoading: extrasQuery.isFetching,
    relatedArticles,
    examples,
    examplesLoading: examplesQuery.isFetching && examples.length === 0,
    examplesLocked: examples.length === 0 && !signedIn && examplesQuery.data?.requiresAuth === true,
  };
}

/** The usual reading first. */
function readingTabs(entry: VocabularyDetail | undefined): ReadingTab[] {
  if (!entry || entry.pronunciations.length < 2) return [];
  return entry.pronunciations
    .map(({ reading, definitionEn }) => ({
      reading,
      definitionEn,
      isEntry: isEntryReading(entry, reading),
    }))
    .sort((a, b) => Number(b.isEntry) - Number(a.isEntry));
}

function useLookupRecord(written: string | undefined, wanted: boolean): void {
  const client = useQueryClient();
  useEffect(() => {
    if (!wanted || written === undefined) return;
    mobileRpc.app.vocabulary
      .recordLookup({ text: written })
      .then(() => client.invalidateQueries({ queryKey: ['vocabulary-recent-lookups'] }))
      .catch(() => {});
  }, [wanted, written, client]);
}
