import type { ViewProps } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

const appears = FadeIn.duration(260);

/** A view that fades in where it is first drawn. */
export const FadeInView = (props: ViewProps) => <Animated.View {...props} entering={appears} />;
