import { APP_LOCALE_TAGS, type AppLocale, DEFAULT_APP_LOCALE } from './app-locales';
import { MESSAGES, type Messages } from './messages';

let active: { locale: AppLocale; tag: string } = {
  locale: DEFAULT_APP_LOCALE,
  tag: APP_LOCALE_TAGS[DEFAULT_APP_LOCALE],
};

/** Called by the language provider on every draw; what runs outside components reads it at the moment of use. */
export function setActiveLocale(locale: AppLocale, tag: string = APP_LOCALE_TAGS[locale]): void {
  active = { locale, tag };
}

export function getActiveLocale(): AppLocale {
  return active.locale;
}

export function getLocaleTag(): string {
  return active.tag;
}

export function getMessages(): Messages {
  return MESSAGES[active.locale];
}
