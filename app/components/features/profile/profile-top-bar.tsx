import { memo } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { useT } from '@/i18n';

interface ProfileTopBarProps {
  onOpenHelp: () => void;
  onOpenSettings: () => void;
}

export const ProfileTopBar = memo(function ProfileTopBar({ onOpenHelp, onOpenSettings }: ProfileTopBarProps) {
  const { help, settings } = useT().profile;
  return (
    <View className="flex-row justify-end gap-2 pt-2">
      <IconButton name="chatbubble-ellipses-outline" accessibilityLabel={help} onPress={onOpenHelp} />
      <IconButton name="settings-outline" accessibilityLabel={settings} onPress={onOpenSettings} />
    </View>
  );
});
