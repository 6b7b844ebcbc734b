/*
 * Gathers everything shown for a tapped word by chaining queries. A key word of the article
 * answers at once; otherwise the dictionary form may be asked for first, since it decides which
 * text the lookup sends. The word's detail follows once the lookup has settled, and examples and
 * related words load only while the meaning is showing. describeKnownWord merges whatever has
 * arrived so far, so the result fills in step by step over several renders.
 */
import { useQuery } from '@tanstack/react-query';
import { examplesForReading } from '@wendle/common';
import type { KeyVocabularyItem, Lookup } from '@wendle/common/contract';
import { useEffect } from 'react';
import { analytics } from '@/lib/analytics/analytics';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { shouldRetryQuery } from '@/lib/query-client';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { noteMarks, type ToldMarks } from '../learning/saved';
import { keyWordForTarget } from './key-word-for-target';
import { describeKnownWord, mayBePotential, readingInText, wordToAsk } from './known-word';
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
/**
 * One shared array, so that the default keeps its identity between renders.
 */
const NO_KEY_WORDS: readonly KeyVocabularyItem[] = [];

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
  // Depends on the text and not on the target object, so a new target with the same text isn't
  // counted twice in a row.
  useEffect(() => {
    if (targetText !== '') analytics.capture('word_lookup', { source: isArticle ? 'reader' : 'word_page' });
  }, [targetText, isArticle]);

  const local = target ? keyWordForTarget(keyVocabulary, targetText, target.segmentId) : undefined;
  // A key word needs no dictionary form. In an article only a word tapped in a segment asks for
  // one, elsewhere only a text that mayBePotential accepts.
  const wantsLemma = !local && (isArticle ? target?.segmentId !== undefined : mayBePotential(targetText));
  const lemma = useLemmaEntry(targetText, readingInText(target), language, wantsLemma && ready);
  // Lemma data is passed on only when it was wanted for this target. The text that comes out is
  // the one used by the queries below, and it may differ from targetText.
  const asked = wordToAsk(target, wantsLemma ? lemma.data : undefined, isArticle);
  const { text } = asked;

  // The key holds the place as well as the word, since the same word in another sentence may get
  // another answer. The user's id is in it because the answer carries that user's bookmark mark.
  // The query waits while a wanted lemma is pending, but a failed lemma no longer counts as
  // pending, so the lookup then goes on without it.
  const lookupQuery = useQuery({
    queryKey: [
      ...wordLookupQueryKey(source, text),
      target?.segmentId ?? target?.sentence,
      target?.start,
      asked.reading,
      user?.id,
      language,
    ],
    queryFn: ({ signal }): Promise<WordLookupResult> => {
      const word = { text, language, surface: target?.surface, reading: asked.reading };
      // Outside of articles the sentence itself is sent; an article needs only its slug and the
      // segment's id. The offset goes along only with the place it counts from.
      if (source.kind !== 'article') {
        const place = target?.sentence ? { sentence: target.sentence, start: target.start } : {};
        return noteMarks(mobileRpc.app.vocabulary.lookup({ ...word, ...place }, { signal }), marksOfLookup);
      }
      const place = target?.segmentId ? { segmentId: target.segmentId, start: target.start } : {};
      const request = mobileRpc.app.article.lookup({ ...word, ...place, slug: source.slug }, { signal });
      return noteMarks(request, marksOfLookup);
    },
    enabled: text !== '' && ready && !(wantsLemma && lemma.isPending),
    staleTime: STALE_MS,
    // On a dead line the dictionary's form was the first try, and nobody should wait for a fourth.
    retry: (retries, error) => shouldRetryQuery(lemma.isError ? retries + 1 : retries, error),
  });
  const { data: lookup, isPending, isError } = lookupQuery;
  // Waits until the lookup has an answer or has failed, so a failed lookup can still be filled in
  // from the detail.
  const { data: detail } = useWordDetail(text, language, signedIn, !isPending || isError);

  const word = describeKnownWord(target, { asked, local, lookup, detail }, language);

  const examplesQuery = useWordExamples(text, language, ready && showingMeaning);
  // The detail's examples stand in until the query answers. An answer with an empty list counts as
  // an answer and isn't replaced.
  const ofWord = examplesQuery.data?.examples ?? detail?.examples ?? [];
  const examples = word.reading ? examplesForReading(ofWord, word.reading, true) : ofWord;
  const { data: relations } = useWordRelations(
    { text, reading: word.mainReading, definitionEn: word.meaning, entryType: detail?.entryType },
    language,
    signedIn && showingMeaning,
  );

  // contextPending is true only while a signed-in reader waits for a tapped word in an article
  // that is neither a key word nor a function word. readingPending needs a word with characters
  // and no reading yet, so it ends as soon as any source supplies one.
  return {
    ...word,
    functionWord: target?.functionWord === true,
    lookupQuery,
    lookup,
    contextPending:
      isArticle && signedIn && target?.segmentId !== undefined && !local && !target.functionWord && isPending,
    detail,
    local,
    language,
    readingPending: word.reading === '' && word.hasCharacters && (isPending || lemma.isFetching),
    saved: savedWords.has(text),
    examples,
    examplesLoading: examplesQuery.isPending && examples.length === 0,
    synonyms: relations?.synonyms ?? [],
    antonyms: relations?.antonyms ?? [],
    definitionState: definitionStateOf(isError, lookup?.requiresAuth === true && !signedIn),
  };
}

/**
 * Reports the bookmark state that came with the answer under the answer's own text, which needn't
 * be the text that was tapped.
 */
const marksOfLookup = ({ text, isBookmarked }: Lookup): ToldMarks => ({ words: [[text, isBookmarked]] });

/**
 * Failure is checked first: a lookup that failed reads as an error even if an earlier answer asked
 * for sign-in.
 */
function definitionStateOf(failed: boolean, needsSignIn: boolean): 'ready' | 'error' | 'needs-sign-in' {
  if (failed) return 'error';
  return needsSignIn ? 'needs-sign-in' : 'ready';
}
