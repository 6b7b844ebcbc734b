/*
 * Shows the first results of a search as one flat list, in which headings and results are rows of
 * the same array. useSearchOverview turns the query into those rows and a list of tools; the tools
 * and the direct match stand in the list header, above the rows. A heading's button loads nothing
 * here but switches the scope through onSelectScope.
 */
import { FlatList, View } from 'react-native';
import { Skeleton } from '@/components/shared/status/skeleton';
import { ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { useT } from '@/i18n';
import { DirectMatch } from './direct-match';
import { ResultGroupHeading } from './result-group-heading';
import { useGutteredStyle } from './search-column';
import { SEARCH_LIST_CONTENT_STYLE, SEARCH_LIST_DRAWING } from './search-list-drawing';
import { type SearchResultHandlers, SearchResultItem } from './search-result-item';
import { searchRowKey } from './search-rows';
import type { SearchScope } from './search-scope-chips';
import { SearchEmptyState, SearchErrorState } from './search-states';
import { ToolRows } from './tool-rows';
import { useSearchOverview } from './use-search-results';

interface SearchOverviewListProps {
  query: string;
  handlers: SearchResultHandlers;
  /**
   * Gets a result type here, taken from the heading that was pressed; "all" is the scope in which
   * this list is itself shown.
   */
  onSelectScope: (scope: SearchScope) => void;
}

/** The first results of every type, group by group. */
export function SearchOverviewList({ query, handlers, onSelectScope }: SearchOverviewListProps) {
  const contentStyle = useGutteredStyle(SEARCH_LIST_CONTENT_STYLE);
  const { overview, rows, tools } = useSearchOverview(query);
  // Undefined until there is data, and the header then leaves the direct match out.
  const direct = overview.data?.direct;
  // The header is drawn even without rows, so tools can stand above the skeleton or the error. The
  // empty slot asks for pending first, then for an error, and only then takes the result as empty.
  // If tools are shown by then, the slot stays blank, because a message that nothing was found
  // would contradict them.
  return (
    <FlatList
      {...SEARCH_LIST_DRAWING}
      data={rows}
      keyExtractor={searchRowKey}
      renderItem={({ item }) =>
        item.kind === 'heading' ? (
          <ResultGroupHeading
            type={item.type}
            total={item.total}
            onMore={item.more ? () => onSelectScope(item.type) : undefined}
          />
        ) : (
          <SearchResultItem row={item} handlers={handlers} />
        )
      }
      contentContainerStyle={contentStyle}
      ListHeaderComponent={
        <>
          {tools.length > 0 && (
            <View className="mb-6">
              <ToolRows tools={tools} />
            </View>
          )}
          {direct && (
            <DirectMatch
              direct={direct}
              onOpenVocabulary={handlers.onOpenVocabulary}
              onOpenKana={handlers.onOpenKana}
            />
          )}
        </>
      }
      ListEmptyComponent={
        overview.isPending ? (
          <ResultGroupSkeleton />
        ) : overview.isError ? (
          <SearchErrorState onRetry={overview.refetch} />
        ) : tools.length === 0 ? (
          <SearchEmptyState />
        ) : null
      }
    />
  );
}

/**
 * Has the shape of a heading with a card of four rows, so that little moves when the first group
 * takes its place.
 */
function ResultGroupSkeleton() {
  return (
    <View className="gap-3">
      <Skeleton width={64} height={20} />
      <ListCardSkeleton rows={4} label={useT().search.searching} />
    </View>
  );
}
