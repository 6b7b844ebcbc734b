/*
 * Gives the browser a pull to refresh around a scroll view. A pointer going down starts a pan,
 * which is first judged, then moves the spinner through `pulled`, and at its end may call
 * `onRefresh`. The press guard is active from the start of the pull to its end. The same refresh
 * can be reached by keyboard, through a button that is unseen until it has the focus.
 */
import { type PointerEvent, type ReactNode, useRef, useState } from 'react';
import { type ColorValue, type RefreshControlProps, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n';
import { followPan, type Pan } from '@/platform/follow-pan.web';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { Pressable } from '../press/pressable';
import { usePressGuard } from '../press/use-press-guard';
import { type Flag, useSharedTouches } from '../sheet/shared-touches.web';
import { LoadingIndicator } from '../status/loading-indicator';
import { Text } from '../text/text';

/** The finger's way down before the spinner follows it, and how far it may stray sideways before that. */
const START_DISTANCE = 10;
const STRAY_DISTANCE = 20;
/**
 * Measured on the spinner's way, not the finger's: with the resistance, the finger has to go 128
 * down.
 */
const REFRESH_DISTANCE = 64;
const LONGEST_PULL = 96;
/** The spinner follows the finger at half its pace. */
const PULL_RESISTANCE = 0.5;
const DISC_SIZE = 40;
const DISC_SCALE = 0.78;

const touchStyle = { userSelect: 'none' } as ViewStyle;

/** Wraps a scroll view: a pull at its top refreshes, and so does a button that shows with the focus. */
export function RefreshControl({
  refreshing,
  onRefresh = () => {},
  colors,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const { refresh } = useT().common;
  const guard = usePressGuard();
  const box = useRef<View>(null);
  const [pulled, setPulled] = useState<number | null>(null);
  // Made once and read at the moment of a move, so a change to it needs no new render.
  const [scrollerHolds] = useState(createFlag);
  useSharedTouches(box, 'down', scrollerHolds);
  const spinnerPrepared = useLaunchDeferred(refreshing);

  // A finger 100 down gives 50; from 192 on it stays at 96, and a move upwards gives 0.
  const pull = (way: number) => Math.min(Math.max(0, way * PULL_RESISTANCE), LONGEST_PULL);
  const pan: Pan = {
    decide: (x, y) => {
      // Sideways is tested first: 25 across and 30 down is left alone. Up to 10 down, nothing is
      // decided yet.
      if (scrollerHolds.get() || Math.abs(x) > STRAY_DISTANCE) return 'leave';
      return y > START_DISTANCE ? 'follow' : undefined;
    },
    onStart: guard.activate,
    onMove: (_x, y) => setPulled(pull(y)),
    onEnd: (_x, y, finished) => {
      guard.release();
      // Null brings the transition back, so the disc glides home instead of jumping.
      setPulled(null);
      // A pan that was broken off never refreshes, however far it had come.
      if (finished && pull(y) >= REFRESH_DISTANCE) onRefresh();
    },
  };
  const panProps: object = { onPointerDown: (event: PointerEvent) => followPan(event, pan) };

  // The button takes no pointer, or it would catch taps on the content beneath it while unseen.
  return (
    <View ref={box} {...panProps} style={[style, touchStyle]}>
      {children}
      <Pressable
        role="button"
        onPress={onRefresh}
        className="absolute top-2 self-center rounded-pill bg-elevated px-4 py-2 opacity-0 focus:opacity-100 dark:bg-elevated-dark"
        style={{ pointerEvents: 'none' }}
      >
        <Text className="text-[13px] text-ink dark:text-ink-dark">{refresh}</Text>
      </Pressable>
      {spinnerPrepared && <Spinner refreshing={refreshing} pulled={pulled} color={colors?.[0]} />}
    </View>
  );
}

function createFlag(): Flag {
  let current = false;
  return {
    get: () => current,
    set: (value) => {
      current = value;
    },
  };
}

/** Android's refresh spinner: a disc that comes down from the top edge. */
function Spinner({
  refreshing,
  pulled,
  color,
}: {
  refreshing: boolean;
  /** Null unless a finger holds it. */
  pulled: number | null;
  color?: ColorValue;
}) {
  // The larger of the two wins: during a refresh the disc rests at 32, fully opaque, and a finger
  // can still draw it further down. At 0 it is transparent and sits its own height above the edge.
  const place = Math.max(pulled ?? 0, refreshing ? REFRESH_DISTANCE / 2 : 0);
  const style = {
    opacity: Math.min(1, place / 24),
    transform: [{ translateY: place - DISC_SIZE }, { scale: DISC_SCALE }],
    transitionProperty: 'opacity, transform',
    transitionDuration: pulled === null ? '300ms' : '0s',
  } as ViewStyle;
  return (
    <View
      aria-hidden={!refreshing}
      className="absolute top-0 items-center justify-center self-center rounded-full bg-elevated shadow-md dark:bg-surface-dark"
      style={[{ width: DISC_SIZE, height: DISC_SIZE, pointerEvents: 'none' }, style]}
    >
      <LoadingIndicator color={typeof color === 'string' ? color : undefined} />
    </View>
  );
}
