/*
 * Draws the button for signing in with Apple, with the mark as an inline vector. It only reports
 * the press; the sign-in itself and the `loading` state belong to the owner. While loading, an
 * indicator takes the place of mark and label: the fixed height keeps the button from jumping, and
 * `aria-label` keeps its name.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { ariaState } from '@/components/shared/press/aria-state';
import { Pressable } from '@/components/shared/press/pressable';
import { LoadingIndicator } from '@/components/shared/status/loading-indicator';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { colors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';

interface AppleSignInButtonProps {
  loading: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function AppleSignInButton({ loading, disabled = false, onPress }: AppleSignInButtonProps) {
  const label = useT().shared.signInWithApple;
  // Loading blocks the press too, so a second tap can't start another sign-in. Only `loading` is
  // told as busy; a button that is merely disabled isn't.
  const off = loading || disabled;
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...ariaState({ busy: loading, disabled: off })}
      disabled={off}
      onPress={onPress}
      className={cn(
        'h-14 justify-center rounded-control bg-apple-button dark:bg-apple-button-dark',
        'active:scale-[0.985] active:opacity-[0.86]',
        off && 'opacity-50',
      )}
    >
      {loading ? (
        <LoadingIndicator color="appleButtonLabel" />
      ) : (
        <View className="flex-row items-center justify-center gap-2">
          <AppleMark color={colors.appleButtonLabel} />
          <Text className="text-[16px] font-bold text-apple-button-label dark:text-apple-button-label-dark">
            {label}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * Takes the colour as a value because it goes to the `fill` of the SVG, not to a text class. The
 * paths are drawn in a box of 24 and shown at 20, so one of their units is about 0.83 on the
 * screen.
 */
function AppleMark({ color }: { color: string }) {
  return (
    <Svg aria-hidden width={20} height={20} viewBox="0 0 24 24" fill={color}>
      <Path d="M12 7.6C13.2 6.9 14.4 6.5 15.6 6.5C17.4 6.5 18.8 7.3 19.7 8.6C16.6 10.6 17 14.8 20.3 16.2C19.4 18.9 17.6 21.5 15.4 21.5C14.1 21.5 13.4 20.8 12 20.8C10.6 20.8 9.9 21.5 8.6 21.5C6 21.5 3.6 17.4 3.6 13.2C3.6 9 6 6.5 8.5 6.5C9.7 6.5 10.9 6.9 12 7.6Z" />
      <Path d="M11.9 6C11.7 3.9 13.3 2 15.5 1.6C15.8 3.8 14.1 5.9 11.9 6Z" />
    </Svg>
  );
}
