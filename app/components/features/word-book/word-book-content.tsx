import type { SavedWord } from '@wendle/common/contract';
import { router } from 'expo-router';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { goHome } from '@/components/shared/layout/go-home';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { StateView } from '@/components/shared/status/state-view';
import { useI18n, useT } from '@/i18n';
import { formatNextReview } from '@/lib/format-next-review';
import type { PaginatedListState } from '@/lib/use-paginated-list';
import { useReviewSettings } from '@/lib/use-review-settings';
import { useWordBookActions } from './use-word-book-actions';
import { useWordBookList } from './use-word-book-list';
import { WordActionsSheet } from './word-actions-sheet';
import { matchesWordBookFilter, type WordBookFilter } from './word-book-filter';
import { WordBookSkeleton } from './word-book-skeleton';
import { WordBookSummary } from './word-book-summary';
import { WordList } from './word-list';

/** A filter goes on loading until so many words pass it. */
const FILLED = 12;

export function WordBookContent({ initialFilter }: { initialFilter: WordBookFilter }) {
  const { messages, localeTag } = useI18n();
  const { wordBook } = messages;
  const [filter, setFilter] = useState(initialFilter);
  const list = useWordBookList();
  const words = useMemo(
    () => list.items.filter((word) => matchesWordBookFilter(word, filter)),
    [list.items, filter],
  );
  useFilledFilter(list, filter === 'all' ? Number.POSITIVE_INFINITY : words.length);
  const { data: review, refetch: refetchReview } = useReviewSettings();
  const speech = useSpeech();
  const { handleAction, playWord } = useWordBookActions(speech);
  const [chosen, setChosen] = useState<SavedWord | null>(null);
  const [actionsShown, setActionsShown] = useState(false);
  const showActions = useCallback((word: SavedWord) => {
    setChosen(word);
    setActionsShown(true);
  }, []);

  if (list.loading) return <WordBookSkeleton />;
  if (list.items.length === 0)
    return list.error ? (
      <LoadFailed texts={wordBook} onRetry={list.refresh} />
    ) : (
      <StateView
        icon="word-book"
        title={wordBook.empty}
        detail={wordBook.emptyDetail}
        actionLabel={wordBook.readSomething}
        onAction={goHome}
      />
    );
  return (
    <>
      <WordList
        list={list}
        words={words}
        refreshHeader={refetchReview}
        statusOf={speech.statusOf}
        onPlay={playWord}
        onMore={showActions}
        header={
          <WordBookSummary
            total={list.total}
            dueCount={review?.dueCount}
            nextReviewLabel={formatNextReview(review?.nextReviewAt, messages.wordBook.nextReview, localeTag)}
            filter={filter}
            onFilterChange={setFilter}
            onStartReview={startReview}
          />
        }
        empty={<EmptyFilter filter={filter} />}
      />
      <WordActionsSheet
        item={chosen}
        visible={actionsShown}
        onClose={() => setActionsShown(false)}
        onAction={handleAction}
      />
    </>
  );
}

const startReview = () => router.push('/review');

/** Few words may pass a filter: the next page comes until they fill the screen. */
function useFilledFilter(
  { hasMore, loading, loadingMore, error, loadMore }: PaginatedListState<SavedWord>,
  shown: number,
): void {
  const isDue = shown < FILLED && hasMore && !loading && !loadingMore && !error;
  useEffect(() => {
    if (isDue) loadMore();
  }, [isDue, loadMore]);
}

function EmptyFilter({ filter }: { filter: WordBookFilter }) {
  const { wordBook } = useT();
  return filter === 'mastered' ? (
    <StateView
      compact
      icon="medal"
      tone="accent"
      title={wordBook.emptyMastered}
      detail={wordBook.emptyMasteredDetail}
    />
  ) : (
    <StateView
      compact
      icon="trophy"
      tone="success"
      title={wordBook.emptyLearning}
      detail={wordBook.emptyLearningDetail}
    />
  );
}
