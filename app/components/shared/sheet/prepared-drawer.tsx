/*
 * Shows a drawer in a transparent modal. The window class and the owner's wish decide the
 * presentation, which in turn sets the panel's shape, the axis of the drag and the distance to the
 * closed place. The motion hook turns visibility and drags into one shared offset, which the
 * panel's animated style applies. The backdrop, the content and the system's close request all go
 * through the motion's `close`, and the owner's `onClose` is passed to that hook as `onClosed`.
 * The hooks run even while the drawer is hidden, so they must stay above the early return.
 */
import { type ReactNode, useEffect, useId, useMemo, useRef } from 'react';
import { Modal, type View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useT } from '@/i18n';
import { useCloseRequest } from '@/platform/close-request';
import { usePageWidth } from '@/platform/page-width';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import { DRAWER_KEYBOARD_TOP_GAP, drawerMaxHeight } from '../keyboard/keyboard-geometry';
import { useKeyboardInset } from '../keyboard/use-keyboard-inset';
import { useWindowClass } from '../layout/use-window-class';
import { Pressable } from '../press/pressable';
import { cn } from '../theme/cn';
import { AppToaster } from '../toast/app-toaster';
import { type DrawerDrag, DrawerDragContext } from './drawer-drag';
import { useDrawerLayer } from './drawer-layer';
import {
  type DrawerPresentation,
  type DrawerShape,
  drawerShape,
  isBottomSheet,
  resolveDrawerPresentation,
  SIDE_PANEL_MARGIN,
} from './drawer-presentation';
import { useDrawerScrolling } from './drawer-scrolling';
import { KeyboardDrawerContext } from './keyboard-drawer-context';
import type { SwipeDismissDrawerProps } from './swipe-dismiss-drawer';
import { useDialogFocus } from './use-dialog-focus';
import { useDrawerMotion } from './use-drawer-motion';
import { DrawerPresentationProvider, DrawerTitleIdContext } from './use-drawer-presentation';

/** The drawer itself, at hand from the end of the launch on, so that it opens at once. */
export function PreparedDrawer({
  visible,
  onClose,
  children,
  accessibilityLabel,
  className,
  height,
  maxHeight,
  swipeToDismiss = true,
  wide,
  wideWidth,
}: SwipeDismissDrawerProps) {
  const t = useT();
  const panel = useRef<View>(null);
  // Labels the modal and reaches the content through a context, so that the element holding the
  // title can take this id.
  const titleId = useId();
  const window = useWindowSize();
  const pageWidth = usePageWidth();
  const insets = useSafeAreaInsets();
  const presentation = resolveDrawerPresentation(useWindowClass(), wide);
  // The page's width replaces the window's, so widths and the side panel's closing distance follow
  // the page, while heights follow the window.
  const shape = drawerShape(presentation, { ...window, width: pageWidth }, insets, {
    height,
    maxHeight,
    wideWidth,
  });
  const axis = presentation === 'side' ? 'right' : 'down';
  const motion = useDrawerMotion({
    visible,
    axis,
    closedOffset: shape.closedOffset,
    draggable: swipeToDismiss,
    onClosed: onClose,
  });
  const { pan, scrollerHolds, close, isLeaving } = motion;
  // Kept stable because it is a context value: a new object on each render would redraw its
  // readers and make `DrawerScrollArea` build its gesture anew.
  const drag = useMemo(() => ({ axis, pan, scrollerHolds }) as const, [axis, pan, scrollerHolds]);
  const styles = useDrawerStyles(presentation, shape, motion.offset, useKeyboardInset(visible).inset);
  const isTopDrawer = useOpenDrawer(visible);
  useDrawerScrolling(panel, drag, visible);
  useDialogFocus(panel, visible);
  const onRequestClose = useCloseRequest(() => {
    // A drawer already on its way out isn't closed a second time.
    if (isLeaving()) return false;
    close();
    return true;
  }, visible);

  // Gone while hidden: a browser stacks a modal where it first drew it, so a later drawer could lie below.
  if (!visible) return null;
  // The modal has no animation of its own, since the panel's transform does the moving. The
  // backdrop's button comes before the panel and so lies beneath it. Toasts are drawn inside the
  // modal, as it covers the views outside, and only in the top drawer.
  return (
    <Modal
      visible
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      aria-labelledby={titleId}
      onRequestClose={onRequestClose}
    >
      <GestureHandlerRootView style={{ flex: 1 }}>
        <Animated.View
          className={cn('flex-1 bg-black/25', placeClasses[presentation])}
          style={[{ paddingLeft: insets.left, paddingRight: insets.right }, styles.backdrop]}
        >
          <Pressable
            role="button"
            aria-label={accessibilityLabel ?? t.shared.closePanel}
            className="absolute inset-0"
            onPress={close}
          />
          <GestureDetector gesture={pan}>
            <Animated.View
              ref={panel}
              className={cn(
                'overflow-hidden bg-elevated dark:bg-elevated-dark',
                isBottomSheet(presentation) ? 'rounded-t-card' : 'rounded-card',
                className,
              )}
              style={[{ width: shape.width ?? '100%', height: shape.height }, styles.panel]}
            >
              <DrawerContexts presentation={presentation} drag={drag} titleId={titleId}>
                {typeof children === 'function' ? children({ close }) : children}
              </DrawerContexts>
            </Animated.View>
          </GestureDetector>
        </Animated.View>
        {isTopDrawer && <AppToaster layer="drawer" />}
      </GestureHandlerRootView>
    </Modal>
  );
}

/** What the content knows of its drawer. */
function DrawerContexts({
  presentation,
  drag,
  titleId,
  children,
}: {
  presentation: DrawerPresentation;
  drag: DrawerDrag;
  titleId: string;
  children: ReactNode;
}) {
  return (
    <DrawerPresentationProvider value={presentation}>
      <DrawerTitleIdContext value={titleId}>
        <DrawerDragContext value={drag}>
          <KeyboardDrawerContext value={true}>{children}</KeyboardDrawerContext>
        </DrawerDragContext>
      </DrawerTitleIdContext>
    </DrawerPresentationProvider>
  );
}

/**
 * The backdrop is a column, so `justify` places the panel vertically and `items` horizontally.
 */
const placeClasses: Record<DrawerPresentation, string> = {
  bottom: 'justify-end items-center',
  floatingBottom: 'justify-end items-center',
  card: 'justify-center items-center',
  side: 'justify-start items-end',
};

/**
 * The keyboard inset and the offset are read inside the animated styles, so a moving keyboard or
 * finger needs no new render.
 */
function useDrawerStyles(
  presentation: DrawerPresentation,
  { maxHeight }: DrawerShape,
  offset: SharedValue<number>,
  keyboardInset: SharedValue<number>,
) {
  const { height: windowHeight } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();
  // Only a card gets padding: the bottom one lifts the centred card above the keyboard. Without a
  // keyboard both are 0 and the card sits in the middle.
  const backdrop = useAnimatedStyle(() => {
    if (presentation !== 'card') return {};
    // The highest card just fits between the status bar and the keyboard.
    const paddingTop = Math.min(keyboardInset.get(), top + DRAWER_KEYBOARD_TOP_GAP);
    return { paddingTop, paddingBottom: keyboardInset.get() };
  });
  const panel = useAnimatedStyle(() => {
    if (presentation === 'side') {
      // The right margin, together with the backdrop's inset padding, is what `drawerShape` adds
      // to the width for the closed offset; they must change together. The keyboard takes room
      // inside the panel instead of lifting it, and `flexShrink` lets long content give way to the
      // margins.
      return {
        flexShrink: 1,
        marginTop: top + SIDE_PANEL_MARGIN,
        marginRight: SIDE_PANEL_MARGIN,
        marginBottom: bottom + SIDE_PANEL_MARGIN,
        paddingBottom: keyboardInset.get(),
        transform: [{ translateX: offset.get() }],
      };
    }
    return {
      marginBottom: presentation === 'card' ? 0 : keyboardInset.get(),
      maxHeight: drawerMaxHeight({
        keyboardInset: keyboardInset.get(),
        // Without a limit of its own a sheet still ends below the system's status bar.
        maxHeight: maxHeight ?? windowHeight - top - DRAWER_KEYBOARD_TOP_GAP,
        topInset: top,
        windowHeight,
      }),
      transform: [{ translateY: offset.get() }],
    };
  });
  return { backdrop, panel };
}

/** Counts this drawer among the open ones, and tells whether it lies above them: there the toasts show. */
function useOpenDrawer(visible: boolean): boolean {
  const id = useId();
  const layer = useDrawerLayer();
  // The effect depends on this stable function and not on the layer, which is a new object after
  // each registration: depending on that would unregister and register again without end.
  const register = layer?.register;
  // The function returned by `register` is the effect's cleanup, so hiding or unmounting takes the
  // drawer off the list.
  useEffect(() => (visible ? register?.(id) : undefined), [id, register, visible]);
  // Without a provider the drawer counts as the top one. With one, this turns true only after the
  // effect has registered the id.
  return !layer || layer.topId === id;
}
