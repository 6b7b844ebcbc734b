/*
 * Fills the space under an empty search field with recent searches, sample searches and dictionary
 * tools in one scrolling column. Recent texts and samples go through the same onPick, so a tap on
 * either is handled alike.
 */
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { useT } from '@/i18n';
import { DICTIONARY_TOOLS } from '../tools/dictionary-tools';
import { useGutteredStyle } from './search-column';
import { RecentSearches, type RecentSearchesProps, SearchHomeSection } from './search-home-section';
import { ToolRows } from './tool-rows';

/** One of each kind that the search understands. */
export const SEARCH_SUGGESTIONS = ['勉強', 'ありがとう', 'taberu', 'か', 'N3', '天気'];

/** What to search for, while nothing is typed. */
export const SearchHome = memo(function SearchHome(recent: RecentSearchesProps) {
  // The props as a whole are called recent, since they are passed on to RecentSearches unchanged.
  const { search } = useT();
  const contentStyle = useGutteredStyle({ gap: 28, paddingTop: 12, paddingBottom: 40 });
  // "handled" lets a chip take the first tap while the keyboard is up; by default that tap would
  // only close the keyboard.
  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentStyle}
    >
      <RecentSearches {...recent} />
      <SearchHomeSection title={search.suggestions}>
        <View className="flex-row flex-wrap gap-2">
          {SEARCH_SUGGESTIONS.map((text) => (
            <Chip key={text} lang="ja" label={text} onPress={() => recent.onPick(text)} />
          ))}
        </View>
      </SearchHomeSection>
      <SearchHomeSection title={search.tools}>
        <ToolRows tools={DICTIONARY_TOOLS} />
      </SearchHomeSection>
    </ScrollView>
  );
});
