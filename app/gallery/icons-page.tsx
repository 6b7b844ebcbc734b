/*
 * Draws every name of the glyph table, and two names from outside it, above their labels, then
 * three icons at another size and stroke width.
 */
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { iconGlyphs } from '@/components/shared/icon/app-icon-glyphs';
import { Text } from '@/components/shared/text/text';
import { Specimen } from './specimen';

/**
 * A glyph added to the table appears here by itself, while the last two names have to be kept by
 * hand. `Object.keys` returns plain strings, so the cast restores the names' type. The names are
 * also the keys of the grid and must not repeat.
 */
const names: AppIconName[] = [
  ...(Object.keys(iconGlyphs) as (keyof typeof iconGlyphs)[]),
  'i-hugeicons-fire-03',
  'i-hugeicons-school-report-card',
];

export function IconsPage() {
  return (
    <>
      <Specimen name="AppIcon" className="flex-row flex-wrap">
        {names.map((name) => (
          <View key={name} className="w-24 items-center gap-1">
            <AppIcon name={name} size={32} color="ink" />
            <Text className="text-center text-[10px] text-muted dark:text-muted-dark">{name}</Text>
          </View>
        ))}
      </Specimen>
      <Specimen name="AppIcon, size 19, stroke 2.2" className="flex-row">
        {(['checkmark', 'target', 'i-hugeicons-fire-03'] as const).map((name) => (
          <AppIcon key={name} name={name} size={19} color="brandDark" strokeWidth={2.2} />
        ))}
      </Specimen>
    </>
  );
}
