/**
 * Gives types to runtime globals for error handling and promise rejections. Each is optional, so
 * callers must check that it is there before using it.
 */
type ErrorHandler = (error: unknown, isFatal?: boolean) => void;

interface ReactNativeGlobals {
  ErrorUtils?: {
    getGlobalHandler(): ErrorHandler | undefined;
    setGlobalHandler(handler: ErrorHandler): void;
  };
  HermesInternal?: {
    enablePromiseRejectionTracker?(options: {
      allRejections: boolean;
      onUnhandled: (id: number, reason: unknown) => void;
    }): void;
  };
}

/** What the runtime offers without a module. */
export const reactNativeGlobals = globalThis as ReactNativeGlobals;
