/*
 * Lays out a short title, a longer detail and one button side by side. It holds no state and takes
 * its wording and the press handler from the caller, so one layout serves any cause of a missing
 * meaning.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';

interface LookupNoticeProps {
  title: string;
  detail: string;
  action: string;
  onAction: () => void;
}

/** Says why a meaning is missing, and what can be done about it. */
export function LookupNotice({ title, detail, action, onAction }: LookupNoticeProps) {
  // The text column may shrink (min-w-0 with flex-1), so a long detail wraps there instead of
  // pushing the button out of the row.
  return (
    <View className="flex-row items-center gap-3 rounded-control border border-line bg-elevated px-3.5 py-3 dark:border-line-dark dark:bg-elevated-dark">
      <View className="min-w-0 flex-1 gap-0.5">
        <Text className="font-semibold text-[14px] text-ink dark:text-ink-dark">{title}</Text>
        <Text className="text-[13px] text-muted leading-[18px] dark:text-muted-dark">{detail}</Text>
      </View>
      <Pressable
        role="button"
        onPress={onAction}
        hitSlop={4}
        className="min-h-9 items-center justify-center rounded-pill bg-brand px-4 active:opacity-80 dark:bg-brand-mode-dark"
      >
        <Text className="font-bold text-[15px] text-on-brand dark:text-on-brand-dark">{action}</Text>
      </Pressable>
    </View>
  );
}
