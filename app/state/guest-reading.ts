import { isJlptLevel, isRecord, type JlptLevel, TODAY_NEWCOMER_DAYS } from '@wendle/common';
import { fastPreferenceStore } from '@/lib/fast-preference-store';
import { type StoredRecord, usePreferences } from '@/lib/preference-store';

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

export const GUEST_READ_LIMIT = 400;
export const GUEST_OPENED_LIMIT = 7;

export const EMPTY_GUEST_READING: GuestReading = { firstDay: null, legacy: false, read: {}, opened: [] };

const LOCAL_DATE = /^\d{4}-\d{2}-\d{2}$/;
const ARTICLE_ID = /^[\w-]{1,100}$/;

const store = fastPreferenceStore<GuestReading>({
  key: 'wendle.guest-reading.v1',
  defaults: EMPTY_GUEST_READING,
  parse: parseGuestReading,
});

export const installGuestReadingStorage = store.install;

export const guestReadingStore = {
  get: store.get,
  /** Each of these tells whether it changed the record. */
  noteFirstDay: (firstDay: string, legacy: boolean) =>
    store.update((reading) => withFirstDay(reading, firstDay, legacy)),
  noteOpened: (article: GuestOpenedArticle) => store.update((reading) => withOpened(reading, article)),
  noteRead: (articleId: string, date: string) =>
    store.update((reading) => withRead(reading, articleId, date)),
  subscribe: store.subscribe,
};

export const useGuestReading = (): GuestReading => usePreferences(store);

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

export function parseGuestReading({ firstDay, legacy, read, opened }: StoredRecord): GuestReading {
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
}

const isLocalDate = (value: unknown): value is string => typeof value === 'string' && LOCAL_DATE.test(value);

export const isOpenedArticle = (value: unknown): value is GuestOpenedArticle =>
  isRecord(value) &&
  isLocalDate(value.date) &&
  typeof value.articleId === 'string' &&
  ARTICLE_ID.test(value.articleId) &&
  isJlptLevel(value.level);
