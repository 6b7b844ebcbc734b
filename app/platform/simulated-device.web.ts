import { createEmitter } from './emitter';
import type { Insets } from './screen-insets.web';

export interface SimulatedDevice {
  fontScale: number;
  keyboardHeight: number;
  /** Of the system bars. Null asks the browser. */
  insets: Insets | null;
  pushToken: string | null;
  /** Null asks the browser. */
  freeBytes: number | null;
  installerFails: boolean;
}

const defaults: SimulatedDevice = {
  fontScale: 1,
  keyboardHeight: 0,
  insets: null,
  pushToken: null,
  freeBytes: null,
  installerFails: false,
};

const changes = createEmitter();
let current: SimulatedDevice = defaults;

/**
 * What a browser has no interface for. A person or a test sets it from the page:
 * `wendleDevice.set({ fontScale: 1.2 })`, or before the page's start through `window.wendleDeviceStart`.
 */
export const simulatedDevice = {
  get: (): SimulatedDevice => current,
  set(change: Partial<SimulatedDevice>): void {
    current = { ...current, ...change };
    changes.emit();
  },
  subscribe: (listener: () => void): (() => void) => changes.add(listener),
};

declare global {
  var wendleDevice: typeof simulatedDevice | undefined;
  var wendleDeviceStart: Partial<SimulatedDevice> | undefined;
}

if (globalThis.wendleDeviceStart) simulatedDevice.set(globalThis.wendleDeviceStart);
globalThis.wendleDevice = simulatedDevice;
