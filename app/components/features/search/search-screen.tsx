/*
 * Puts the search screen together and decides what stands under the field. useSearchField supplies
 * the field's props, the query and the recent searches; an empty query shows the home view, any
 * other the scope chips with the overview or the list of one type. The measured width becomes a
 * gutter, which reaches the bar and the lists through the context.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CONTENT_WIDTH } from '@/components/shared/layout/content-column';
import { goBack } from '@/components/shared/layout/go-back';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { globalRecentSearches } from './recent-searches';
import { SearchBar } from './search-bar';
import { SearchGutterProvider, useSearchColumn } from './search-column';
import { SearchHome } from './search-home';
import { SearchOverviewList } from './search-overview-list';
import { SearchPageTitle } from './search-page-title';
import { type SearchScope, SearchScopeChips } from './search-scope-chips';
import { SearchSectionList } from './search-section-list';
import { useSearchField } from './use-search-field';
import { useSearchResultHandlers } from './use-search-result-handlers';

/** Words, kana, articles and topics from one field. */
export function SearchScreen() {
  const { search } = useT().widePages;
  const isWide = useWindowClass() !== 'compact';
  // onLayout has to sit on the outer view, since the gutter is worked out from the width it
  // reports.
  const { gutter, onLayout } = useSearchColumn(isWide ? CONTENT_WIDTH.wide : CONTENT_WIDTH.page);
  const { top } = useSafeAreaInsets();
  // Kept above the switch between home and results, so the chosen scope outlives an emptied field.
  // The chips and the headings of the overview both set it.
  const [scope, setScope] = useState<SearchScope>('all');
  const { field, query, recent, remember } = useSearchField(globalRecentSearches);
  const handlers = useSearchResultHandlers(query, remember);
  // The key mounts a new section list for each type, so the scroll position of one type is not
  // carried over to the next. A changed query keeps the mounted list.
  return (
    <View className="flex-1 bg-app dark:bg-app-dark" style={{ paddingTop: top }} onLayout={onLayout}>
      <SearchGutterProvider value={gutter}>
        {isWide && <SearchPageTitle title={search.title} description={search.description} />}
        <SearchBar {...field} onCancel={goBack} />
        {query === '' ? (
          <SearchHome {...recent} />
        ) : (
          <>
            <SearchScopeChips scope={scope} onChange={setScope} />
            {scope === 'all' ? (
              <SearchOverviewList query={query} handlers={handlers} onSelectScope={setScope} />
            ) : (
              <SearchSectionList key={scope} type={scope} query={query} handlers={handlers} />
            )}
          </>
        )}
      </SearchGutterProvider>
    </View>
  );
}
