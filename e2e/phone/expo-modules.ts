/*
 * Stands in for Expo's native side, so that the app can run without a phone. `createExpo` builds
 * the modules around two things from outside: the maps of `Storage`, which keep secrets and files
 * beyond one run of the app, and the `fetch` that carries its requests. Modules that need no
 * behaviour get objects that hold fields and do nothing. `stores` isn't used here.
 */
import { randomUUID, webcrypto } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { fillIn, keepModules, type NativeModule } from './native-modules';

/** What stays on the phone when the app ends. */
export interface Storage {
  secrets: Map<string, string>;
  stores: Map<string, Map<string, unknown>>;
  files: Map<string, string>;
}

const appSettings = JSON.parse(readFileSync(new URL('../../app/app.json', import.meta.url), 'utf8')).expo;
/**
 * A plugin is listed as a bare name or as a pair of name and options. Of a bare name, `[name]`
 * takes only the first letter, so just the pair matches, and `fontPlugin[1]` is its options.
 */
const fontPlugin = appSettings.plugins.find(([name]: [string]) => name === 'expo-font');
const fontNames = fontPlugin[1].android.fonts.map(({ fontFamily }: { fontFamily: string }) => fontFamily);

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  listeners = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const listeners = this.listeners.get(name) ?? new Set();
    // `add` returns the set itself, so a new set is stored and filled in one step. A listener that
    // is added twice is kept once, and the first `remove` takes it away.
    this.listeners.set(name, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }
}

class SharedObject extends EventEmitter {
  release() {}
}

/** A class of objects that hold `fields` and do nothing when called. */
const defineObject = (fields: object = {}) =>
  function create() {
    // A constructor that returns an object makes `new` give that object instead of `this`. The
    // fields are copied one level deep, so players share the nested `currentStatus`.
    return fillIn(Object.assign(new SharedObject(), fields));
  };

const STILL = { id: 1, playing: false, isLoaded: false, isBuffering: false, currentTime: 0, duration: 0 };

/** Expo's side of the app: `fetch` is how its requests leave the phone. */
export function createExpo({ secrets, files }: Storage, fetch: typeof globalThis.fetch) {
  const modules = keepModules(
    {
      ExponentConstants: { manifest: JSON.stringify(appSettings), executionEnvironment: 'bare' },
      ExpoLocalization: {
        getLocales: () => [
          { languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' },
        ],
        getCalendars: () => [{ timeZone: 'Asia/Tokyo', firstWeekday: 2 }],
      },
      ExpoCrypto: { randomUUID, getRandomValues: (array: Uint8Array) => webcrypto.getRandomValues(array) },
      ExpoCryptoAES: { EncryptionKey: defineObject(), SealedData: defineObject() },
      ExpoSecureStore: {
        // A missing key gives `null`, not `undefined`.
        getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
        // The value comes before the key, the other way round from `Map.set`. `void` drops the map
        // that `set` returns.
        setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
        deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
      },
      ExpoFontLoader: { getLoadedFonts: () => fontNames },
      ExpoAudio: {
        AudioPlayer: defineObject({
          ...STILL,
          volume: 1,
          playbackRate: 1,
          paused: true,
          currentStatus: STILL,
        }),
        AudioRecorder: defineObject(),
        AudioPlaylist: defineObject(),
        AudioStream: defineObject(),
      },
      ExpoNotificationScheduler: { getAllScheduledNotificationsAsync: async () => [] },
      ExpoImage: { Image: defineObject(), ViewPrototypes: {} },
      FileSystem: createFileSystem(files),
      ExpoFetchModule: createFetch(fetch),
    },
    () => new EventEmitter(),
  );
  // Modules are looked up by name when the app asks for them. `ExpoGo` alone is answered with
  // `undefined`, so that it seems to be absent.
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    modules: new Proxy({}, { get: (_, name) => (name === 'ExpoGo' ? undefined : modules(String(name))) }),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}

function createFileSystem(files: Storage['files']): NativeModule {
  class FileSystemFile extends SharedObject {
    /**
     * An object holds only its address and the text stays in `files`, so two objects with the same
     * address see the same file.
     */
    constructor(readonly uri: string) {
      super();
    }
    get exists() {
      return files.has(this.uri);
    }
    validatePath() {}
    write(text: string) {
      files.set(this.uri, text);
    }
    textSync() {
      // A file that doesn't exist gives `undefined` instead of an error.
      return files.get(this.uri);
    }
    delete() {
      files.delete(this.uri);
    }
  }
  return {
    FileSystemFile,
    FileSystemDirectory: defineObject(),
    cacheDirectory: 'file:///cache/',
    documentDirectory: 'file:///documents/',
  };
}

function createFetch(fetch: typeof globalThis.fetch): NativeModule {
  class NativeResponse extends SharedObject {
    /**
     * Until a request has been answered this is an empty response with status 200. The getters
     * read it at each use, so they follow when `start` replaces it.
     */
    answer = new Response();
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    get status() {
      return this.answer.status;
    }
    get statusText() {
      return this.answer.statusText;
    }
    get url() {
      return this.answer.url;
    }
    async startStreaming() {
      // The whole body comes in one piece. This and the two methods below read the same body,
      // which can be read only once.
      return new Uint8Array(await this.answer.arrayBuffer());
    }
    arrayBuffer() {
      return this.answer.arrayBuffer();
    }
    text() {
      return this.answer.text();
    }
  }
  class NativeRequest extends SharedObject {
    abort = new AbortController();
    /**
     * The app hands over the response object first, and `start` fills it in later.
     */
    constructor(readonly response: NativeResponse) {
      super();
    }
    async start(url: string, init: RequestInit, body: Uint8Array<ArrayBuffer> | null) {
      // `body` and `signal` come after `init`, so they win over fields of the same name. The
      // signal is how `cancel` reaches a running request.
      this.response.answer = await fetch(url, { ...init, body, signal: this.abort.signal });
    }
    cancel() {
      this.abort.abort();
    }
  }
  return { NativeRequest, NativeResponse };
}
