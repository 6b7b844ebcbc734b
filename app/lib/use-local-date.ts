import { useSyncExternalStore } from 'react';
import { onForegroundChange } from '@/platform/app-state';
import { deviceLocalDate } from './local-date';

const readDate = () => deviceLocalDate();

/** The learner's day. It is read anew when the app comes back, as after a night in the background. */
export const useLocalDate = (): string => useSyncExternalStore(onForegroundChange, readDate, readDate);
