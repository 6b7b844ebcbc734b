/*
 * Shows a post's words as pills, each with its reading once that is fetched. useReadings runs a
 * dictionary query for each word beside the list, so the words stand at once and the readings
 * follow as they come. A press only reports the word through onLookUp, and the caller's savedWords
 * decides the colour of a pill.
 */
import { useQueries } from '@tanstack/react-query';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { readingLabel } from '@/lib/reading-label';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { wordDetailQuery } from '../../dictionary/word-detail-query';
import { SectionTitle } from './section-title';

interface BlogRelatedVocabularyProps {
  /**
   * Words serve as keys of the pills, so they have to differ from each other.
   */
  words: readonly string[];
  savedWords: ReadonlySet<string>;
  onLookUp: (word: string) => void;
}

/** The words that the post teaches. */
export function BlogRelatedVocabulary({ words, savedWords, onLookUp }: BlogRelatedVocabularyProps) {
  const { post, document } = useT().blog;
  // Called before the empty check because it is a hook; without words it makes no queries.
  const readings = useReadings(words);
  if (words.length === 0) return null;
  return (
    <View>
      <SectionTitle>{post.relatedVocabulary}</SectionTitle>
      <Text className="mt-1 text-[13px] text-muted dark:text-muted-dark">{post.relatedVocabularyHint}</Text>
      <View className="mt-3 flex-row flex-wrap gap-2">
        {words.map((word, index) => (
          <Pressable
            key={word}
            role="button"
            aria-label={document.lookUp(word)}
            onPress={() => onLookUp(word)}
            className={cn(
              'min-h-10 flex-row items-center gap-1.5 rounded-pill px-3.5 py-1.5 active:opacity-70',
              savedWords.has(word)
                ? 'bg-brand-soft dark:bg-brand-soft-dark'
                : 'bg-surface dark:bg-surface-dark',
            )}
          >
            <Text lang="ja" className="font-semibold text-[16px] text-ink dark:text-ink-dark">
              {word}
            </Text>
            <Reading text={readingLabel(word, readings[index])} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

function Reading({ text }: { text: string }) {
  // Rendering nothing also spares the gap beside the word.
  if (text === '') return null;
  return (
    <Text lang="ja" className="text-[12px] text-muted dark:text-muted-dark">
      {text}
    </Text>
  );
}

/** Empty until they are known. */
function useReadings(words: readonly string[]): string[] {
  // No query runs until ready is true, since the language goes into each of them.
  const { language, ready } = useLearningLanguageState();
  const signedIn = useAuthState().status === 'authenticated';
  // enabled comes after the spread, so it replaces any value from wordDetailQuery.
  return useQueries({
    queries: words.map((word) => ({
      ...wordDetailQuery(word, language, signedIn),
      enabled: ready && word !== '',
    })),
    // Results keep the order of the queries, so readings[index] above belongs to words[index]. A
    // word without data gives ''.
    combine: (details) => details.map(({ data }) => data?.reading ?? ''),
  });
}
