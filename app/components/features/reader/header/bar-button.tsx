import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { goBack } from '@/components/shared/layout/go-back';
import { Pressable } from '@/components/shared/press/pressable';
import { useT } from '@/i18n';

interface BarButtonProps {
  icon: AppIconName;
  label: string;
  onPress: () => void;
  active?: boolean;
  /** How solid the bar behind the button is, from 0 to 1. */
  solidity?: SharedValue<number>;
}

/** A round button that floats over the cover. */
export function BarButton({ icon, label, onPress, active = false, solidity }: BarButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={4}
      onPress={onPress}
      className="size-9 items-center justify-center overflow-hidden rounded-full bg-elevated/90 active:opacity-70 dark:bg-elevated-dark/90"
    >
      {solidity && <ButtonFill solidity={solidity} />}
      <View>
        <AppIcon name={icon} size={18} color={active ? 'brand' : 'ink'} />
      </View>
    </Pressable>
  );
}

export function ReaderBackButton({ solidity }: Pick<BarButtonProps, 'solidity'>) {
  const { back } = useT().readerScreen;
  return <BarButton icon="chevron-back" label={back} onPress={goBack} solidity={solidity} />;
}

/** Turns what lies over it solid together with the bar. */
export function ButtonFill({ solidity }: { solidity: SharedValue<number> }) {
  const style = useAnimatedStyle(() => ({ opacity: solidity.get() }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.fill, style]}>
      <View className="size-full rounded-full bg-surface dark:border dark:border-line-dark dark:bg-surface-dark" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { pointerEvents: 'none' } });
