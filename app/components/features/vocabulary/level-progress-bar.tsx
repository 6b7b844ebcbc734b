import { View } from 'react-native';

/** Both shares are from 0 to 1. What is mastered lies over what is learned. */
export const LevelProgressBar = ({ learned, mastered }: { learned: number; mastered: number }) => (
  <View className="h-1.5 overflow-hidden rounded-pill bg-line dark:bg-line-dark">
    <View
      className="absolute inset-y-0 left-0 rounded-pill bg-brand/30 dark:bg-brand-mode-dark/35"
      style={{ width: `${Math.round(learned * 100)}%` }}
    />
    <View
      className="absolute inset-y-0 left-0 rounded-pill bg-brand dark:bg-brand-mode-dark"
      style={{ width: `${Math.round(mastered * 100)}%` }}
    />
  </View>
);
