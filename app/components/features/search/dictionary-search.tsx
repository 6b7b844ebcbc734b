import type { SearchVocabularyHit } from '@wendle/common/contract';
import { useRouter } from 'expo-router';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { wordSearchParams } from '../dictionary/word-params';
import { DictionaryResults } from './dictionary-results';
import { DictionarySearchHome } from './dictionary-search-home';
import { dictionaryRecentSearches } from './recent-searches';
import { SearchBar } from './search-bar';
import { useSearchField } from './use-search-field';

/** The dictionary's field, and below it what was found or looked up before. */
export function DictionarySearch({ onCancel }: { onCancel: () => void }) {
  const { search } = useT().vocabulary;
  const { push } = useRouter();
  const { field, query, recent, remember } = useSearchField(dictionaryRecentSearches);
  const openWord = useStableCallback(({ written, variantReading }: SearchVocabularyHit) =>
    push({ pathname: '/vocabulary/[text]', params: wordSearchParams(written, variantReading) }),
  );
  const openResult = useStableCallback((hit: SearchVocabularyHit) => {
    remember(query);
    openWord(hit);
  });
  return (
    <>
      <SearchBar
        {...field}
        placeholder={search.placeholder}
        inputLabel={search.inputLabel}
        onCancel={onCancel}
      />
      {query === '' ? (
        <DictionarySearchHome {...recent} onOpenWord={openWord} />
      ) : (
        <DictionaryResults query={query} onOpenWord={openResult} />
      )}
    </>
  );
}
