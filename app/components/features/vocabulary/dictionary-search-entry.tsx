import { memo } from 'react';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { openDictionarySearch } from './open-from-hub';

/** Looks like a search field, and leads to the search. */
export const DictionarySearchEntry = memo(function DictionarySearchEntry() {
  const { searchLabel, searchPlaceholder } = useT().vocabulary.hub;
  return (
    <Pressable
      role="link"
      aria-label={searchLabel}
      onPress={openDictionarySearch}
      className="min-h-14 flex-row items-center gap-3 rounded-control border border-line bg-elevated px-4 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
    >
      <AppIcon name="search-outline" size={20} color="brand" />
      <Text
        numberOfLines={1}
        className="min-w-0 flex-1 text-[15px] text-subtle leading-[22px] dark:text-subtle-dark"
      >
        {searchPlaceholder}
      </Text>
    </Pressable>
  );
});
