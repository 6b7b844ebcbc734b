import type { SecureKeyValueStore } from './secure-store';

export type { SecureKeyValueStore } from './secure-store';

const PREFIX = 'wendle-secure:';

/**
 * The browser keeps these entries in the clear, the session token among them. That is acceptable
 * only because this build is for trying the app on one machine.
 */
export const secureStore: SecureKeyValueStore = {
  getItem: async (key) => localStorage.getItem(PREFIX + key),
  setItem: async (key, value) => localStorage.setItem(PREFIX + key, value),
  deleteItem: async (key) => localStorage.removeItem(PREFIX + key),
};

/** Tells the new value when another tab has changed an entry. */
export function onSecureChangeElsewhere(key: string, listener: (value: string | null) => void): () => void {
  const hear = (event: StorageEvent) => {
    // A key of null tells that everything was cleared.
    if (event.key === PREFIX + key || event.key === null) listener(localStorage.getItem(PREFIX + key));
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
