import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** What the probe tells of the app window, in points. */
export interface WindowControlsEvent {
  windowX?: number;
  windowY?: number;
  screenHeight?: number;
}

export type WindowControlsProbe = ComponentType<
  ViewProps & { onInsets: (event: { nativeEvent: WindowControlsEvent }) => void }
>;

/** Null where the system has no such view, as on Android and in a browser. */
export const getWindowControlsProbe = (): WindowControlsProbe | null => null;
