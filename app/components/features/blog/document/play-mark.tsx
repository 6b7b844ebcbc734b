/*
 * Centres a round play icon over its whole parent, with a light shade. Touches pass through to the
 * Pressable around it.
 */
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';

/** Over the picture of something that plays. */
export function PlayMark() {
  return (
    <View pointerEvents="none" className="absolute inset-0 items-center justify-center bg-cover-shade/10">
      <View className="size-14 items-center justify-center rounded-full bg-brand">
        <AppIcon name="play-solid" size={24} color="onBrand" />
      </View>
    </View>
  );
}
