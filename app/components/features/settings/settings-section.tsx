/*
 * Sets a caption above a grouped list and ties the two together for screen readers.
 */
import { type ReactNode, useId } from 'react';
import { View } from 'react-native';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Text } from '@/components/shared/text/text';

/** A card of rows under its caption. */
export function SettingsSection({ title, children }: { title: string; children: ReactNode }) {
  // The id is unique to this instance, so several sections on one screen don't get labelled by
  // each other's captions.
  const titleId = useId();
  return (
    <View role="group" aria-labelledby={titleId} className="mb-6">
      <Text
        id={titleId}
        role="heading"
        className="mb-2 px-1 font-bold text-[13px] text-muted dark:text-muted-dark"
      >
        {title}
      </Text>
      <GroupedList>{children}</GroupedList>
    </View>
  );
}
