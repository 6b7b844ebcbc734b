import type { PrimaryLanguageCode } from '@wendle/common';
import { createContext, useContext } from 'react';
import {
  APP_LOCALE_TAGS,
  type AppLanguagePreference,
  type AppLocale,
  DEFAULT_APP_LOCALE,
} from './app-locales';
import { MESSAGES, type Messages } from './messages';

export interface I18nValue {
  /** The locale whose texts are shown. */
  locale: AppLocale;
  /** The locale that the preference asks for; its dates and numbers are used even while its texts are pending. */
  requestedLocale: AppLocale;
  localeTag: string;
  messages: Messages;
  preference: AppLanguagePreference;
  /** The app locale that the device's languages match best. */
  systemLocale: AppLocale;
  setPreference: (preference: AppLanguagePreference) => Promise<void>;
  /** The learning language of a user who isn't signed in. */
  guestLanguage: PrimaryLanguageCode;
  setGuestLanguage: (language: PrimaryLanguageCode) => Promise<void>;
  setLearningLanguage: (language: PrimaryLanguageCode) => void;
}

export const I18nContext = createContext<I18nValue>({
  locale: DEFAULT_APP_LOCALE,
  requestedLocale: DEFAULT_APP_LOCALE,
  localeTag: APP_LOCALE_TAGS[DEFAULT_APP_LOCALE],
  messages: MESSAGES[DEFAULT_APP_LOCALE],
  preference: 'system',
  systemLocale: DEFAULT_APP_LOCALE,
  setPreference: async () => {},
  guestLanguage: DEFAULT_APP_LOCALE,
  setGuestLanguage: async () => {},
  setLearningLanguage: () => {},
});

export function useI18n(): I18nValue {
  return useContext(I18nContext);
}

/** The texts of the shown locale. */
export function useT(): Messages {
  return useI18n().messages;
}
