import { type Ref, type RefObject, useCallback, useContext, useRef } from 'react';
import { Platform, ScrollView, type ScrollViewProps, type View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { getKeyboardFrame } from '@/platform/keyboard';
import { DrawerScrollArea } from '../sheet/drawer-scrolling';
import { KeyboardDrawerContext } from '../sheet/keyboard-drawer-context';
import { useFocusedInputScroll } from './use-focused-input-scroll';
import { useKeyboardInset } from './use-keyboard-inset';

/** For full-page scroll views with inputs that are no `KeyboardAwareScrollView`. */
export const pageKeyboardScrollProps = {
  automaticallyAdjustKeyboardInsets: true,
  keyboardShouldPersistTaps: 'handled',
} as const;

interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  focusedInputMargin?: number;
  /** Keeps the input in view also where the content around it changes while somebody types. */
  followsInput?: boolean;
  ref?: Ref<ScrollView>;
}

/**
 * Keeps the focused input in view above the keyboard. In a drawer it also shares downward drags with the
 * drawer; a list there takes it through `renderScrollComponent`.
 */
export function KeyboardAwareScrollView({
  focusedInputMargin,
  followsInput = false,
  ref,
  style,
  onScroll,
  onLayout,
  onContentSizeChange,
  onFocus,
  ...rest
}: KeyboardAwareScrollViewProps) {
  const inDrawer = useContext(KeyboardDrawerContext);
  // A drawer shrinks above the keyboard and this view with it; on a page this view shrinks by itself.
  const coveredHeight = useKeyboardInset(!inDrawer).target;
  const view = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scrolled = useSharedValue(false);
  const { measures, showFocusedInput } = useFocusedInputScroll({ view, content }, focusedInputMargin);

  const attach = useCallback(
    (node: ScrollView | null) => {
      view.current = node;
      if (typeof ref === 'function') return ref(node);
      if (ref) ref.current = node;
    },
    [ref],
  );

  return (
    <DrawerScrollArea scrolled={scrolled}>
      <ScrollView
        automaticallyAdjustKeyboardInsets={false}
        keyboardDismissMode={inDrawer ? 'none' : pageDismissMode}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...rest}
        // The toolkit's type forgets that a reference starts empty.
        innerViewRef={content as RefObject<View>}
        ref={attach}
        style={[style, coveredHeight > 0 && { marginBottom: coveredHeight }]}
        onScroll={(event) => {
          const { y } = event.nativeEvent.contentOffset;
          measures.current.offset = y;
          scrolled.set(y > 0);
          onScroll?.(event);
        }}
        onLayout={(event) => {
          const { height } = event.nativeEvent.layout;
          const shrunk = height < measures.current.viewportHeight;
          measures.current.viewportHeight = height;
          if (shrunk && getKeyboardFrame()) showFocusedInput(false);
          onLayout?.(event);
        }}
        onContentSizeChange={(width, height) => {
          measures.current.contentHeight = height;
          if (followsInput && getKeyboardFrame()) showFocusedInput(true);
          onContentSizeChange?.(width, height);
        }}
        onFocus={(event) => {
          if (getKeyboardFrame()) requestAnimationFrame(() => showFocusedInput(true));
          onFocus?.(event);
        }}
      />
    </DrawerScrollArea>
  );
}

/** In a browser every scroll would count as a drag, also the one that shows the focused input. */
const pageDismissMode = Platform.OS === 'web' ? 'none' : 'on-drag';
