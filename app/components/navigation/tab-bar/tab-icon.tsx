import { SvgXml } from 'react-native-svg';
import { type Color, useColor } from '@/components/shared/theme/use-color';
import { ICON_SIZE } from './tab-bar-defaults';
import { getTabIconXml, type TabIconName } from './tab-icon-artwork';

export function TabIcon({ color, name, size }: { color: Color; name: TabIconName; size: number }) {
  const side = Math.min(size, ICON_SIZE);
  return <SvgXml aria-hidden xml={getTabIconXml(name)} color={useColor(color)} width={side} height={side} />;
}
