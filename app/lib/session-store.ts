import { onSecureChangeElsewhere, type SecureKeyValueStore, secureStore } from '@/platform/secure-store';

export interface SessionUser {
  id: string;
  name: string;
  email: string;
  image: string | null;
  role: string | null;
  emailVerified?: boolean;
}

export type SessionStore = ReturnType<typeof createSessionStore>;

export const SESSION_TOKEN_KEYS = {
  current: 'wendle.mobile.session-token.v2',
  legacy: 'wendle.mobile.session-token',
  user: 'wendle.mobile.session-user.v1',
} as const;

/** The session's token and a copy of its user. Nothing is kept in memory. */
export const sessionStore = createSessionStore(secureStore);

export function createSessionStore(store: SecureKeyValueStore) {
  const forget = (key: string) => store.deleteItem(key).catch(() => {});

  const getToken = async (): Promise<string | null> => {
    const token = await store.getItem(SESSION_TOKEN_KEYS.current);
    if (token) return token;
    const legacy = await store.getItem(SESSION_TOKEN_KEYS.legacy);
    if (!legacy) return null;
    try {
      await store.setItem(SESSION_TOKEN_KEYS.current, legacy);
    } catch (error) {
      console.warn('[session] Could not move the session token; keeping the old item', error);
      return legacy;
    }
    await forget(SESSION_TOKEN_KEYS.legacy);
    return legacy;
  };

  return {
    getToken,
    async setToken(token: string): Promise<void> {
      // The cached user belongs to one token and must never show for another.
      const stored = await getToken().catch(() => null);
      if (stored !== token) await forget(SESSION_TOKEN_KEYS.user);
      await store.setItem(SESSION_TOKEN_KEYS.current, token);
      await forget(SESSION_TOKEN_KEYS.legacy);
    },
    async clear(): Promise<void> {
      await Promise.all(Object.values(SESSION_TOKEN_KEYS).map((key) => store.deleteItem(key)));
    },
    getUser: async (): Promise<SessionUser | null> =>
      parseSessionUser(await store.getItem(SESSION_TOKEN_KEYS.user)),
    async setUser(user: SessionUser & { isAnonymous?: boolean }): Promise<void> {
      if (user.isAnonymous === true) return;
      const { id, name, email, image = null, role = null, emailVerified } = user;
      const record = { id, name, email, image, role, emailVerified: asBoolean(emailVerified) };
      await store.setItem(SESSION_TOKEN_KEYS.user, JSON.stringify(record));
    },
    /** Tells whether there is a session after another tab of the browser has changed it. */
    onChangedElsewhere: (listener: (signedIn: boolean) => void): (() => void) =>
      onSecureChangeElsewhere(SESSION_TOKEN_KEYS.current, (token) => listener(Boolean(token))),
    clearUser: (): Promise<void> => store.deleteItem(SESSION_TOKEN_KEYS.user),
  };
}

export function parseSessionUser(text: string | null): SessionUser | null {
  const record = parseRecord(text);
  if (!record || typeof record.id !== 'string' || record.id === '' || record.isAnonymous === true)
    return null;
  const emailVerified = asBoolean(record.emailVerified);
  return {
    id: record.id,
    name: asText(record.name) ?? '',
    email: asText(record.email) ?? '',
    image: asText(record.image),
    role: asText(record.role),
    ...(emailVerified === undefined ? {} : { emailVerified }),
  };
}

/** Null for anything but the JSON text of an object. */
export function parseRecord(text: string | null): Record<string, unknown> | null {
  if (!text) return null;
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? { ...value } : null;
  } catch {
    return null;
  }
}

const asText = (value: unknown): string | null => (typeof value === 'string' ? value : null);
const asBoolean = (value: unknown): boolean | undefined => (typeof value === 'boolean' ? value : undefined);
