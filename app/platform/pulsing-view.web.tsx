import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { EASE_IN_OUT } from './ease-curves';

const REST_OPACITY = 0.55;

/** The browser itself keeps it going, also while the app is busy. */
export const PulsingView = ({ pulses, style, ...props }: ViewProps & { pulses: boolean }) => (
  <View {...props} style={[pulses ? styles.pulse : styles.rest, style]} />
);

const styles = StyleSheet.create({
  rest: { opacity: REST_OPACITY },
  pulse: {
    animationKeyframes: [{ from: { opacity: REST_OPACITY }, to: { opacity: 1 } }],
    animationDuration: '850ms',
    animationTimingFunction: `cubic-bezier(${EASE_IN_OUT.join()})`,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
});
