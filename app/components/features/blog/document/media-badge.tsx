/*
 * Lays a small label with an optional icon over a picture. It takes no touches, so that a press on
 * it still counts for the Pressable around it, and the limited font scaling keeps it small.
 */
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';

/** In the lower corner of a picture. */
export function MediaBadge({ icon, text }: { icon?: AppIconName; text: string }) {
  return (
    <View
      pointerEvents="none"
      className="absolute right-2.5 bottom-2.5 flex-row items-center gap-1 rounded-pill bg-cover-shade/70 px-2.5 py-1"
    >
      {icon && <AppIcon name={icon} size={11} color="onMedia" />}
      <Text maxFontSizeMultiplier={1.25} className="font-semibold text-[11px] text-on-media">
        {text}
      </Text>
    </View>
  );
}
