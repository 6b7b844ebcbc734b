import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { EASE_IN_OUT } from './ease-curves';
import { useReducedMotion } from './reduced-motion';

/** The browser itself lets it appear. */
export function FadeInView({ style, ...props }: ViewProps) {
  const still = useReducedMotion();
  return <View {...props} style={[!still && styles.appears, style]} />;
}

const styles = StyleSheet.create({
  appears: {
    animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }],
    animationDuration: '260ms',
    animationTimingFunction: `cubic-bezier(${EASE_IN_OUT.join()})`,
  } as ViewStyle,
});
