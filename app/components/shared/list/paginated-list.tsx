/*
 * Wraps a `FlatList` with paging, pull to refresh and a footer that tells how the paging stands.
 * Pages and flags come from the caller; the list only reports that the end is near or that a
 * refresh is wanted. `useListEnd` stands between the scrolling and `onLoadMore`, so that a
 * changing footer doesn't ask for the same page again.
 */
import { type ReactElement, useEffect, useMemo, useRef } from 'react';
import { FlatList, type FlatListProps, Text, View } from 'react-native';
import { useI18n, useT } from '@/i18n';
import { ListRowSkeleton } from '../status/skeleton-shapes';
import { cjkFamilyFor } from '../text/font-families';
import { lightColors } from '../theme/theme';
import { RefreshControl } from './refresh-control';
import { useListEnd } from './use-list-end';

/**
 * Props that the component sets itself, taken out so that a caller can't pass them unnoticed.
 */
type OwnSettings =
  'data' | 'ListFooterComponent' | 'onEndReached' | 'onEndReachedThreshold' | 'onScroll' | 'refreshControl';

interface PaginatedListProps<Item> extends Omit<FlatListProps<Item>, OwnSettings> {
  data: readonly Item[];
  hasMore: boolean;
  loadingMore: boolean;
  onLoadMore: () => void;
  onRefresh: () => void;
  refreshing: boolean;
  /** Shown below the last item when nothing more exists. */
  endMessage?: string;
  /** A change, such as another filter, brings the list back to its top. */
  resetKey?: unknown;
  loadingMoreComponent?: ReactElement;
  /** In the place of a next page that couldn't load. */
  failedMoreComponent?: ReactElement | false;
}

/**
 * In view heights: in a view of 800 points, the end is near from 400 points on. `FlatList` and
 * `useListEnd` share it, so that both mean the same by near.
 */
const END_REACHED_SHARE = 0.5;
const refreshColors = [`${lightColors.brand}A6`];

/** Asks for the next page as the user nears the end. The screen's paged-list hook holds the pages. */
export function PaginatedList<Item>({
  data,
  hasMore,
  loadingMore,
  onLoadMore,
  onRefresh,
  refreshing,
  endMessage,
  resetKey,
  loadingMoreComponent,
  failedMoreComponent,
  ...list
}: PaginatedListProps<Item>) {
  const reference = useRef<FlatList<Item>>(null);
  useEffect(() => {
    // Without a key, the position is left alone.
    if (resetKey !== undefined) reference.current?.scrollToOffset({ offset: 0, animated: false });
  }, [resetKey]);

  // The hold against repeated asks goes by the identity of `data`. An array built anew on each
  // render would lift it, and a failing page could be asked for again and again.
  const end = useListEnd({
    items: data,
    loading: loadingMore,
    loadMore: hasMore ? onLoadMore : undefined,
    reach: (height) => height * END_REACHED_SHARE,
  });

  // An empty list has no end to announce; its empty component speaks for it.
  const ended = !hasMore && data.length > 0;
  // One footer at a time: loading hides an earlier failure, and a failure comes before the end
  // message.
  const footer = useMemo(() => {
    if (loadingMore) return <LoadingFooter>{loadingMoreComponent ?? <ListRowSkeleton />}</LoadingFooter>;
    if (failedMoreComponent) return <View className="items-center py-4">{failedMoreComponent}</View>;
    return endMessage && ended ? <EndFooter message={endMessage} /> : null;
  }, [loadingMore, loadingMoreComponent, failedMoreComponent, endMessage, ended]);

  return (
    <FlatList
      {...list}
      ref={reference}
      data={data}
      ListFooterComponent={footer}
      {...end}
      onEndReachedThreshold={END_REACHED_SHARE}
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={onRefresh}
          colors={refreshColors}
          tintColor={refreshColors[0]}
        />
      }
    />
  );
}

function LoadingFooter({ children }: { children: ReactElement }) {
  const { common } = useT();
  return (
    <View aria-label={common.loadingMore} className="pt-2 pb-4">
      {children}
    </View>
  );
}

function EndFooter({ message }: { message: string }) {
  const { locale } = useI18n();
  return (
    <View className="items-center py-5">
      <Text
        className="text-[12px] text-muted dark:text-muted-dark"
        style={{ fontFamily: cjkFamilyFor(locale, undefined, message) }}
      >
        {message}
      </Text>
    </View>
  );
}
