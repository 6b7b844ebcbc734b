import { View } from 'react-native';
import { goBack } from '@/components/shared/layout/go-back';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { DictionarySearch } from './dictionary-search';
import { SearchGutterProvider, useSearchColumn } from './search-column';

export function DictionarySearchScreen() {
  const { gutter, onLayout } = useSearchColumn();
  const { top } = useSafeAreaInsets();
  return (
    <View className="flex-1 bg-app dark:bg-app-dark" style={{ paddingTop: top }} onLayout={onLayout}>
      <SearchGutterProvider value={gutter}>
        <DictionarySearch onCancel={goBack} />
      </SearchGutterProvider>
    </View>
  );
}
