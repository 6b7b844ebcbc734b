/*
 * Lays out the blog for wide windows, with a search field and category chips that filter the list
 * of posts. The search text and the category are held in the page and become one filters object,
 * the text only after a rest in typing. Rail and controls get the same field and chips, so both
 * places show and change the same state.
 */
import { BLOG_CATEGORIES, getBlogCategoryLabel } from '@wendle/common';
import { memo, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { LibrarySearchField } from '@/components/shared/field/library-search-field';
import { SideSection } from '@/components/shared/layout/web-columns';
import { useWideListGrid, WideListPage, WideListTitle } from '@/components/shared/layout/wide-list-page';
import { useT } from '@/i18n';
import { useDebouncedValue } from '@/lib/use-debounced-value';
import { useUserState } from '@/lib/use-user-state';
import { BlogListContent } from './blog-list-content';
import { DailyVocabularyList } from './daily-vocabulary-list';
import { useBlogLocale } from './use-blog-locale';

const SEARCH_REST_MS = 300;

/** The blog of wide windows. */
export const BlogWidePage = memo(function BlogWidePage({ enabled }: { enabled: boolean }) {
  const { blog } = useT().widePages;
  const [search, setSearch] = useUserState('');
  const [category, setCategory] = useState('');
  // Trimmed before the delay, so a space typed at the end leaves the query as it was and starts no
  // new search.
  const query = useDebouncedValue(search.trim(), SEARCH_REST_MS);
  // Keeps the same object while only the raw search text changes. BlogListContent is memoized and
  // so isn't drawn again for each letter.
  const filters = useMemo(() => ({ query, category }), [query, category]);
  const gridLayout = useWideListGrid({ maxColumns: 2, minColumnWidth: 280 });

  const searchField = (
    <LibrarySearchField
      value={search}
      onChange={setSearch}
      label={blog.searchLabel}
      placeholder={blog.searchPlaceholder}
    />
  );
  const chips = <CategoryChips category={category} onChange={setCategory} />;
  return (
    <WideListPage
      rail={
        <>
          <SideSection title={blog.findPost}>{searchField}</SideSection>
          <SideSection title={blog.categories}>
            <View className="flex-row flex-wrap gap-2">{chips}</View>
          </SideSection>
          <DailyVocabularyList />
        </>
      }
      controls={
        <>
          {searchField}
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerClassName="gap-2">
            {chips}
          </ScrollView>
        </>
      }
    >
      <BlogListContent enabled={enabled} filters={filters} gridLayout={gridLayout} header={title} />
    </WideListPage>
  );
});

function BlogTitle() {
  const { eyebrow, title, description } = useT().widePages.blog;
  return <WideListTitle eyebrow={eyebrow} title={title} description={description} />;
}

/**
 * Made once outside the page, because a new element at each draw would defeat the memo of
 * BlogListContent, which gets it as its header.
 */
const title = <BlogTitle />;

function CategoryChips({ category, onChange }: { category: string; onChange: (category: string) => void }) {
  const { all } = useT().widePages.blog;
  const locale = useBlogLocale();
  // The empty string stands for all categories. It is also the page's first value, so that chip
  // starts out selected.
  return ['', ...BLOG_CATEGORIES].map((option) => (
    <Chip
      key={option}
      label={option === '' ? all : getBlogCategoryLabel(option, locale)}
      selected={option === category}
      onPress={() => onChange(option)}
    />
  ));
}
