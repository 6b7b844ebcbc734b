import { reactNativeGlobals } from './react-native-globals';

/** Tells every error that nothing caught; the system's own handling follows. */
export function onUncaughtError(listener: (error: unknown, isFatal: boolean) => void): void {
  const { ErrorUtils } = reactNativeGlobals;
  if (!ErrorUtils) return;
  const earlier = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error, isFatal === true);
    earlier?.(error, isFatal);
  });
}

/** Tells every promise whose rejection nothing handled; release builds have no tracker of their own. */
export function onUnhandledRejection(listener: (reason: unknown) => void): void {
  reactNativeGlobals.HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => listener(reason),
  });
}
