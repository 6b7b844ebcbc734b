/*
 * Draws the reader's help text beside a lightbulb, whose colour is passed as a value from the
 * theme while the text gets its colour from classes; the caller's classes are merged in last.
 */
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/app-icon';
import { cn } from '@/components/shared/cn';
import { Text } from '@/components/shared/text';
import { colors } from '@/components/shared/theme';
import { useT } from '@/i18n';

/** How words and paragraphs are touched. */
export function ReaderHint({ className }: { className?: string }) {
  const { hint } = useT().readerScreen;
  return (
    <View className={cn('flex-row items-center gap-1.5 pb-5', className)}>
      <AppIcon name="lightbulb-outline" size={13} color={colors.subtle} />
      <Text className="min-w-0 flex-1 text-[12px] text-subtle dark:text-subtle-dark">{hint}</Text>
    </View>
  );
}
