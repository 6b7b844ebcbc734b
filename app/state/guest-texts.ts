import type { JlptLevel } from '@wendle/common';
import { fastPreferenceStore } from '@/lib/fast-preference-store';
import { usePreferences } from '@/lib/preference-store';
import { type GuestOpenedArticle, type GuestReading, isOpenedArticle } from './guest-reading';

/** One of a story's texts, with a day on which a guest reached its end. */
export type GuestText = GuestOpenedArticle;

/** The record of a guest's reading has each story once; this one each text on each day, in the order of reading. */
const store = fastPreferenceStore<{ texts: readonly GuestText[] }>({
  key: 'wendle.guest-texts.v1',
  defaults: { texts: [] },
  parse: ({ texts }) => ({ texts: Array.isArray(texts) ? texts.filter(isOpenedArticle) : [] }),
});

export const installGuestTextStorage = store.install;

export const guestTextStore = {
  get: () => store.get().texts,
  noteRead: (text: GuestText) =>
    store.update((before) => {
      const readThen = before.texts.filter(({ date }) => date === text.date);
      return hasText(readThen, text.articleId, text.level) ? before : { texts: [...before.texts, text] };
    }),
};

export const useGuestTexts = (): readonly GuestText[] => usePreferences(store).texts;

export const hasText = (texts: readonly GuestText[], articleId: string, level: JlptLevel): boolean =>
  texts.some((text) => text.articleId === articleId && text.level === level);

/** The stories, with their days, that were read before their texts were told apart: it could have been any. */
export const readWithoutText = (
  { read }: GuestReading,
  texts: readonly GuestText[],
): [articleId: string, date: string][] =>
  Object.entries(read).filter(
    ([articleId, date]) => !texts.some((text) => text.articleId === articleId && text.date === date),
  );
