import { INSETS, WINDOW } from './native-tree';
import type { Timers } from './timers';

export type NativeModule = object;

/** What JavaScript itself looks for in an object. */
const NO_FUNCTIONS = new Set(['then', 'prototype', 'toJSON', '$$typeof']);

/** Any other function does nothing; one whose name ends in "Async" gives a promise of null. */
export const fillIn = (known: NativeModule): NativeModule =>
  new Proxy(known, {
    has: () => true,
    get(module, name) {
      if (typeof name !== 'string' || name in module || NO_FUNCTIONS.has(name))
        return Reflect.get(module, name);
      const answer = name === 'getConstants' ? {} : undefined;
      const work = name.endsWith('Async') ? async () => null : () => answer;
      Reflect.set(module, name, work);
      return work;
    },
  });

/** Gives each module by its name, and always the same one. */
export function keepModules(known: Record<string, NativeModule>, base = () => ({})) {
  const made = new Map<string, NativeModule>();
  return (name: string): NativeModule => {
    const module = made.get(name) ?? fillIn(Object.assign(base(), known[name]));
    made.set(name, module);
    return module;
  };
}

/** The toolkit's own modules, as far as the app needs an answer from them. */
export function createToolkitModules({ setTimeout, clearTimeout }: Timers) {
  const { width, height } = WINDOW;
  const pixels = { width, height, scale: 1, fontScale: 1, densityDpi: 160 };
  const modules = keepModules({
    PlatformConstants: {
      getConstants: () => ({
        reactNativeVersion: { major: 0, minor: 85, patch: 3 },
        Version: 35,
        Release: '15',
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
        isEdgeToEdge: true,
      }),
    },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    Appearance: { getColorScheme: () => 'light' },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame: WINDOW } }),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: (deadline: object) => void) =>
        setTimeout(() => work({ didTimeout: false, timeRemaining: () => 20 }), 5),
      cancelIdleCallback: clearTimeout,
    },
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
  });
  // Those of Expo are reached through `expo.modules` alone.
  return (name: string) => (/^(EX|EAS|Expo(?!ModulesCore))/.test(name) ? null : modules(name));
}
