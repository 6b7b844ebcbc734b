import type { ComponentType } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface LaunchMotionFrameProps {
  /** The position within a cycle, from 0 to 1. Both ends show the complete logo at rest. */
  progress: SharedValue<number>;
  size: number;
}

export interface LaunchMotion {
  id: string;
  introMs: number;
  loopMs: number;
  Frame: ComponentType<LaunchMotionFrameProps>;
}
