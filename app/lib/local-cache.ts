/** Whose answers an entry belongs to, and in which languages they are. "-" matches any value. */
export interface CacheNamespace {
  account: string;
  ui: string;
  learn: string;
}

export interface LocalCacheStorage {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  getAllKeys(): string[];
}

interface LocalCacheEntry {
  v: typeof LOCAL_CACHE_VERSION;
  savedAt: number;
  data: unknown;
}

export type LocalCache = ReturnType<typeof createLocalCache>;

export const LOCAL_CACHE_VERSION = 1;

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

/** From this age an entry is shown as stale. */
export const LOCAL_CACHE_TTL_MS: Readonly<Record<string, number>> = {
  'today-plan': 10 * MINUTE_MS,
  'article-list': HOUR_MS,
  'blog-list': HOUR_MS,
  profile: HOUR_MS,
  'topic-list': 6 * HOUR_MS,
  'topic-detail': 6 * HOUR_MS,
};

/** From this age an entry is gone. */
export const LOCAL_CACHE_KEEP_MS = 24 * HOUR_MS;
export const LOCAL_CACHE_KEEP_OVERRIDES_MS: Readonly<Record<string, number>> = {
  'topic-list': 7 * 24 * HOUR_MS,
  'topic-detail': 7 * 24 * HOUR_MS,
};

/** How many entries of a family a namespace keeps. */
export const LOCAL_CACHE_MAX_ENTRIES: Readonly<Record<string, number>> = { 'topic-detail': 5 };

const KEY_PREFIX = `wendle.cache.v${LOCAL_CACHE_VERSION}`;
const ANY = '-';
const FUTURE_TOLERANCE_MS = 5 * MINUTE_MS;
const SENSITIVE_NAME = /token|passw|e-?mail|secret|authoriz|cookie|session|phone|credential|api[-_]?key/i;

let current = createLocalCache(createMemoryStorage());

export function installLocalCache(storage: LocalCacheStorage): void {
  current = createLocalCache(storage);
}

export const getLocalCache = (): LocalCache => current;

/** Server answers kept for the next launch. Only the active namespace takes new ones. */
export function createLocalCache(storage: LocalCacheStorage, now: () => number = Date.now) {
  let active: CacheNamespace | null = null;

  const isLive = (entry: LocalCacheEntry, family: string) => {
    const age = now() - entry.savedAt;
    return age >= -FUTURE_TOLERANCE_MS && age < localCacheKeepMs(family);
  };

  return {
    read(namespace: CacheNamespace, family: string, param = ''): { data: unknown; stale: boolean } | null {
      const key = writeKey(namespace, family, param);
      const text = storage.getString(key);
      if (text === undefined) return null;
      const entry = parseEntry(text);
      if (entry && isLive(entry, family)) {
        const staleAfter = LOCAL_CACHE_TTL_MS[family] ?? Number.POSITIVE_INFINITY;
        return { data: entry.data, stale: now() - entry.savedAt >= staleAfter };
      }
      storage.remove(key);
      return null;
    },

    /** False when the namespace isn't the active one or the device is full. */
    write(namespace: CacheNamespace, family: string, param: string, data: unknown): boolean {
      if (!active || namespace.account !== active.account) return false;
      if (namespace.ui !== ANY && namespace.ui !== active.ui) return false;
      if (namespace.learn !== ANY && namespace.learn !== active.learn) return false;
      const entry: LocalCacheEntry = { v: LOCAL_CACHE_VERSION, savedAt: now(), data: stripSensitive(data) };
      try {
        storage.set(writeKey(namespace, family, param), JSON.stringify(entry));
      } catch {
        return false;
      }
      const limit = LOCAL_CACHE_MAX_ENTRIES[family];
      if (limit !== undefined) keepNewest(storage, writeKey(namespace, family, ''), limit);
      return true;
    },

    /** Opens a namespace for writing and deletes all that belongs to another one. */
    activate({ account, ui, learn }: Pick<CacheNamespace, 'account'> & Partial<CacheNamespace>): void {
      const kept = active?.account === account ? active : null;
      active = { account, ui: ui ?? kept?.ui ?? '', learn: learn ?? kept?.learn ?? '' };
      for (const key of storage.getAllKeys()) {
        const place = parseKey(key);
        const entry = place && parseEntry(storage.getString(key));
        if (!entry || !isLive(entry, place.family) || !belongs(place, active)) storage.remove(key);
      }
    },

    clearAll(): void {
      active = null;
      for (const key of storage.getAllKeys()) storage.remove(key);
    },

    activeNamespace: (): CacheNamespace | null => active && { ...active },
  };
}

export const accountScope = (userId: string | null | undefined): string =>
  userId ? `user:${userId}` : 'guest';

/** For entries that depend on the account alone. */
export const profileNamespace = (account: string): CacheNamespace => ({ account, ui: ANY, learn: ANY });

export const localCacheKeepMs = (family: string): number =>
  LOCAL_CACHE_KEEP_OVERRIDES_MS[family] ?? LOCAL_CACHE_KEEP_MS;

/** The value without members whose names look like secrets, at every depth. */
export function stripSensitive(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(stripSensitive);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !SENSITIVE_NAME.test(name))
      .map(([name, member]) => [name, stripSensitive(member)]),
  );
}

export function createMemoryStorage(): LocalCacheStorage {
  const entries = new Map<string, string>();
  return {
    getString: (key) => entries.get(key),
    set: (key, value) => void entries.set(key, value),
    remove: (key) => void entries.delete(key),
    getAllKeys: () => [...entries.keys()],
  };
}

const writeKey = ({ account, ui, learn }: CacheNamespace, family: string, param: string): string =>
  [KEY_PREFIX, account, ui, learn, family, param].join('|');

function parseKey(key: string): (CacheNamespace & { family: string }) | null {
  const [prefix, account, ui, learn, family, param] = key.split('|');
  const complete = prefix === KEY_PREFIX && param !== undefined;
  return complete && account !== undefined && ui !== undefined && learn !== undefined && family !== undefined
    ? { account, ui, learn, family }
    : null;
}

function parseEntry(text: string | undefined): LocalCacheEntry | null {
  try {
    const entry = JSON.parse(text ?? 'null');
    return entry?.v === LOCAL_CACHE_VERSION && Number.isFinite(entry.savedAt) ? entry : null;
  } catch {
    return null;
  }
}

function belongs(place: CacheNamespace, active: CacheNamespace): boolean {
  const fits = (value: string, wanted: string) =>
    wanted === '' || value === wanted || value === ANY || wanted === ANY;
  return place.account === active.account && fits(place.ui, active.ui) && fits(place.learn, active.learn);
}

function keepNewest(storage: LocalCacheStorage, keyStart: string, limit: number): void {
  const savedAt = (key: string) => parseEntry(storage.getString(key))?.savedAt ?? 0;
  const keys = storage.getAllKeys().filter((key) => key.startsWith(keyStart));
  keys.sort((one, other) => savedAt(other) - savedAt(one));
  for (const key of keys.slice(limit)) storage.remove(key);
}
