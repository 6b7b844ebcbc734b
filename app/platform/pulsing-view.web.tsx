/*
 * Pulses a view's opacity with a CSS animation, so no script runs for each frame; without pulses
 * it stays at the resting opacity.
 */
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { EASE_IN_OUT } from './ease-curves';
import { PULSE } from './view-motions';

/** The browser itself keeps it going, also while the app is busy. */
export const PulsingView = ({ pulses, style, ...props }: ViewProps & { pulses: boolean }) => (
  <View {...props} style={[pulses ? styles.pulse : styles.rest, style]} />
);

/**
 * One run only brightens; alternate plays the next one backwards, so a full pulse lasts twice
 * halfMs.
 */
const styles = StyleSheet.create({
  rest: { opacity: PULSE.restOpacity },
  pulse: {
    animationKeyframes: [{ from: { opacity: PULSE.restOpacity }, to: { opacity: 1 } }],
    animationDuration: `${PULSE.halfMs}ms`,
    animationTimingFunction: `cubic-bezier(${EASE_IN_OUT.join()})`,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
});
