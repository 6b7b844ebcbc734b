/*
 * Takes the text scale from the simulated device; the hook redraws when that changes.
 */
import { useSyncExternalStore } from 'react';
import { simulatedDevice } from './simulated-device.web';

export const getFontScale = (): number => simulatedDevice.get().fontScale;

export const useFontScale = (): number => useSyncExternalStore(simulatedDevice.subscribe, getFontScale);
