import { useQuery } from '@tanstack/react-query';
import type { KeyWord, Lookup } from '@wendle/common/contract';
import { useEffect } from 'react';
import type { LookupTarget } from '@/components/features/reader/lookup-target';
import { analytics } from '@/lib/analytics/analytics';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { type LookupSource, wordLookupQueryKey } from './word-lookup-key';

/** What the lookup answers; an article's answer also names where the word was met. */
export type WordLookupResult = Lookup & { articleId?: string; articleVersionId?: string };

interface WordLookupInput {
  target: LookupTarget | null;
  source: LookupSource;
  keyVocabulary?: readonly KeyWord[];
  savedWords: ReadonlySet<string>;
}

const STALE_MS = 300_000;
const NO_KEY_WORDS: readonly KeyWord[] = [];
const KANA_READING = /^[\p{Script=Hiragana}\p{Script=Katakana}ー]+$/u;

/** All that is known of a tapped word: first what the article tells, then what the server adds. */
export function useWordLookup({ target, source, keyVocabulary = NO_KEY_WORDS, savedWords }: WordLookupInput) {
  const { status, user } = useAuthState();
  const { language, ready } = useLearningLanguageState();
  const signedIn = status === 'authenticated';
  const text = target?.text ?? '';
  const local = target ? keyWordForTarget(keyVocabulary, text, target.segmentId) : undefined;
  const targetReading = target?.reading?.trim() ?? '';
  const kanaReading = KANA_READING.test(targetReading) ? targetReading : undefined;

  const isArticle = source.kind === 'article';
  useEffect(() => {
    if (text !== '') analytics.capture('word_lookup', { source: isArticle ? 'reader' : 'word_page' });
  }, [text, isArticle]);

  const { data, isError, isPending, refetch } = useQuery({
    queryKey: [
      ...wordLookupQueryKey(source, text),
      target?.segmentId,
      target?.start,
      kanaReading,
      user?.id,
      language,
    ],
    queryFn: ({ signal }): Promise<WordLookupResult> => {
      const word = { text, language, surface: target?.surface, reading: kanaReading };
      if (source.kind !== 'article') return mobileRpc.app.vocabulary.lookup(word, { signal });
      const place = target?.segmentId ? { segmentId: target.segmentId, start: target.start } : {};
      return mobileRpc.app.article.lookup({ ...word, ...place, slug: source.slug }, { signal });
    },
    enabled: text !== '' && ready,
    staleTime: STALE_MS,
  });

  const localMeaning =
    local && (local.definitionLanguage ?? language) === language ? local.definitionEn.trim() : '';
  return {
    text,
    surface: target?.surface === text ? undefined : target?.surface,
    inflections: target?.inflections ?? [],
    functionWord: target?.functionWord === true,
    isKeyWord: local !== undefined,
    reading: data?.reading || kanaReading || local?.reading || '',
    meaning: data?.definitionEn || localMeaning,
    contextMeaning: data?.contextDefinitionEn || local?.contextDefinition[language]?.trim() || '',
    lookup: data,
    loading: isPending,
    failed: isError,
    retry: refetch,
    /** There is no definition yet, and one is written only for a user. */
    needsSignIn: data?.requiresAuth === true && !signedIn,
    saved: savedWords.has(text) || data?.isBookmarked === true,
  };
}

export type WordLookup = ReturnType<typeof useWordLookup>;

/** The article's own entry for a word: of the tapped segment, or any where none is named. */
export const keyWordForTarget = (
  keyVocabulary: readonly KeyWord[],
  text: string,
  segmentId?: string,
): KeyWord | undefined =>
  keyVocabulary.find(
    (item) =>
      item.displayText === text &&
      (segmentId === undefined || segmentId === 'title' || item.segmentId === segmentId),
  );
