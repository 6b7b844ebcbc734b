import { View } from 'react-native';
import { useT } from '@/i18n';
import { Text } from '../text/text';

/** Stands above content that was kept from an earlier visit and not yet refreshed. */
export function CachedNotice() {
  const label = useT().common.cached;
  return (
    <View
      accessible
      accessibilityRole="text"
      aria-label={label}
      className="self-start rounded-pill bg-surface px-2.5 py-1 dark:bg-surface-dark"
    >
      <Text className="font-medium text-[12px] text-muted dark:text-muted-dark">{label}</Text>
    </View>
  );
}
