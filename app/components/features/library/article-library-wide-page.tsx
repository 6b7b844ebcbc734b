/*
 * Lays the library out for wide windows, with a sidebar, a row of controls and the article grid.
 * Sidebar, controls and drawer all work on the filters and search of one `useArticleLibrary`, so a
 * change in one shows in the others. The list below gets its articles and paging state from the
 * same place.
 */
import type { AbilityBand } from '@wendle/common';
import { memo, useCallback, useState } from 'react';
import { View } from 'react-native';
import { LibrarySearchField } from '@/components/shared/field/library-search-field';
import { useWideListGrid, WideListPage } from '@/components/shared/layout/wide-list-page';
import { CachedNotice } from '@/components/shared/list/cached-notice';
import { useLibraryLevelRequests } from '@/state/library-level-requests';
import { ArticleFilterDrawer } from './article-filter-drawer';
import { ArticleLibraryContent } from './article-library-content';
import { LibrarySidebar } from './library-sidebar';
import { LibraryTitle } from './library-title';
import { ReadingFiltersButton } from './reading-filters-button';
import { useArticleLibrary } from './use-article-library';
import { useOpenArticle } from './use-open-article';

/** The library of wide windows. */
export const ArticleLibraryWidePage = memo(function ArticleLibraryWidePage({
  signedIn,
}: {
  signedIn: boolean;
}) {
  const library = useArticleLibrary(signedIn);
  // The search text is bound to two fields, the one in the sidebar and the one among the controls,
  // so both show the same words.
  const { filters, applyFilters, search, setSearch } = library;
  const openArticle = useOpenArticle();
  const gridLayout = useWideListGrid();
  const [filtersShown, setFiltersShown] = useState(false);
  const closeFilters = useCallback(() => setFiltersShown(false), []);
  // A level asked for from elsewhere clears the ability band, so that the list is narrowed by that
  // level and not by an earlier band too. The other filters stay.
  useLibraryLevelRequests((jlptLevel) => applyFilters({ ...filters, abilityBand: 'all', jlptLevel }));
  // The counterpart of the request above: choosing a band sets `jlptLevel` back to 'all'. With N3
  // chosen before, a tap on a band leaves just the band.
  const chooseBand = (abilityBand: AbilityBand | 'all') =>
    applyFilters({ ...filters, abilityBand, jlptLevel: 'all' });

  return (
    <WideListPage
      rail={
        <LibrarySidebar
          band={filters.abilityBand}
          onBandChange={chooseBand}
          search={search}
          onSearchChange={setSearch}
        />
      }
      controls={
        <>
          <ReadingFiltersButton filters={filters} onPress={() => setFiltersShown(true)} />
          <LibrarySearchField value={search} onChange={setSearch} />
        </>
      }
    >
      <ArticleLibraryContent
        header={
          <View>
            {library.isCached && <CachedNotice />}
            <LibraryTitle />
          </View>
        }
        gridLayout={gridLayout}
        filteredArticles={library.filteredArticles}
        loading={library.loading}
        error={library.error}
        hasMore={library.hasMore}
        loadingMore={library.loadingMore}
        refreshing={library.refreshing}
        resetKey={library.resetKey}
        onLoadMore={library.loadMore}
        onRefresh={library.refresh}
        onClearFilters={library.clearFilters}
        onOpenArticle={openArticle}
      />
      <ArticleFilterDrawer
        visible={filtersShown}
        authenticated={signedIn}
        filters={filters}
        onApply={applyFilters}
        onClose={closeFilters}
      />
    </WideListPage>
  );
});
