import { isJlptLevel, type JlptLevel } from '@wendle/common';
import type { SearchVocabularyHit } from '@wendle/common/contract';
import type { TypingSource } from '@wendle/common/typing-practice';
import { useMemo, useState } from 'react';
import { useDebouncedValue } from '@/lib/use-debounced-value';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useDictionarySearch } from '../../search/use-dictionary-search';
import { useTypingDeck } from '../../typing/practice/typing-queries';
import { deckItemPick, isPickableWord, pickableOnce, type SentencePick } from './sentence-picks';

export const PICKER_TABS = ['bookmarks', 'mistakes', 'jlpt', 'search'] as const;
export type PickerTab = (typeof PICKER_TABS)[number];

const SEARCH_REST_MS = 300;

/** The words that one of the four sources offers. */
export function usePickerWords(firstLevel: JlptLevel | undefined) {
  const language = useLearningLanguage();
  const [tab, setTab] = useState<PickerTab>('bookmarks');
  const [level, setLevel] = useState<JlptLevel>(firstLevel ?? 'N5');
  const [group, setGroup] = useState(1);
  const [search, setSearch] = useState('');
  const query = useDebouncedValue(search.trim(), SEARCH_REST_MS);

  const isSearch = tab === 'search';
  const deck = useTypingDeck(deckSource(tab, level, group), { language, signedIn: true, enabled: !isSearch });
  const found = useDictionarySearch(isSearch ? query : '');
  const items = useMemo(
    () =>
      isSearch
        ? found.rows.flatMap((row) => (row.kind === 'word' ? hitPicks(row.hit) : []))
        : pickableOnce(deck.data?.items.map(deckItemPick) ?? []),
    [isSearch, found.rows, deck.data],
  );

  return {
    tab,
    level,
    group,
    search,
    query,
    items: isSearch && query === '' ? [] : items,
    groupCount: tab === 'bookmarks' || tab === 'jlpt' ? (deck.data?.groupCount ?? 1) : 1,
    loading: isSearch ? query !== '' && found.pending && !found.failed : deck.isPending,
    failed: isSearch ? query !== '' && found.failed : deck.isError && !deck.data,
    retry: () => (isSearch ? found.retry() : deck.refetch()),
    setGroup,
    setSearch,
    chooseTab(next: PickerTab) {
      setTab(next);
      setGroup(1);
    },
    chooseLevel(next: JlptLevel) {
      setLevel(next);
      setGroup(1);
    },
  };
}

function deckSource(tab: PickerTab, level: JlptLevel, group: number): TypingSource {
  if (tab === 'jlpt') return { type: 'jlpt', level, group };
  return tab === 'mistakes' ? { type: 'mistakes' } : { type: 'bookmarks', group };
}

/** None for what the dictionary doesn't have yet. */
function hitPicks({
  id,
  written,
  reading,
  definitionEn,
  jlptLevel,
  candidate,
}: SearchVocabularyHit): SentencePick[] {
  if (candidate || !isPickableWord(written)) return [];
  return [
    {
      text: written,
      vocabularyId: String(id) || null,
      reading,
      definition: definitionEn,
      jlptLevel: isJlptLevel(jlptLevel) ? jlptLevel : null,
    },
  ];
}
