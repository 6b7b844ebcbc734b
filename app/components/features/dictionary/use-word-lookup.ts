import { useQuery } from '@tanstack/react-query';
import { baseOfPotential, hasKanji, saysPotential } from '@wendle/common';
import type { KeyVocabularyItem, Lookup } from '@wendle/common/contract';
import { useEffect } from 'react';
import { analytics } from '@/lib/analytics/analytics';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { noteMarks, type ToldMarks } from '../learning/saved';
import { firstPaintMeaning } from './first-paint-meaning';
import { keyWordForTarget } from './key-word-for-target';
import type { LookupTarget } from './lookup-target';
import { useLemmaEntry } from './use-lemma-entry';
import { useWordExamples } from './use-word-examples';
import { useWordRelations } from './use-word-relations';
import { useWordDetail } from './word-detail-query';
import { type LookupSource, wordLookupQueryKey } from './word-lookup-key';

/** What the lookup answers; an article's answer also names where the word was met. */
export type WordLookupResult = Lookup & { articleId?: string; articleVersionId?: string };

interface WordLookupInput {
  target: LookupTarget | null;
  source: LookupSource;
  keyVocabulary?: readonly KeyVocabularyItem[];
  savedWords: ReadonlySet<string>;
  /** Whether there is room for examples and related words. */
  showingMeaning: boolean;
}

export type WordLookupState = ReturnType<typeof useWordLookup>;

const STALE_MS = 300_000;
const NO_KEY_WORDS: readonly KeyVocabularyItem[] = [];
const KANA_READING = /^[\p{Script=Hiragana}\p{Script=Katakana}ー]+$/u;

/** All that is known of a tapped word: at once what the article tells, then what the server adds. */
export function useWordLookup({
  target,
  source,
  keyVocabulary = NO_KEY_WORDS,
  savedWords,
  showingMeaning,
}: WordLookupInput) {
  const { status, user } = useAuthState();
  const signedIn = status === 'authenticated';
  const { language, ready: languageReady } = useLearningLanguageState();
  const ready = languageReady && status !== 'loading';
  const isArticle = source.kind === 'article';
  const targetText = target?.text ?? '';
  useEffect(() => {
    if (targetText !== '') analytics.capture('word_lookup', { source: isArticle ? 'reader' : 'word_page' });
  }, [targetText, isArticle]);

  const local = target ? keyWordForTarget(keyVocabulary, targetText, target.segmentId) : undefined;
  const targetReading = target?.reading?.trim() ?? '';
  const askedReading = KANA_READING.test(targetReading) ? targetReading : undefined;

  // What one can do, 乗れる, is explained by its verb wherever it stands.
  const mayBePotential = baseOfPotential(targetText) !== null;
  const wantsLemma = !local && (isArticle ? target?.segmentId !== undefined : mayBePotential);
  const lemma = useLemmaEntry(targetText, askedReading, language, wantsLemma && ready);
  const found = wantsLemma ? lemma.data : undefined;
  const isVerbOfTarget =
    found && (saysPotential(targetText, found.written) || saysPotential(targetText, found.reading));
  const lemmaEntry = isArticle || isVerbOfTarget ? found : undefined;
  const text = lemmaEntry?.written || targetText;
  const kanaReading = isVerbOfTarget ? found.reading : askedReading;

  const lookupQuery = useQuery({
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
      if (source.kind !== 'article')
        return noteMarks(mobileRpc.app.vocabulary.lookup(word, { signal }), marksOfLookup);
      const place = target?.segmentId ? { segmentId: target.segmentId, start: target.start } : {};
      const request = mobileRpc.app.article.lookup({ ...word, ...place, slug: source.slug }, { signal });
      return noteMarks(request, marksOfLookup);
    },
    enabled: text !== '' && ready && !(wantsLemma && lemma.isPending),
    staleTime: STALE_MS,
  });
  const { data: lookup, isPending, isError } = lookupQuery;
  const { data: detail } = useWordDetail(text, language, signedIn, !isPending || isError);

  const meaning =
    lookup?.definitionEn || firstPaintMeaning(language, local, lemmaEntry) || detail?.definitionEn || '';
  const reading =
    lookup?.reading || kanaReading || local?.reading || lemmaEntry?.reading || detail?.reading || '';
  const isReadingOfText = lookup?.readingSource === 'context' || kanaReading !== undefined;

  const examplesQuery = useWordExamples(text, language, ready && showingMeaning);
  const examples = examplesQuery.data?.examples ?? detail?.examples ?? [];
  const { data: relations } = useWordRelations(
    {
      text,
      reading: (isReadingOfText && reading) || detail?.reading || reading,
      definitionEn: meaning,
      entryType: detail?.entryType,
    },
    language,
    signedIn && showingMeaning,
  );

  const form = target?.surface || targetText;
  const isPotential = saysPotential(form, text) || saysPotential(form, reading);
  const surface = form !== text && (target?.surface || isPotential) ? form : undefined;
  const inflections = [...(isPotential ? (['potential'] as const) : []), ...(target?.inflections ?? [])];
  return {
    text,
    surface,
    inflections: surface === undefined ? [] : inflections,
    functionWord: target?.functionWord === true,
    lookupQuery,
    lookup,
    contextPending:
      isArticle && signedIn && target?.segmentId !== undefined && !local && !target.functionWord && isPending,
    localContext: local?.contextDefinition[language]?.trim() ?? '',
    detail,
    local,
    meaning,
    language,
    reading,
    readingPending: reading === '' && hasKanji(text) && (isPending || lemma.isFetching),
    saved: savedWords.has(text),
    hasCharacters: hasKanji(text),
    examples,
    examplesLoading: examplesQuery.isPending && examples.length === 0,
    synonyms: relations?.synonyms ?? [],
    antonyms: relations?.antonyms ?? [],
    definitionState: definitionStateOf(isError, lookup?.requiresAuth === true && !signedIn),
  };
}

const marksOfLookup = ({ text, isBookmarked }: Lookup): ToldMarks => ({ words: [[text, isBookmarked]] });

function definitionStateOf(failed: boolean, needsSignIn: boolean): 'ready' | 'error' | 'needs-sign-in' {
  if (failed) return 'error';
  return needsSignIn ? 'needs-sign-in' : 'ready';
}
