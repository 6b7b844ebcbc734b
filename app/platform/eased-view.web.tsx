import { View, type ViewStyle } from 'react-native';
import { EASE_OUT } from './ease-curves';
import type { EasedViewProps } from './eased-view';
import { useReducedMotion } from './reduced-motion';

/** The browser itself moves it: until then it costs no more than any view. */
export function EasedView({
  opacity,
  width,
  translateX,
  scale,
  duration,
  curve = EASE_OUT,
  style,
  ...props
}: EasedViewProps) {
  const still = useReducedMotion();
  const eased = {
    opacity,
    width,
    transform: [translateX !== undefined && { translateX }, scale !== undefined && { scale }].filter(Boolean),
    transitionProperty: 'opacity, transform, width',
    transitionDuration: still ? '0s' : `${duration}ms`,
    transitionTimingFunction: `cubic-bezier(${curve.join()})`,
  } as ViewStyle;
  return <View {...props} style={[style, eased]} />;
}
