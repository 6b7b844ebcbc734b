import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useDebouncedValue } from '@/lib/use-debounced-value';
import { useStableCallback } from '@/lib/use-stable-callback';
import { type RecentSearchStore, useRecentSearches } from './recent-searches';

/** A search screen's field, the query that its text has come to rest on, and the texts of earlier searches. */
export function useSearchField(store: RecentSearchStore) {
  const inputRef = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const query = useDebouncedValue(text.trim());
  const { recent, remember, clear } = useRecentSearches(store);
  const pick = useStableCallback((picked: string) => {
    setText(picked);
    inputRef.current?.blur();
  });
  return {
    field: { inputRef, query: text, onChangeQuery: setText, onSubmit: () => remember(text) },
    query,
    recent: { recent, onPick: pick, onClearRecent: clear },
    remember,
  };
}
