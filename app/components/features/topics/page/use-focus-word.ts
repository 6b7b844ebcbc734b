import { type RefObject, useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useStableCallback } from '@/lib/use-stable-callback';
import type { TopicListRow } from './topic-list-rows';

const SCROLL_AFTER_MS = 350;
const HIGHLIGHT_MS = 6_000;
const TRY_AGAIN_MS = 200;
/** Down the list's height. */
const PLACE = 0.35;

/**
 * Brings the word for which a page was opened into view, and lets it stand out for a moment. A fresh topic
 * in the place of a kept one begins anew, unless somebody scrolls already.
 */
export function useFocusWord(
  list: RefObject<FlatList<TopicListRow> | null>,
  rows: readonly TopicListRow[],
  focusWord: string | undefined,
  placeholder: boolean,
) {
  const [highlighted, setHighlighted] = useState(focusWord);
  const scrolledByHand = useRef(false);
  const isListed = rows.some((row) => row.type === 'word' && row.word.text === focusWord);
  const found = useRef(false);
  found.current ||= isListed;

  const scrollToWord = useStableCallback(() => {
    const index = rows.findIndex((row) => row.type === 'word' && row.word.text === focusWord);
    if (index === -1 || scrolledByHand.current) return;
    list.current?.scrollToIndex({ index, viewPosition: PLACE, animated: true });
  });

  const isFound = found.current;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the fresh topic schedules both again.
  useEffect(() => {
    if (!isFound) return;
    const scroll = setTimeout(scrollToWord, SCROLL_AFTER_MS);
    const end = setTimeout(() => setHighlighted(undefined), HIGHLIGHT_MS);
    return () => {
      clearTimeout(scroll);
      clearTimeout(end);
    };
  }, [isFound, placeholder, scrollToWord]);

  return {
    highlighted,
    onScrollBeginDrag: () => {
      scrolledByHand.current = true;
    },
    /** The list hasn't been laid out that far: it goes near, and then to the word. */
    onScrollToIndexFailed: ({ index, averageItemLength }: { index: number; averageItemLength: number }) => {
      list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      setTimeout(scrollToWord, TRY_AGAIN_MS);
    },
  };
}
