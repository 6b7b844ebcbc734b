import { createMMKV } from 'react-native-mmkv';

/** A named synchronous store. `set` may throw when the device is full. */
export interface FastStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  getAllKeys(): string[];
}

export function openFastStore(id: string): FastStore {
  const store = createMMKV({ id });
  return {
    getString: (key) => store.getString(key),
    set: (key, value) => store.set(key, value),
    remove: (key) => {
      store.remove(key);
    },
    getAllKeys: () => store.getAllKeys(),
  };
}
