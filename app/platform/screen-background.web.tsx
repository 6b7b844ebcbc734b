import { View, type ViewProps } from 'react-native';

/** In place of the router's own, which brings a second animation library. */
export const Background = (props: ViewProps) => (
  <View {...props} className="flex-1 bg-app dark:bg-app-dark" />
);
