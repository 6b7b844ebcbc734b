import { inspect, types } from 'node:util';
import { createContext, runInContext } from 'node:vm';
import { describeStack, loadApp } from './bundle';
import { createExpo, type Storage } from './expo-modules';
import { createToolkitModules, fillIn } from './native-modules';
import { createNativeTree } from './native-tree';
import { createScheduler, createTimers } from './timers';

export type RunningApp = ReturnType<typeof runApp>;

interface Surroundings {
  storage: Storage;
  fetch: typeof globalThis.fetch;
  /** Hears what the app calls an error. */
  onError: (text: string) => void;
}

/** Starts the app in a JavaScript world of its own, which has what a phone has. */
export function runApp({ storage, fetch, onError }: Surroundings) {
  const context = createContext({});
  const world = runInContext('globalThis', context);
  const tree = createNativeTree();
  let questions = 0;
  const timers = createTimers(() => questions > 0);
  const ask: typeof fetch = async (...request) => {
    questions += 1;
    try {
      const answer = await fetch(...request);
      await answer.clone().arrayBuffer();
      return answer;
    } finally {
      questions -= 1;
    }
  };
  const modules = createToolkitModules(timers.globals);
  const callable = new Map<string, () => Record<string, (...values: unknown[]) => void>>();

  runInContext(PREPARATION, context)(types.isNativeError, describeStack);
  Object.assign(world, timers.globals, {
    global: world,
    window: world,
    console: {
      ...Object.fromEntries(Object.keys(console).map((name) => [name, () => {}])),
      error: (...values: unknown[]) =>
        onError(values.map((value) => (types.isNativeError(value) ? value.stack : inspect(value))).join(' ')),
    },
    nativePerformanceNow: () => performance.now(),
    nativeRuntimeScheduler: createScheduler(timers.globals),
    TextEncoder,
    // Packages with native code of their own do without it when they see a test's worker.
    process: { env: { NODE_ENV: 'production', JEST_WORKER_ID: '1' } },
    openStore(name: string) {
      const store = storage.stores.get(name) ?? new Map();
      storage.stores.set(name, store);
      return store;
    },
    HermesInternal: { enablePromiseRejectionTracker() {} },
    RN$Bridgeless: true,
    RN$registerCallableModule: callable.set.bind(callable),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => modules(String(name)) }),
    nativeFabricUIManager: fillIn(tree.manager),
    expo: createExpo(storage, ask),
    ...ONE_THREAD,
  });
  loadApp().runInContext(context);
  callable.get('AppRegistry')?.().runApplication?.('main', { rootTag: 1, initialProps: {}, fabric: true });

  return {
    tree,
    emit: (event: string, value?: unknown) => callable.get('RCTDeviceEventEmitter')?.().emit?.(event, value),
    stop: timers.stop,
  };
}

/**
 * Errors that the phone throws are errors to the app, too, and stacks name the sources. No function is a worklet, and
 * arrays lack what a phone's engine doesn't know.
 */
const PREPARATION = `(isError, describeStack) => {
  for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
  const isInstance = Function.prototype[Symbol.hasInstance];
  Object.defineProperty(Error, Symbol.hasInstance, {
    value(thing) { return this === Error ? isError(thing) : isInstance.call(this, thing); },
  });
  Error.stackTraceLimit = 50;
  Error.prepareStackTrace = describeStack;
  Object.defineProperty(Function.prototype, '__workletHash', { get() {}, set() {} });
}`;

const same = (value: unknown) => value;

/** A phone draws animations on a thread of their own. Here their functions run in place, with the values they have. */
const ONE_THREAD = {
  __workletsModuleProxy: new Proxy(
    {
      scheduleOnUI: (work: () => void) => setTimeout(work, 0),
      runOnUISync() {},
      createSerializableObject: (_copy: unknown, _keep: unknown, original: unknown) => original,
    },
    { get: (known, name) => Reflect.get(known, name) ?? same },
  ),
  _getAnimationTimestamp: () => performance.now(),
  __callMicrotasks() {},
};
