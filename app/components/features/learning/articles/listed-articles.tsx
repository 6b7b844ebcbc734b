/*
 * Shows a paged list of articles, or exactly one of three things in its place: the skeleton, a
 * failure with a retry, or an empty state that leads to another page. The caller owns the data and
 * the look of a row, while this component picks the state and sets margins and paging.
 */
import type { ReactElement } from 'react';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { goHome } from '@/components/shared/layout/go-home';
import { StackColumn, useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { PaginatedList } from '@/components/shared/list/paginated-list';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { StateView } from '@/components/shared/status/state-view';
import type { ArticlePage } from '@/lib/places/main-tab-model';
import { requestMainTab } from '@/lib/places/main-tab-requests';
import type { PaginatedListState } from '@/lib/use-paginated-list';
import { useSafeAreaInsets } from '@/platform/safe-area';

interface ListedArticlesProps<Item> {
  list: PaginatedListState<Item>;
  texts: {
    loadFailed: string;
    loadFailedDetail: string;
    retry: string;
    emptyTitle: string;
    emptyDetail: string;
    emptyAction: string;
    end: string;
  };
  emptyIcon: AppIconName;
  /** Where the learner finds what an empty list lacks. */
  emptyPage: ArticlePage;
  skeleton: ReactElement;
  /**
   * The place follows the items loaded so far: a single item is both first and last, and when
   * another page arrives the last place moves on to the new final row.
   */
  renderRow: (item: Item, place: { first: boolean; last: boolean }) => ReactElement;
}

/** A list of the learner's articles, or what stands in its place. */
export function ListedArticles<Item extends { id: string }>({
  list,
  texts,
  emptyIcon,
  emptyPage,
  skeleton,
  renderRow,
}: ListedArticlesProps<Item>) {
  // The gutter goes into the scrolled content rather than around the list, which is why
  // OwnListGate adds no padding of its own for a signed-in learner.
  const { gutter } = useStackScreenLayout();
  // The bottom inset counts as at least 16 before 24 is added: an inset of 34 gives 58, and 0
  // gives 40.
  const { bottom } = useSafeAreaInsets();
  const { items } = list;
  // Checked before the length, because a list that is still loading may have no items and would
  // otherwise be announced as empty.
  if (list.loading) return <StackColumn>{skeleton}</StackColumn>;
  // The error matters just when there is nothing to show; rows that are already loaded stay on
  // screen after a failure.
  if (items.length === 0)
    return (
      <StackColumn className="pt-2">
        {list.error ? (
          <LoadFailed texts={texts} onRetry={list.refresh} />
        ) : (
          <StateView
            icon={emptyIcon}
            title={texts.emptyTitle}
            detail={texts.emptyDetail}
            actionLabel={texts.emptyAction}
            onAction={() => {
              requestMainTab({ tab: 'index', articlePage: emptyPage });
              goHome();
            }}
          />
        )}
      </StackColumn>
    );
  return (
    <PaginatedList
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) =>
        renderRow(item, { first: index === 0, last: index === items.length - 1 })
      }
      hasMore={list.hasMore}
      loadingMore={list.loadingMore}
      refreshing={list.refreshing}
      onLoadMore={list.loadMore}
      onRefresh={list.refresh}
      endMessage={texts.end}
      initialNumToRender={10}
      maxToRenderPerBatch={8}
      windowSize={7}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        paddingHorizontal: gutter,
        paddingTop: 8,
        paddingBottom: Math.max(bottom, 16) + 24,
      }}
    />
  );
}
