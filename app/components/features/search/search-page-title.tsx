/*
 * Draws a large title with a description under it, padded by the gutter from the context so that
 * both line up with the lists of the same column.
 */
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useSearchGutter } from './search-column';

interface SearchPageTitleProps {
  title: string;
  description: string;
}

/** Heads a search page where there is room. */
export const SearchPageTitle = ({ title, description }: SearchPageTitleProps) => (
  <View className="pt-6 pb-2" style={{ paddingHorizontal: useSearchGutter() }}>
    <Text
      role="heading"
      className="font-bold text-[28px] text-ink leading-[36px] tracking-[-0.5px] dark:text-ink-dark"
    >
      {title}
    </Text>
    <Text className="mt-1 text-[14px] text-muted leading-[22px] dark:text-muted-dark">{description}</Text>
  </View>
);
