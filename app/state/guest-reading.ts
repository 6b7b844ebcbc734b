import { isJlptLevel, type JlptLevel, TODAY_NEWCOMER_DAYS } from '@wendle/common';
import { useSyncExternalStore } from 'react';

/** What the device remembers of a guest's reading. */
export interface GuestReading {
  firstDay: string | null;
  /** The first day was noted for a guest with a history: such a guest is no newcomer. */
  legacy: boolean;
  /** By article, the day on which its end was first reached, in the order of reading. */
  read: Record<string, string>;
  /** The first article opened on each of the last days. */
  opened: GuestOpenedArticle[];
}

export interface GuestOpenedArticle {
  date: string;
  articleId: string;
  level: JlptLevel;
}

interface GuestReadingStorage {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
}

export const GUEST_READ_LIMIT = 400;
export const GUEST_OPENED_LIMIT = 7;

export const EMPTY_GUEST_READING: GuestReading = { firstDay: null, legacy: false, read: {}, opened: [] };

const STORAGE_KEY = 'wendle.guest-reading.v1';
const LOCAL_DATE = /^\d{4}-\d{2}-\d{2}$/;
const ARTICLE_ID = /^[\w-]{1,100}$/;

const listeners = new Set<() => void>();
let storage: GuestReadingStorage = memoryStorage();
let current: GuestReading | null = null;

export function installGuestReadingStorage(store: GuestReadingStorage): void {
  storage = store;
  current = null;
}

export const guestReadingStore = {
  get(): GuestReading {
    current ??= load();
    return current;
  },
  /** Each of these tells whether it changed the record. */
  noteFirstDay: (firstDay: string, legacy: boolean) =>
    change((reading) => withFirstDay(reading, firstDay, legacy)),
  noteOpened: (article: GuestOpenedArticle) => change((reading) => withOpened(reading, article)),
  noteRead: (articleId: string, date: string) => change((reading) => withRead(reading, articleId, date)),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

export const useGuestReading = (): GuestReading =>
  useSyncExternalStore(guestReadingStore.subscribe, guestReadingStore.get);

export function withFirstDay(reading: GuestReading, firstDay: string, legacy: boolean): GuestReading {
  return reading.firstDay === null ? { ...reading, firstDay, legacy } : reading;
}

export function withOpened(reading: GuestReading, article: GuestOpenedArticle): GuestReading {
  if (reading.opened.some(({ date }) => date === article.date)) return reading;
  return { ...reading, opened: [...reading.opened, article].slice(-GUEST_OPENED_LIMIT) };
}

export function withRead(reading: GuestReading, articleId: string, date: string): GuestReading {
  if (Object.hasOwn(reading.read, articleId)) return reading;
  const kept = Object.entries(reading.read).slice(-(GUEST_READ_LIMIT - 1));
  return { ...reading, read: Object.fromEntries([...kept, [articleId, date]]) };
}

/** The number of days since the guest's first one while they still count as a newcomer's, else null. */
export function guestNewcomerDay(reading: GuestReading, localDate: string): number | null {
  if (reading.legacy || reading.firstDay === null) return null;
  const days = Math.round((Date.parse(localDate) - Date.parse(reading.firstDay)) / 86_400_000);
  return days >= 0 && days < TODAY_NEWCOMER_DAYS ? days : null;
}

export function parseGuestReading(text: string | undefined): GuestReading {
  if (!text) return { ...EMPTY_GUEST_READING };
  try {
    const { firstDay, legacy, read, opened } = JSON.parse(text);
    return {
      firstDay: isLocalDate(firstDay) ? firstDay : null,
      legacy: legacy === true,
      read: Object.fromEntries(
        Object.entries(isRecord(read) ? read : {}).filter(
          (entry): entry is [string, string] => ARTICLE_ID.test(entry[0]) && isLocalDate(entry[1]),
        ),
      ),
      opened: (Array.isArray(opened) ? opened : []).filter(isOpenedArticle).slice(-GUEST_OPENED_LIMIT),
    };
  } catch {
    return { ...EMPTY_GUEST_READING };
  }
}

function load(): GuestReading {
  try {
    return parseGuestReading(storage.getString(STORAGE_KEY));
  } catch {
    return { ...EMPTY_GUEST_READING };
  }
}

function change(rule: (reading: GuestReading) => GuestReading): boolean {
  const earlier = guestReadingStore.get();
  const next = rule(earlier);
  if (next === earlier) return false;
  current = next;
  try {
    storage.set(STORAGE_KEY, JSON.stringify(next));
  } catch {
    // A full device keeps the record for this run only.
  }
  for (const listener of [...listeners]) listener();
  return true;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isLocalDate = (value: unknown): value is string => typeof value === 'string' && LOCAL_DATE.test(value);

const isOpenedArticle = (value: unknown): value is GuestOpenedArticle =>
  isRecord(value) &&
  isLocalDate(value.date) &&
  typeof value.articleId === 'string' &&
  ARTICLE_ID.test(value.articleId) &&
  isJlptLevel(value.level);

function memoryStorage(): GuestReadingStorage {
  const entries = new Map<string, string>();
  return { getString: (key) => entries.get(key), set: (key, value) => void entries.set(key, value) };
}
