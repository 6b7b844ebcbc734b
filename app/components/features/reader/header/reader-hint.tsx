/*
 * Draws a single line of small help text beside a lightbulb, its words taken from the reader's
 * translations and the caller's classes merged in after its own.
 */
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

/** How words and paragraphs are touched. */
export function ReaderHint({ className }: { className?: string }) {
  const { hint } = useT().readerScreen;
  return (
    <View className={cn('flex-row items-center gap-1.5 pb-5', className)}>
      <AppIcon name="lightbulb-outline" size={13} color="subtle" />
      <Text className="min-w-0 flex-1 text-[12px] text-subtle dark:text-subtle-dark">{hint}</Text>
    </View>
  );
}
