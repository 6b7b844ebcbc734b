/*
 * Shows the platform's activity indicator in a colour of the theme, which useColor turns into a
 * value it can take.
 */
import { ActivityIndicator } from 'react-native';
import { type Color, useColor } from '../theme/use-color';

interface LoadingIndicatorProps {
  color?: Color;
  size?: 'small' | 'large';
}

export function LoadingIndicator({ color = 'brand', size = 'small' }: LoadingIndicatorProps) {
  return <ActivityIndicator color={useColor(color)} size={size} />;
}
