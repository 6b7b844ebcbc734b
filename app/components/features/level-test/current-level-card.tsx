/*
 * Draws one card with a fixed icon, a caption, the given label in large type and a line of detail.
 * The label comes in ready to show, so whoever draws the card decides what stands there while no
 * level is known; the other words come from the translations.
 */
import { View } from 'react-native';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

export function CurrentLevelCard({ label }: { label: string }) {
  const { current, currentDetail } = useT().levelTest;
  return (
    <View className="flex-row items-start gap-3 rounded-card bg-brand-soft p-4 dark:bg-brand-soft-dark">
      <ToneIcon icon="level-test" size="lg" iconSize={24} className="bg-elevated dark:bg-elevated-dark" />
      <View className="min-w-0 flex-1">
        <Text className="font-semibold text-[12px] text-muted dark:text-muted-dark">{current}</Text>
        <Text className="mt-0.5 font-bold text-[24px] text-ink leading-[30px] dark:text-ink-dark">
          {label}
        </Text>
        <Text className="mt-1 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {currentDetail}
        </Text>
      </View>
    </View>
  );
}
