/*
 * Draws a titled box around release notes that are already picked for the locale; callers leave it
 * out when there are none to show.
 */
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

export function ReleaseNotes({ notes }: { notes: string }) {
  const { whatsNew } = useT().update;
  return (
    <View className="w-full rounded-control bg-surface p-4 dark:bg-surface-dark">
      <Text role="heading" className="font-bold text-[14px] text-ink dark:text-ink-dark">
        {whatsNew}
      </Text>
      <Text className="mt-1 text-[14px] text-muted leading-[21px] dark:text-muted-dark">{notes}</Text>
    </View>
  );
}
