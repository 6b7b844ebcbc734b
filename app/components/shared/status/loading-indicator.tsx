import { ActivityIndicator } from 'react-native';
import { colors } from '../theme/theme';

interface LoadingIndicatorProps {
  color?: string;
  size?: 'small' | 'large';
}

export function LoadingIndicator({ color = colors.brand, size = 'small' }: LoadingIndicatorProps) {
  return <ActivityIndicator color={color} size={size} />;
}
