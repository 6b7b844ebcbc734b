/*
 * Shows the tools in a floating panel over a full-screen backdrop, and nothing while it is closed.
 * The caller owns the open state: the backdrop, the escape key and the rows all report through
 * `onClose`, and the panel goes once `open` comes back false.
 */
import { memo, useRef } from 'react';
import { ScrollView, StyleSheet, type View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { Pressable } from '@/components/shared/press/pressable';
import { useDialogFocus } from '@/components/shared/sheet/use-dialog-focus';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { useEscapeKey } from '@/platform/escape-key';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import type { ReaderTool } from './build-reader-tools';
import { ReaderToolRows } from './reader-tool-rows';

interface ReaderToolMenuProps {
  open: boolean;
  /** From the edges of the screen, in points. */
  bottom: number;
  right?: number;
  tools: readonly ReaderTool[];
  onClose: () => void;
}

/**
 * Kept free below the top safe area when the panel's height is capped. With a window of 800, a
 * bottom of 100 and a top inset of 50, the panel may grow to 638 points, and a longer list scrolls
 * inside it.
 */
const TOP_GAP = 12;

/** The study tools above the audio dock. */
export const ReaderToolMenu = memo(function ReaderToolMenu({
  open,
  bottom,
  right = 12,
  tools,
  onClose,
}: ReaderToolMenuProps) {
  useThemeRefresh();
  const { closeTools } = useT().readerScreen.dock;
  const { height } = useWindowSize();
  const { top } = useSafeAreaInsets();
  const panel = useRef<View>(null);
  // The component stays mounted while closed, so this hook and the next are told by `open` whether
  // they apply.
  useDialogFocus(panel, open);
  useEscapeKey(onClose, open);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!open) return null;
  return (
    <>
      <Pressable role="button" aria-label={closeTools} onPress={onClose} style={StyleSheet.absoluteFill} />
      <Animated.View
        ref={panel}
        entering={FadeInDown.duration(160)}
        exiting={FadeOutDown.duration(120)}
        className="absolute w-[264px] rounded-[22px] border border-line bg-elevated p-2 dark:border-line-dark dark:bg-elevated-dark"
        style={[
          styles.shadow,
          { bottom, right, maxHeight: height - bottom - top - TOP_GAP, shadowColor: colors.ink },
        ]}
      >
        <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
          <ReaderToolRows tools={tools} onClose={onClose} />
        </ScrollView>
      </Animated.View>
    </>
  );
});

const styles = StyleSheet.create({
  shadow: { shadowOffset: { width: 0, height: 8 }, shadowOpacity: 0.12, shadowRadius: 18, elevation: 10 },
});
