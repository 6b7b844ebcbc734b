import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface ReaderStatusBarProps {
  scrollY: SharedValue<number>;
  /** The scroll offset at which the cover has gone below the bar. */
  solidAt: number;
}

/** Light over the cover. It keeps that to itself: the whole reader would draw anew under the scrolling finger. */
export function ReaderStatusBar({ scrollY, solidAt }: ReaderStatusBarProps) {
  const [coverVisible, setCoverVisible] = useState(true);
  useAnimatedReaction(
    () => scrollY.get() < solidAt,
    (visible, earlier) => {
      if (visible !== earlier) scheduleOnRN(setCoverVisible, visible);
    },
    [solidAt],
  );
  return <StatusBar style={coverVisible ? 'light' : 'auto'} />;
}
