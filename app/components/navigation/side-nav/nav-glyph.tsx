import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import type { Color } from '@/components/shared/theme/use-color';
import { TabIcon } from '../tab-bar/tab-icon';
import type { TabIconName } from '../tab-bar/tab-icon-artwork';

export type NavIcon = { tab: TabIconName } | { app: AppIconName };

/** Tab icons are drawn smaller than the others; all take the same room. */
export function NavGlyph({ icon, color, size }: { icon: NavIcon; color: Color; size: number }) {
  return (
    <View className="items-center justify-center" style={{ width: size, height: size }}>
      {'tab' in icon ? (
        <TabIcon name={icon.tab} color={color} size={size} />
      ) : (
        <AppIcon name={icon.app} color={color} size={size} />
      )}
    </View>
  );
}
