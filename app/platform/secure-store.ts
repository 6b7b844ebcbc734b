import * as SecureStore from 'expo-secure-store';

/** Small texts by key. An absent entry is null; an empty text stays an empty text. */
export interface SecureKeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  deleteItem(key: string): Promise<void>;
}

const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export const secureStore: SecureKeyValueStore = {
  getItem: async (key) => SecureStore.getItemAsync(key, options),
  setItem: async (key, value) => SecureStore.setItemAsync(key, value, options),
  deleteItem: async (key) => SecureStore.deleteItemAsync(key, options),
};

/** Nobody but the app itself changes these entries. */
export const onSecureChangeElsewhere =
  (_key: string, _listener: (value: string | null) => void): (() => void) =>
  () => {};
