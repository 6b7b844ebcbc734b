/*
 * Decides whether product events may be sent, holds them until that is known, and hands them to an
 * SDK that is loaded on demand. `install` brings the storage and starts `decide`, which weighs the
 * saved choice, the region and the host's answer; `settle` records the result and sends or drops
 * what has waited. The paths share `enabled`, which is undefined until then, and check it again
 * after waiting because the user can change the choice meanwhile.
 */
import { getLocales } from '@/platform/localization';
import {
  type AnalyticsEvent,
  type AnalyticsProperties,
  type SentProperties,
  sanitizeEvent,
} from './analytics-events';
import type { AnalyticsSdk, AnalyticsStorage } from './analytics-sdk';
import {
  type AnalyticsChoice,
  analyticsEnabled,
  fetchEdgeAnswer,
  parseAnalyticsChoice,
  readEdgeAnswer,
  regionRequiresConsent,
} from './consent';
import { isRepeatScreen, type MainPlace, type SentScreen, screenFromSegments, screenName } from './screens';

type Delivery =
  | { kind: 'capture'; event: AnalyticsEvent; properties: SentProperties; once?: OnceMark }
  | { kind: 'screen'; name: string; properties: SentProperties };

/** An event that is sent once for each value, across launches. */
interface OnceMark {
  key: string;
  fingerprint: string;
}

interface Options {
  /** Without a project key nothing is measured. */
  available: boolean;
  loadSdk: (storage: AnalyticsStorage) => Promise<AnalyticsSdk>;
}

/**
 * When this many deliveries wait for the decision, further ones are dropped, so the earliest are
 * kept.
 */
const MAX_BUFFERED = 100;

export type Analytics = ReturnType<typeof createAnalytics>;

/** The app's one door to product analytics. Nothing here ever throws into its caller. */
export function createAnalytics({ available, loadSdk }: Options) {
  const listeners = new Set<() => void>();
  // Fingerprints by storage key of events that are on their way but not yet captured. They stop a
  // second copy while the first still waits for the client.
  const pendingOnce = new Map<string, string>();
  let storage: AnalyticsStorage | null = null;
  let choice: AnalyticsChoice = 'unset';
  let enabled: boolean | undefined;
  let region: string | null = null;
  // Undefined until `setUser` is first called, null when there is no user. `applyIdentity` waits
  // in the first case and clears the identity in the second.
  let user: string | null | undefined;
  let buffer: Delivery[] = [];
  let sdk: AnalyticsSdk | null = null;
  let loading: Promise<AnalyticsSdk | null> | null = null;
  let screen: { segments: readonly string[]; parameters: Readonly<Record<string, unknown>> } | null = null;
  let mainPlace: MainPlace | null = null;
  let lastScreen: SentScreen | null = null;

  const notify = () => {
    // The copy keeps the loop steady when a listener unsubscribes while it is being called.
    for (const listener of [...listeners]) listener();
  };

  // Each step has its own `attempt`, so a failing reset doesn't keep the opt-out from running.
  // Without the stored mark, a later opt-in identifies the user again.
  const stopClient = () => {
    attempt(() => sdk?.reset());
    attempt(() => sdk?.optOut());
    attempt(() => storage?.remove('identified'));
  };

  // Compares the user with the one stored at the last identification, so a relaunch with the same
  // user does nothing. With A stored and B signed in, the SDK is reset, then told of B, and B is
  // stored. With A stored and nobody signed in, it is reset and the mark removed.
  const applyIdentity = () => {
    if (enabled !== true || !sdk || user === undefined) return;
    const identified = storage?.getString('identified') ?? null;
    if (identified === user) return;
    if (identified !== null) sdk.reset();
    if (user === null) {
      storage?.remove('identified');
    } else {
      sdk.identify(user);
      storage?.set('identified', user);
    }
  };

  const loadClient = (): Promise<AnalyticsSdk | null> => {
    // The promise itself is kept, so calls that overlap share one load. A failed load is kept too,
    // as null.
    loading ??= (async () => {
      if (!storage) return null;
      sdk = await loadSdk(storage);
      // Measuring may have been turned off during the load, when `settle` had no SDK to stop yet.
      if (enabled !== true) stopClient();
      return sdk;
    })().catch(() => null);
    return loading;
  };

  const deliver = async (delivery: Delivery): Promise<void> => {
    const client = await loadClient();
    if (!client || enabled !== true) return;
    attempt(() => {
      if (delivery.kind === 'screen') return client.screen(delivery.name, delivery.properties);
      client.capture(delivery.event, delivery.properties);
      if (!delivery.once) return;
      // Stored after the capture: if that throws, the value doesn't count as sent in a later
      // launch.
      storage?.set(delivery.once.key, delivery.once.fingerprint);
      pendingOnce.delete(delivery.once.key);
    });
  };

  const enqueue = (delivery: Delivery) => {
    if (!available || enabled === false) return;
    if (enabled) deliver(delivery);
    else if (buffer.length < MAX_BUFFERED) buffer.push(delivery);
  };

  const settle = (next: boolean) => {
    enabled = next;
    // The buffer is emptied before anything is sent, so no waiting delivery can go out twice.
    const waiting = buffer;
    buffer = [];
    if (next) {
      // This callback joins the loading promise before those of the loop below, so opting in and
      // identifying come ahead of the buffered events.
      loadClient().then((client) => {
        if (!client || enabled !== true) return;
        attempt(() => client.optIn());
        attempt(applyIdentity);
      });
      for (const delivery of waiting) deliver(delivery);
    } else {
      // Dropped events don't count as sent; their values may go out after a later opt-in.
      pendingOnce.clear();
      if (sdk) stopClient();
    }
    notify();
  };

  // Takes the cheapest sufficient answer. With no choice made, DE settles to false without asking
  // the host, while US with a fresh cached answer of false settles to true without a request. The
  // host is asked when neither is enough.
  const decide = async () => {
    region = await readRegion();
    // The choice is settled already, but listeners still need to hear of the region, which
    // `countsAsEnabled` may use.
    if (enabled !== undefined) return notify();
    if (choice !== 'unset' || regionRequiresConsent(region))
      return settle(analyticsEnabled(choice, region, undefined));
    const cached = readEdgeAnswer(storage?.getString('edge-consent'), Date.now());
    if (cached !== undefined) return settle(analyticsEnabled(choice, region, cached));
    const required = await fetchEdgeAnswer();
    // A missing answer isn't stored, so a later launch asks again; for this one it counts as no
    // permission.
    if (required !== undefined)
      attempt(() => storage?.set('edge-consent', JSON.stringify({ required, at: Date.now() })));
    if (enabled === undefined && choice === 'unset') settle(analyticsEnabled(choice, region, required));
  };

  const sendScreen = () => {
    if (!screen) return;
    const { name, properties } = screenFromSegments(screen.segments, screen.parameters);
    // The root path stands for several places. Nothing is sent until `setMainPlace` tells which
    // one, and that call then sends the screen.
    if (name === '/' && mainPlace === null) return;
    const finalName = screenName(name, mainPlace);
    const key = `${finalName}|${JSON.stringify(properties)}`;
    const at = Date.now();
    if (isRepeatScreen(lastScreen, key, at)) return;
    // Set for sent screens but not for repeats, so the repeat window runs from the last one let
    // through.
    lastScreen = { key, at };
    enqueue({ kind: 'screen', name: finalName, properties });
  };

  return {
    install: quiet((store: AnalyticsStorage) => {
      if (storage) return;
      storage = store;
      choice = parseAnalyticsChoice(store.getString('choice'));
      if (!available || choice === 'off') enabled = false;
      // Without a key this still runs, although `enabled` is false already, to find the region for
      // `countsAsEnabled`.
      if (choice !== 'off' || !available) decide().catch(() => {});
    }),
    capture: quiet(
      (event: AnalyticsEvent, properties: AnalyticsProperties | (() => AnalyticsProperties) = {}) => {
        // Checked first, so that a function passed for the properties isn't run for nothing.
        if (!available || enabled === false) return;
        const valid = sanitizeEvent(event, typeof properties === 'function' ? properties() : properties);
        if (valid) enqueue({ kind: 'capture', ...valid });
      },
    ),
    /** Sends the event only when the value differs from the one last sent with it. */
    captureOnChange: quiet((event: AnalyticsEvent, value: string, properties: AnalyticsProperties = {}) => {
      if (!available || enabled === false) return;
      const key = `last:${event}`;
      const fingerprint = hashText(value);
      if (storage?.getString(key) === fingerprint || pendingOnce.get(key) === fingerprint) return;
      const valid = sanitizeEvent(event, properties);
      if (!valid) return;
      pendingOnce.set(key, fingerprint);
      enqueue({ kind: 'capture', ...valid, once: { key, fingerprint } });
    }),
    setUser: quiet((next: string | null) => {
      if (next === user) return;
      user = next;
      applyIdentity();
    }),
    setChoice: quiet((next: AnalyticsChoice) => {
      choice = next;
      attempt(() => storage?.set('choice', next));
      if (available) settle(next === 'on');
      else notify();
    }),
    screen: quiet((segments: readonly string[], parameters: Readonly<Record<string, unknown>>) => {
      screen = { segments: [...segments], parameters };
      sendScreen();
    }),
    setMainPlace: quiet((place: MainPlace) => {
      if (place === mainPlace) return;
      mainPlace = place;
      if (screen && screenFromSegments(screen.segments, {}).name === '/') sendScreen();
    }),
    isAvailable: () => available,
    isEnabled: () => available && enabled === true,
    /** What the settings show: without a key, what the choice would give. */
    countsAsEnabled: () => (available ? enabled === true : analyticsEnabled(choice, region, false)),
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

/**
 * A null region asks for no consent by itself, which leaves the decision to the choice or the
 * host's answer.
 */
async function readRegion(): Promise<string | null> {
  try {
    return getLocales()[0]?.regionCode ?? null;
  } catch {
    return null;
  }
}

/** FNV-1a over code points, in base 36. */
function hashText(text: string): string {
  let hash = 2_166_136_261;
  for (const character of text) {
    // `Math.imul` keeps the low 32 bits exact, where a plain product could exceed what a number
    // holds exactly.
    hash = Math.imul(hash ^ (character.codePointAt(0) ?? 0), 16_777_619);
  }
  // The shift makes the signed result unsigned, so the text has no minus sign.
  return (hash >>> 0).toString(36);
}

/**
 * Handles both ways of failing: the `catch` block takes what is thrown at once, and the wrapped
 * promise takes later rejections.
 */
function attempt(work: () => unknown): void {
  try {
    Promise.resolve(work()).catch(() => {});
  } catch {
    // Measuring never disturbs the app.
  }
}

function quiet<Arguments extends unknown[]>(operation: (...values: Arguments) => void) {
  return (...values: Arguments): void => attempt(() => operation(...values));
}
