/*
 * Draws a sideways scrolling row of chips, one for all results and one for each type, with the
 * current scope marked. The selection is kept by the owner: a tap goes out through onChange and
 * comes back as the scope prop.
 */
import { SEARCH_RESULT_TYPES, type SearchResultType } from '@wendle/common';
import { memo } from 'react';
import { ScrollView } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { useT } from '@/i18n';
import { useGutteredStyle } from './search-column';

export type SearchScope = 'all' | SearchResultType;

/**
 * Each entry also looks up its label in the translations, so a new result type needs a text there.
 */
export const SEARCH_SCOPES: readonly SearchScope[] = ['all', ...SEARCH_RESULT_TYPES];

interface SearchScopeChipsProps {
  scope: SearchScope;
  onChange: (scope: SearchScope) => void;
}

export const SearchScopeChips = memo(function SearchScopeChips({ scope, onChange }: SearchScopeChipsProps) {
  const { scopes } = useT().search;
  const contentStyle = useGutteredStyle({ gap: 8, paddingBottom: 8 });
  // Growing and shrinking are off because a ScrollView in a column would otherwise take a share of
  // the free height.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, flexShrink: 0 }}
      contentContainerStyle={contentStyle}
    >
      {SEARCH_SCOPES.map((option) => (
        <Chip
          key={option}
          label={scopes[option]}
          selected={option === scope}
          onPress={() => onChange(option)}
        />
      ))}
    </ScrollView>
  );
});
