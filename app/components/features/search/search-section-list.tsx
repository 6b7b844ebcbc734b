/*
 * Lists the results of a single type and fetches further pages as the end comes near.
 * useSearchSection supplies the query state and the rows of the loaded pages, and useListEnd turns
 * them into props for the FlatList.
 */
import type { SearchResultType } from '@wendle/common';
import { FlatList, View } from 'react-native';
import { useListEnd } from '@/components/shared/list/use-list-end';
import { ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { useT } from '@/i18n';
import { useGutteredStyle } from './search-column';
import { SEARCH_LIST_CONTENT_STYLE, SEARCH_LIST_DRAWING, searchListReach } from './search-list-drawing';
import { type SearchResultHandlers, SearchResultItem } from './search-result-item';
import { searchRowKey } from './search-rows';
import { SearchEmptyState, SearchErrorState } from './search-states';
import { useSearchSection } from './use-search-results';

interface SearchSectionListProps {
  type: SearchResultType;
  query: string;
  handlers: SearchResultHandlers;
}

/** Every result of one type. */
export function SearchSectionList({ type, query, handlers }: SearchSectionListProps) {
  const { searching } = useT().search;
  const contentStyle = useGutteredStyle(SEARCH_LIST_CONTENT_STYLE);
  const { section, rows } = useSearchSection(type, query);
  // Without a next page there is no loadMore to call. isFetching is true for any fetch, a refetch
  // included, and not just for the next page. The reach is a share of the height, so 800 gives
  // 320.
  const end = useListEnd({
    items: rows,
    loading: section.isFetching,
    loadMore: section.hasNextPage ? section.fetchNextPage : undefined,
    reach: searchListReach,
  });
  // The props in end are spread after the shared drawing settings and win where both set the same
  // one. The skeleton in the footer is for a next page; the first load has no rows yet and shows
  // the larger one in the empty slot.
  return (
    <FlatList
      {...SEARCH_LIST_DRAWING}
      data={rows}
      keyExtractor={searchRowKey}
      renderItem={({ item }) => <SearchResultItem row={item} handlers={handlers} />}
      contentContainerStyle={contentStyle}
      {...end}
      ListFooterComponent={section.isFetchingNextPage ? <NextPageSkeleton /> : null}
      ListEmptyComponent={
        section.isPending ? (
          <ListCardSkeleton rows={6} label={searching} />
        ) : section.isError ? (
          <SearchErrorState onRetry={section.refetch} />
        ) : (
          <SearchEmptyState />
        )
      }
    />
  );
}

/**
 * Stands below rows that are already there, so one row without a label is enough.
 */
export const NextPageSkeleton = () => (
  <View className="pt-3">
    <ListCardSkeleton rows={1} />
  </View>
);
