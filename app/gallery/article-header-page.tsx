/*
 * Draws the library header once for each pairing of a width and a path tab, with fixed figures and
 * handlers that do nothing, so that only width and tab differ.
 */
import { View } from 'react-native';
import { ARTICLE_PATH_TABS } from '@/components/features/library/article-path-tabs';
import { ArticleLibraryHeader } from '@/components/features/library/header/article-library-header';
import { Text } from '@/components/shared/text/text';

const phoneWidths = [320, 360, 412];
const press = () => {};

/** The header of the article tab on narrow and wide phones, with each of its pages. */
export function ArticleHeaderPage() {
  // The test id holds the width alone, so the headers of one width share it: header-320 finds one
  // for each tab.
  return phoneWidths.map((width) => (
    <View key={width} className="mb-6 gap-3">
      <Text className="px-page text-subtle text-xs dark:text-subtle-dark">{width} points</Text>
      {ARTICLE_PATH_TABS.map(({ page }) => (
        <View key={page} testID={`header-${width}`} style={{ width }}>
          <ArticleLibraryHeader
            activePathTab={page}
            activeFilterCount={2}
            streakValue="12"
            readValue="86"
            onSelectTab={press}
            onOpenFilters={press}
            onOpenHistory={press}
          />
        </View>
      ))}
    </View>
  ));
}
