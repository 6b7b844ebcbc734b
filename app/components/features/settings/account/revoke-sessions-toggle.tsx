import { View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

interface RevokeSessionsToggleProps {
  value: boolean;
  onChange: (value: boolean) => void;
}

export function RevokeSessionsToggle({ value, onChange }: RevokeSessionsToggleProps) {
  const { revokeOthers, revokeOthersDetail } = useT().settings.password;
  return (
    <Pressable
      role="switch"
      aria-label={revokeOthers}
      aria-checked={value}
      onPress={() => onChange(!value)}
      className="flex-row items-center gap-3 rounded-control border border-line px-4 py-3 active:opacity-70 dark:border-line-dark"
    >
      <View className="min-w-0 flex-1">
        <Text className="font-semibold text-[14px] text-ink dark:text-ink-dark">{revokeOthers}</Text>
        <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{revokeOthersDetail}</Text>
      </View>
      <PillSwitch on={value} />
    </Pressable>
  );
}
