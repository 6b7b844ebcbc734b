import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { TabIcon } from '../tab-bar/tab-icon';
import { useOpenSearch } from '../use-open-search';
import { NavItem } from './nav-item';

interface SearchEntryProps {
  label: string;
  placeholder: string;
  rail: boolean;
  low: boolean;
}

/** In the sidebar it looks like the field that it leads to. */
export function SearchEntry({ label, placeholder, rail, low }: SearchEntryProps) {
  const openSearch = useOpenSearch();
  if (rail)
    return (
      <NavItem rail low={low} icon={{ tab: 'search' }} label={label} role="button" onPress={openSearch} />
    );
  return (
    <Pressable
      accessibilityRole="search"
      aria-label={label}
      accessibilityHint={placeholder}
      onPress={openSearch}
      className="h-10 flex-row items-center gap-2.5 rounded-control border border-line bg-elevated px-3 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
    >
      <TabIcon name="search" color="subtle" size={18} />
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        className="flex-1 text-[14px] text-subtle dark:text-subtle-dark"
      >
        {label}
      </Text>
    </Pressable>
  );
}
