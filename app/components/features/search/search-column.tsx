import { createContext, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import { CONTENT_WIDTH, columnGutter } from '@/components/shared/layout/content-column';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { spacing } from '@/components/shared/theme/theme';

const SearchGutterContext = createContext<number>(spacing.page);

/** Hands the side inset of a search column down to its bar and its lists. */
export const SearchGutterProvider = SearchGutterContext.Provider;

export const useSearchGutter = (): number => useContext(SearchGutterContext);

/** A list's content, as far from the sides as the column is. */
export const useGutteredStyle = (style: ViewStyle): ViewStyle => ({
  ...style,
  paddingHorizontal: useSearchGutter(),
});

/** A centred column within the view that gets the handler. */
export function useSearchColumn(maxWidth: number = CONTENT_WIDTH.page) {
  const { width, onLayout } = useContainerWidth();
  return { gutter: columnGutter(width, maxWidth), onLayout };
}
