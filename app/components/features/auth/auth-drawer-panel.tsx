/*
 * Builds the sign-in drawer: a header, a switch between the modes, and the fields of the current
 * mode on a page that scrolls and can be swiped. `AuthDrawerPanel` owns the state and hands it to
 * `AuthDrawerBody`: `useAuthForm` for the form, `useAuthModeSwipe` for the mode and its slide. The
 * two are tied together, as the form can change the mode and the swipe hook is given
 * `clearPassword`. When `useHeadRoom` finds no room, header and switch are left out and the fields
 * remain.
 */
import { useEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { Pressable } from '@/components/shared/press/pressable';
import { drawerWidth, resolveDrawerPresentation } from '@/components/shared/sheet/drawer-presentation';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';
import { useHeadRoom } from '@/components/shared/sheet/use-head-room';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { usePageWidth } from '@/platform/page-width';
import { useWindowSize } from '@/platform/safe-area';
import { AuthModeFields } from './auth-mode-fields';
import { AUTH_MODES } from './auth-modes';
import { type AuthForm, useAuthForm } from './use-auth-form';
import { useAuthModeSwipe } from './use-auth-mode-swipe';

/**
 * The lower of both limits holds: a window of 600 allows 0.86 × 600 = 516, while one of 800 would
 * allow 688 and is held to 560.
 */
const MAX_HEIGHT = 560;
const MAX_WINDOW_SHARE = 0.86;

interface AuthDrawerPanelProps {
  visible: boolean;
  /** What the learner was about to do. */
  reason?: string;
  onClose: () => void;
}

export function AuthDrawerPanel({ visible, reason, onClose }: AuthDrawerPanelProps) {
  const t = useT().auth.drawer;
  const window = useWindowSize();
  const pageWidth = usePageWidth();
  // `drawerWidth` can come back without a width; the drawer then counts as wide as the page. The
  // swipe between modes works with this number.
  const width = drawerWidth(resolveDrawerPresentation(useWindowClass()), pageWidth) ?? pageWidth;
  // The arrow function reads `modes`, which the next line sets, so it may be called from an event
  // or effect but not while `useAuthForm` itself runs.
  const form: AuthForm = useAuthForm(onClose, (mode) => modes.changeMode(mode));
  const modes = useAuthModeSwipe(width, form.clearPassword);
  const hasHead = useHeadRoom(visible);
  // Taken out so that the effect hangs on the two functions alone. With `form` or `modes` as a
  // dependency it would wipe the fields whenever one of those objects is made anew. For the same
  // reason the functions have to stay the same between renders.
  const { resetForm } = form;
  const { resetMode } = modes;

  // Also when it closes, so that nothing typed stays in memory.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every opening and every closing starts anew
  useEffect(() => {
    resetMode();
    resetForm();
  }, [visible, resetMode, resetForm]);

  // Dismissing by swipe is off, and the body has a swipe of its own for the modes. The header
  // closes through the `close` that the drawer hands out, not through `onClose` directly.
  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      swipeToDismiss={false}
      maxHeight={Math.min(MAX_HEIGHT, MAX_WINDOW_SHARE * window.height)}
    >
      {({ close }) => (
        <>
          {hasHead && (
            <SheetHeader
              title={t.title}
              // The fields of a new password need the room.
              subtitle={modes.mode === 'reset' ? undefined : (reason ?? t.subtitle)}
              closeLabel={t.closeLabel}
              onClose={close}
            />
          )}
          <AuthDrawerBody form={form} modes={modes} hasHead={hasHead} />
        </>
      )}
    </SwipeDismissDrawer>
  );
}

interface AuthDrawerBodyProps {
  form: AuthForm;
  modes: ReturnType<typeof useAuthModeSwipe>;
  /**
   * Without a head the body also drops the switch and the way back from `reset`, and the page gets
   * a top padding in their place.
   */
  hasHead: boolean;
}

function AuthDrawerBody({ form, modes, hasHead }: AuthDrawerBodyProps) {
  const t = useT().auth;
  // Goes into the padding of the scrolled content with 20 more, so the last field can be scrolled
  // clear of the bottom edge.
  const bottomInset = useSheetBottomInset();
  const { mode, changeMode, tabSwipeGesture, contentSlideStyle } = modes;
  // Brings a notice into view: its `y` is known only once it is laid out, so the layout event does
  // the scrolling. The `?.` covers an event that comes while no page is mounted.
  const page = useRef<ScrollView>(null);
  // In `reset` a heading replaces the switch, and its link leads back to `password`. `pan-y`
  // leaves vertical scrolling to the browser on the web, while sideways moves reach the gesture.
  // The `shrink` on each level lets a long form scroll within the drawer's maximum height, and
  // `grow-0` keeps a short one from being stretched.
  return (
    <View accessibilityHint={t.drawer.swipeHint} className="shrink">
      {hasHead && (
        <View className="px-5 pb-3">
          {mode === 'reset' ? (
            <ResetHeading onBack={() => changeMode('password')} />
          ) : (
            <SegmentedControl
              options={AUTH_MODES.map((value) => ({ value, label: t.modes[value] }))}
              value={mode}
              onChange={changeMode}
            />
          )}
        </View>
      )}
      <GestureDetector gesture={tabSwipeGesture} touchAction="pan-y">
        <Animated.View className="shrink" style={contentSlideStyle}>
          <KeyboardAwareScrollView
            ref={page}
            className="shrink grow-0"
            contentContainerClassName={hasHead ? 'px-5' : 'px-5 pt-3'}
            contentContainerStyle={{ paddingBottom: bottomInset + 20 }}
          >
            <AuthModeFields
              mode={mode}
              form={form}
              onNotice={({ nativeEvent }) => page.current?.scrollTo({ y: nativeEvent.layout.y })}
            />
          </KeyboardAwareScrollView>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/**
 * The title may shrink and the link may not, so a long title gives way before the way back is
 * squeezed.
 */
function ResetHeading({ onBack }: { onBack: () => void }) {
  const { drawer } = useT().auth;
  return (
    <View className="h-11 flex-row items-center justify-between gap-3">
      <Text role="heading" className="shrink text-[16px] font-bold text-ink dark:text-ink-dark">
        {drawer.resetTitle}
      </Text>
      <Pressable role="button" onPress={onBack} className="h-11 justify-center active:opacity-60">
        <Text className="text-[13px] font-semibold text-brand-dark dark:text-brand-light">
          {drawer.backToSignIn}
        </Text>
      </Pressable>
    </View>
  );
}
