import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';

/** A number from the reader's learning history. */
export interface ArticleMetric {
  icon: AppIconName;
  value: string;
  accessibilityLabel: string;
}

const hitSlop = { top: 4, bottom: 4 };
const pillClass = 'h-9 flex-row items-center rounded-pill bg-surface active:opacity-70 dark:bg-surface-dark';

export function ArticleMetricPill({
  icon,
  value,
  accessibilityLabel,
  onPress,
}: ArticleMetric & { onPress?: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      hitSlop={hitSlop}
      onPress={onPress}
      className={`${pillClass} gap-1.5 px-3`}
    >
      <AppIcon name={icon} size={16} color="brand" />
      <MetricValue value={value} />
    </Pressable>
  );
}

/** All metrics in one pill, for narrow headers. */
export function ArticleMetricsCompactPill({
  metrics,
  onPress,
}: {
  metrics: readonly ArticleMetric[];
  onPress?: () => void;
}) {
  return (
    <Pressable
      role="button"
      aria-label={metrics.map(({ accessibilityLabel }) => accessibilityLabel).join('; ')}
      hitSlop={hitSlop}
      onPress={onPress}
      className={`${pillClass} gap-2.5 px-2.5`}
    >
      {metrics.map(({ icon, value }) => (
        <View key={icon} className="flex-row items-center gap-1">
          <AppIcon name={icon} size={16} color="brand" />
          <MetricValue value={value} />
        </View>
      ))}
    </Pressable>
  );
}

function MetricValue({ value }: { value: string }) {
  return (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={1.25}
      className="font-bold text-[14px] text-ink dark:text-ink-dark"
    >
      {value}
    </Text>
  );
}
