import { memo } from 'react';
import { View } from 'react-native';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { DictionarySearch } from '../search/dictionary-search';
import { SearchGutterProvider, useSearchColumn } from '../search/search-column';
import { SearchPageTitle } from '../search/search-page-title';

/** The tab bar of phones floats over the end of the page. */
const TAB_BAR_SPACE = 72;

/** The dictionary tab. */
export const VocabularyScreen = memo(function VocabularyScreen() {
  const { dictionary } = useT().widePages;
  const isPhone = useWindowClass() === 'compact';
  const { gutter, onLayout } = useSearchColumn();
  const { top } = useSafeAreaInsets();
  return (
    <View
      className="flex-1 bg-app dark:bg-app-dark"
      style={{ paddingTop: isPhone ? top : 0 }}
      onLayout={onLayout}
    >
      <SearchGutterProvider value={gutter}>
        <SearchPageTitle title={dictionary.title} description={dictionary.subtitle} />
        <DictionarySearch bottomInset={isPhone ? TAB_BAR_SPACE : 0} />
      </SearchGutterProvider>
    </View>
  );
});
