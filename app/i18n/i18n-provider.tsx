/*
 * Works out the locale from the stored choice, the device's languages and the learning language,
 * and hands it to components through the context. The same locale is also published for code
 * outside components. Setters pass their change to the record hook along with a function that
 * tells which locale the changed record would need. Texts and formats can differ for a while, so
 * the shown locale and the requested one are kept apart.
 */
import type { PrimaryLanguageCode } from '@wendle/common';
import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type UiLanguageStore, uiLanguageStore } from '@/lib/ui-language-store';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useLocales } from '@/platform/localization';
import { setPageLanguage } from '@/platform/page-language';
import { setActiveLocale } from './active-locale';
import {
  APP_LOCALE_TAGS,
  type AppLanguagePreference,
  DEFAULT_APP_LOCALE,
  requestedLocale as localeRequestedBy,
  resolveAppLocale,
} from './app-locales';
import { I18nContext, type I18nValue } from './i18n-context';
import { MESSAGES, messageLocale } from './messages';
import { useLocaleInForce } from './use-locale-in-force';
import { useUiLanguageRecord } from './use-ui-language-record';

interface I18nProviderProps {
  children: ReactNode;
  store?: UiLanguageStore;
}

/** Decides the locale in which everything below is shown. Draws nothing until the stored choice has loaded. */
export function I18nProvider({ children, store = uiLanguageStore }: I18nProviderProps) {
  const { record, change } = useUiLanguageRecord(store);
  const [learningLanguage, setLearningLanguage] = useState<PrimaryLanguageCode>(DEFAULT_APP_LOCALE);
  // These defaults serve only the hooks below while there is no record; nothing is drawn with
  // them.
  const preference = record?.ui ?? 'target';
  const guestLanguage = record?.guest ?? DEFAULT_APP_LOCALE;
  const systemLocale = resolveAppLocale(useLocales().map(({ languageTag }) => languageTag));
  // With the preference `system` and a device set to `es-MX`, this asks for Spanish; with `target`
  // it asks for the learning language. While a newly chosen language is on its way, the former one
  // stays in force.
  const requestedLocale = useLocaleInForce(localeRequestedBy(preference, systemLocale, learningLanguage));
  // Can differ from the requested locale: if Korean texts fail to come at the start, this is `en`
  // while `localeTag` stays `ko-KR`.
  const locale = messageLocale(requestedLocale);
  const localeTag = APP_LOCALE_TAGS[requestedLocale];

  // While drawing, not after: children that read texts outside the context must find the same locale.
  setActiveLocale(locale, localeTag);

  // The locale is worked out from the `next` record, not from the one drawn, because `next` also
  // holds earlier changes that are still being saved.
  const setPreference = useStableCallback((ui: AppLanguagePreference) =>
    change({ ui }, (next) => localeRequestedBy(next.ui, systemLocale, learningLanguage)),
  );
  // Passes the new guest language as the learning language, because `learningLanguage` keeps the
  // former one until it is reported.
  const setGuestLanguage = useStableCallback((guest: PrimaryLanguageCode) =>
    change({ guest }, (next) => localeRequestedBy(next.ui, systemLocale, guest)),
  );

  // Told with the first drawing. To set even the same language again would hold that back for a second one.
  const reportedLanguage = useRef(learningLanguage);
  // Comparing with the ref instead of the state lets the callback go without dependencies and keep
  // one identity.
  const reportLearningLanguage = useCallback((language: PrimaryLanguageCode) => {
    if (language === reportedLanguage.current) return;
    reportedLanguage.current = language;
    setLearningLanguage(language);
  }, []);

  // Follows the texts shown rather than the requested locale, so the page is marked as English
  // while English stands in.
  useEffect(() => setPageLanguage(APP_LOCALE_TAGS[locale]), [locale]);

  const value = useMemo<I18nValue>(
    () => ({
      locale,
      requestedLocale,
      localeTag,
      messages: MESSAGES[locale],
      preference,
      systemLocale,
      setPreference,
      guestLanguage,
      setGuestLanguage,
      setLearningLanguage: reportLearningLanguage,
    }),
    [
      locale,
      requestedLocale,
      localeTag,
      preference,
      systemLocale,
      setPreference,
      guestLanguage,
      setGuestLanguage,
      reportLearningLanguage,
    ],
  );

  // The check stands after the hooks, since React needs them to run in the same order in every
  // render.
  return record && <I18nContext value={value}>{children}</I18nContext>;
}
