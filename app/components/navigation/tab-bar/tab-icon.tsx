import { SvgXml } from 'react-native-svg';
import { ICON_SIZE } from './tab-bar-defaults';
import { getTabIconXml, type TabIconName } from './tab-icon-artwork';

export function TabIcon({ color, name, size }: { color: string; name: TabIconName; size: number }) {
  const side = Math.min(size, ICON_SIZE);
  return <SvgXml aria-hidden xml={getTabIconXml(name)} color={color} width={side} height={side} />;
}
