import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';

interface SettingsDrawerProps {
  title: string;
  subtitle?: string;
  visible: boolean;
  onClose: () => void;
  /** The most that it takes of the window, in points. */
  height?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** A function gets the way to slide the drawer out. */
  children: ReactNode | ((drawer: { close: () => void }) => ReactNode);
}

const MAX_WINDOW_SHARE = 0.86;

export function SettingsDrawer({
  title,
  subtitle,
  visible,
  onClose,
  height = 400,
  contentContainerStyle,
  children,
}: SettingsDrawerProps) {
  const window = useWindowDimensions();
  const paddingBottom = Math.max(useSheetBottomInset('card'), 8) + 12;
  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      swipeToDismiss={false}
      maxHeight={Math.min(height, MAX_WINDOW_SHARE * window.height)}
    >
      {({ close }) => (
        <>
          <SheetHeader title={title} subtitle={subtitle} onClose={close} />
          <KeyboardAwareScrollView
            className="shrink grow-0"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={contentContainerStyle ?? { paddingBottom }}
          >
            <View className="px-5">{typeof children === 'function' ? children({ close }) : children}</View>
          </KeyboardAwareScrollView>
        </>
      )}
    </SwipeDismissDrawer>
  );
}
