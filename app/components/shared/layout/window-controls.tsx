import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { createEmitter } from '@/platform/emitter';
import { getWindowControlsProbe } from '@/platform/window-controls';
import { setWindowOrigin } from './window-origin';

export { getWindowControlsProbe } from '@/platform/window-controls';

/** The space that window controls take at the leading edge and at the top, in points. */
export interface WindowControlsInset {
  leading: number;
  top: number;
}

const noInset: WindowControlsInset = { leading: 0, top: 0 };
const changes = createEmitter();
let inset = noInset;

export const useWindowControlsInset = (): WindowControlsInset =>
  useSyncExternalStore(changes.add, readInset, readInset);

export function windowControlsInsets(
  reported: Partial<WindowControlsInset>,
  enabled: boolean,
): WindowControlsInset {
  if (!enabled) return noInset;
  const leading = Math.max(0, reported.leading ?? 0);
  const top = Math.max(0, reported.top ?? 0);
  return leading === 0 && top === 0 ? noInset : { leading, top };
}

export function setWindowControlsInset(next: WindowControlsInset): void {
  if (next.leading === inset.leading && next.top === inset.top) return;
  inset = windowControlsInsets(next, true);
  changes.emit();
}

/** Invisible; the app shell mounts it once. It tells the stores where the app's window lies. */
export function WindowControlsReporter() {
  const Probe = getWindowControlsProbe();
  if (!Probe) return null;
  return (
    <Probe
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
      onInsets={({ nativeEvent: { windowX = 0, windowY = 0, screenHeight } }) => {
        setWindowOrigin({ x: windowX, y: windowY, screenHeight: screenHeight || undefined });
        setWindowControlsInset(noInset);
      }}
    />
  );
}

function readInset() {
  return inset;
}
