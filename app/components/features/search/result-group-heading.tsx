/*
 * Draws the line above a group of results: the translated name of the type, the total and, if a
 * handler is given, a button that leads to the rest. The caller decides whether the button is
 * there by passing onMore or leaving it out; the total plays no part in it.
 */
import type { SearchResultType } from '@wendle/common';
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

interface ResultGroupHeadingProps {
  type: SearchResultType;
  total: number;
  /** Shows all results of the type. */
  onMore?: () => void;
}

/**
 * memo compares the props shallowly, so an onMore made anew on each render of the caller draws the
 * heading again.
 */
export const ResultGroupHeading = memo(function ResultGroupHeading({
  type,
  total,
  onMore,
}: ResultGroupHeadingProps) {
  // viewAll reads the same in every group, so viewAllLabel builds a spoken label with the name of
  // the type in it.
  const { scopes, viewAll, viewAllLabel } = useT().search;
  return (
    <View className="mb-3 flex-row items-center justify-between gap-3">
      <Text role="heading" className="shrink text-[18px] text-ink dark:text-ink-dark">
        <Text className="font-bold">{scopes[type]}</Text>
        <Text className="font-medium text-[13px] text-muted dark:text-muted-dark">{`  ${total}`}</Text>
      </Text>
      {onMore && (
        <Pressable
          role="button"
          aria-label={viewAllLabel(scopes[type])}
          hitSlop={12}
          onPress={onMore}
          className="flex-row items-center gap-0.5 active:opacity-70"
        >
          <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">{viewAll}</Text>
          <AppIcon name="chevron-forward" size={15} color="brandDark" />
        </Pressable>
      )}
    </View>
  );
});
