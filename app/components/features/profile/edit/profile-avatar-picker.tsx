import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { getProfileInitial } from '../avatar';

interface ProfileAvatarPickerProps {
  uri: string | null;
  name: string;
  disabled: boolean;
  onPress: () => void;
}

/** The learner's picture, large, and the way to another one. */
export function ProfileAvatarPicker({ uri, name, disabled, onPress }: ProfileAvatarPickerProps) {
  const { edit, learnerFallback } = useT().profile;
  return (
    // A second press on what led here would ask for a photo.
    <LatePressGuard className="items-center gap-3">
      <Pressable
        role="button"
        aria-label={edit.changePhoto}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={onPress}
        className="active:opacity-80"
      >
        <View className="size-28 items-center justify-center overflow-hidden rounded-full bg-brand-soft dark:bg-brand-soft-dark">
          {uri ? (
            <RemoteImage source={{ uri }} contentFit="cover" className="size-full" />
          ) : (
            <Text className="font-bold text-[44px] text-brand-dark leading-[56px] dark:text-brand-light">
              {getProfileInitial(name, learnerFallback.charAt(0))}
            </Text>
          )}
        </View>
        <View className="absolute right-0 bottom-0 size-9 items-center justify-center rounded-full border-2 border-app bg-brand dark:border-app-dark dark:bg-brand-mode-dark">
          <AppIcon name="pen-2" size={16} color="onBrand" />
        </View>
      </Pressable>
      <Text className="text-[13px] text-muted dark:text-muted-dark">{edit.photoHint}</Text>
    </LatePressGuard>
  );
}
