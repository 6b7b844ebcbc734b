/*
 * Gives the shared sheet the settings' defaults: a close button, no dismissal by swipe, and a
 * limit of 400 points unless the caller sets another.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Sheet } from '@/components/shared/sheet/sheet';
import type { DrawerContent } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';

interface SettingsDrawerProps {
  title: string;
  subtitle?: string;
  visible: boolean;
  onClose: () => void;
  /** The most that it takes of the window, in points. */
  height?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: DrawerContent;
}

export function SettingsDrawer({ height = 400, contentContainerStyle, ...sheet }: SettingsDrawerProps) {
  // The inset counts as at least 8 before 12 is added: 0 gives 20, 34 gives 46. A
  // contentContainerStyle from the caller replaces this padding entirely.
  const paddingBottom = Math.max(useSheetBottomInset('card'), 8) + 12;
  return (
    <Sheet
      closeButton
      swipeToDismiss={false}
      maxHeight={height}
      contentContainerStyle={contentContainerStyle ?? { paddingBottom }}
      {...sheet}
    />
  );
}
