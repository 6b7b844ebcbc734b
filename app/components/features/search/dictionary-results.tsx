import type { SearchVocabularyHit } from '@wendle/common/contract';
import { FlatList } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { CardPiece } from '@/components/shared/list/card-piece';
import { useListEnd } from '@/components/shared/list/use-list-end';
import { Pressable } from '@/components/shared/press/pressable';
import { ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { type DictionaryGroupName, type DictionaryResultRow, trailingGroup } from './dictionary-result-rows';
import { useGutteredStyle } from './search-column';
import { SEARCH_LIST_CONTENT_STYLE, SEARCH_LIST_DRAWING, searchListReach } from './search-list-drawing';
import { searchRowKey } from './search-rows';
import { NextPageSkeleton } from './search-section-list';
import { SearchEmptyState, SearchErrorState } from './search-states';
import { useDictionarySearch } from './use-dictionary-search';
import { VocabularyWordRow } from './vocabulary-word-row';

interface DictionaryResultsProps {
  query: string;
  onOpenWord: (hit: SearchVocabularyHit) => void;
}

export function DictionaryResults({ query, onOpenWord }: DictionaryResultsProps) {
  const { search } = useT().vocabulary;
  const contentStyle = useGutteredStyle(SEARCH_LIST_CONTENT_STYLE);
  const { rows, pending, failed, loadingMore, retry, loadMore } = useDictionarySearch(query);
  const lastGroup = trailingGroup(rows);
  const end = useListEnd({
    items: rows,
    loading: loadingMore,
    loadMore: lastGroup ? () => loadMore(lastGroup) : undefined,
    reach: searchListReach,
  });
  return (
    <FlatList
      {...SEARCH_LIST_DRAWING}
      data={rows}
      keyExtractor={searchRowKey}
      renderItem={({ item }) => <DictionaryRow row={item} onOpenWord={onOpenWord} onLoadMore={loadMore} />}
      contentContainerStyle={contentStyle}
      {...end}
      ListFooterComponent={loadingMore ? <NextPageSkeleton /> : null}
      ListEmptyComponent={
        pending ? (
          <ListCardSkeleton rows={6} label={search.searching} />
        ) : failed ? (
          <SearchErrorState title={search.errorTitle} detail={search.errorDetail} onRetry={retry} />
        ) : (
          <SearchEmptyState title={search.emptyTitle} detail={search.emptyDetail} />
        )
      }
    />
  );
}

interface DictionaryRowProps {
  row: DictionaryResultRow;
  onOpenWord: (hit: SearchVocabularyHit) => void;
  onLoadMore: (group: DictionaryGroupName) => void;
}

function DictionaryRow({ row, onOpenWord, onLoadMore }: DictionaryRowProps) {
  const { search } = useT().vocabulary;
  switch (row.kind) {
    case 'heading':
      return (
        <Text
          role="heading"
          className={cn(
            'mb-2.5 font-bold text-[15px] text-ink dark:text-ink-dark',
            row.group === 'meaning' && 'mt-5',
          )}
        >
          {row.group === 'words' ? search.words : search.byMeaning}
        </Text>
      );
    case 'word':
      return (
        <CardPiece first={row.first} last={row.last}>
          <VocabularyWordRow item={row.hit} onOpen={onOpenWord} />
        </CardPiece>
      );
    case 'more':
      return (
        <Pressable
          role="button"
          onPress={() => onLoadMore(row.group)}
          className="h-10 flex-row items-center justify-center gap-1 self-center px-4 active:opacity-70"
        >
          <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
            {search.showMore}
          </Text>
          <AppIcon name="chevron-down" size={15} color="brandDark" />
        </Pressable>
      );
  }
}
