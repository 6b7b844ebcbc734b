/*
 * Draws one toast as a card that turns its icon while busy and can be swiped away upwards. The
 * drag moves a shared offset on the UI thread and schedules its start and finish on the React
 * Native thread, where the presenter is told to hold or dismiss. The card doesn't hide itself: it
 * goes once the presenter no longer shows its toast.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  FadeInUp,
  FadeOutUp,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useReducedMotion } from '@/platform/reduced-motion';
import { AppIcon } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
import { usePressGuard } from '../press/use-press-guard';
import { useMotionActive } from '../status/motion-activity';
import { Text } from '../text/text';
import { type PresentedToast, type ToastAction, toastPresenter } from './toast-presenter';

/** An upward drag longer than this, in points, or let go faster than this, in points a second, dismisses. */
const DISMISS_DISTANCE = 24;
const DISMISS_VELOCITY = 500;

/**
 * `urgent` chooses the role and how insistently a screen reader announces the card. A `name` key
 * tells an icon's description from a ready-made element, which is drawn as it is.
 */
export function ToastCard({ toast }: { toast: PresentedToast }) {
  return (
    <Animated.View
      entering={FadeInUp.duration(220)}
      exiting={FadeOutUp.duration(160)}
      layout={LinearTransition.springify()}
      className="mx-4"
    >
      <SwipeUpToDismiss id={toast.id}>
        <View
          role={toast.urgent ? 'alert' : 'status'}
          aria-live={toast.urgent ? 'assertive' : 'polite'}
          className="flex-row items-center gap-3 rounded-control border border-line bg-elevated p-4 shadow-lg dark:border-line-dark dark:bg-elevated-dark"
        >
          <Turning active={toast.busy}>
            {'name' in toast.icon ? <AppIcon {...toast.icon} size={19} strokeWidth={2.2} /> : toast.icon}
          </Turning>
          <View className="min-w-0 flex-1 gap-0.5">
            <Text className="text-[14px] font-semibold text-ink dark:text-ink-dark">{toast.title}</Text>
            {toast.description ? (
              <Text className="text-[13px] text-muted dark:text-muted-dark">{toast.description}</Text>
            ) : null}
          </View>
          {toast.action && <ActionButton id={toast.id} action={toast.action} />}
        </View>
      </SwipeUpToDismiss>
    </Animated.View>
  );
}

/** The toast goes as its action runs, so that nothing is undone twice. */
function ActionButton({ id, action }: { id: string; action: ToastAction }) {
  return (
    <Pressable
      role="button"
      className="-my-2 min-h-11 justify-center rounded-control px-3 active:opacity-60"
      onPress={() => {
        // Dismissing first means that the card goes even if the action throws.
        toastPresenter.dismiss(id);
        action.onClick();
      }}
    >
      <Text className="text-[14px] font-semibold text-brand-dark dark:text-brand-light">{action.label}</Text>
    </Pressable>
  );
}

/**
 * Holds the toast's clock from the start of a drag until it is over, so the card can't time out
 * under the finger.
 */
function SwipeUpToDismiss({ id, children }: { id: string; children: ReactNode }) {
  const guard = usePressGuard();
  const offset = useSharedValue(0);
  // The function that ends the hold, kept in a ref so that it survives redraws. It starts out
  // doing nothing because the gesture also finalises for a touch that never became a drag, when
  // `begin` hasn't run.
  const letGo = useRef(() => {});
  const begin = () => {
    guard.activate();
    letGo.current = toastPresenter.hold();
  };
  const finish = (dismissed: boolean) => {
    guard.release();
    // The hold ends whatever the outcome, or a card that slides back would stay for good.
    letGo.current();
    if (dismissed) toastPresenter.dismiss(id);
  };
  // The drag starts only after ten points of vertical travel, which leaves taps to the action
  // button. Downward movement is cut off at 0, so the card moves only up from its place.
  const pan = Gesture.Pan()
    .activeOffsetY([-10, 10])
    .onStart(() => scheduleOnRN(begin))
    .onUpdate(({ translationY }) => offset.set(Math.min(0, translationY)))
    .onFinalize(({ translationY, velocityY }, ended) => {
      // Upward distances and speeds are negative. A drag to -30 dismisses, as does one to -20 let
      // go at -600, while -20 let go slowly slides back. A cancelled gesture has `ended` false and
      // never dismisses.
      const dismissed = ended && (translationY < -DISMISS_DISTANCE || velocityY < -DISMISS_VELOCITY);
      // A dismissed card keeps its offset, so it leaves from where the finger let go.
      if (!dismissed) offset.set(withTiming(0));
      scheduleOnRN(finish, dismissed);
    });
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={style}>{children}</Animated.View>
    </GestureDetector>
  );
}

function Turning({ active, children }: { active: boolean; children: ReactNode }) {
  const motionReduced = useReducedMotion();
  const motionActive = useMotionActive();
  // Turns only while the toast is busy, motion is active and reduced motion is off.
  const moves = active && motionActive && !motionReduced;
  const turn = useSharedValue(0);
  useEffect(() => {
    if (!moves) return;
    // Repeats without end, one turn in 1.2 seconds. The linear pace and the full 360 degrees hide
    // the jump back to 0.
    turn.set(withRepeat(withTiming(360, { duration: 1200, easing: Easing.linear }), -1));
    return () => {
      cancelAnimation(turn);
      // Stands the icon upright again, since a promise's outcome can appear in this same card.
      turn.set(0);
    };
  }, [moves, turn]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
