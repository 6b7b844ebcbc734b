/*
 * Turns stored preferences into the texts that the settings show for them. The functions are pure:
 * the caller passes the messages, so the result follows the language of those messages.
 */
import { getPrimaryLanguageLabel, type PrimaryLanguageCode } from '@wendle/common';
import {
  APP_LOCALE_NAMES,
  type AppLanguagePreference,
  type AppLocale,
  LANGUAGE_REGISTRY,
  type Messages,
} from '@/i18n';
import type { AppearancePreference } from '@/state/appearance-preference';

export const appearanceLabel = (preference: AppearancePreference, messages: Messages): string =>
  messages.settings.appearance[preference];

/**
 * Null means that no language was chosen, and gives the "not set" text.
 */
export const languageDisplay = (language: PrimaryLanguageCode | null, messages: Messages): string =>
  language ? getPrimaryLanguageLabel(language) : messages.settings.translationLanguage.notSet;

/** Says when an interface in this locale would still be in English. */
export const withPackStatus = (label: string, locale: AppLocale, messages: Messages): string =>
  LANGUAGE_REGISTRY[locale].packStatus === 'pending' ? messages.settings.appLanguage.pending(label) : label;

interface AppLanguage {
  preference: AppLanguagePreference;
  systemLocale: AppLocale;
  requestedLocale: AppLocale;
  learningLanguage: PrimaryLanguageCode;
}

/**
 * For 'target' the learning language's name is put into a phrase, for 'system' the device locale's
 * name; a preference that is itself a locale gives its bare name.
 */
export function appLanguageDisplay(
  { preference, systemLocale, requestedLocale, learningLanguage }: AppLanguage,
  messages: Messages,
): string {
  const { targetValue, systemValue } = messages.settings.appLanguage;
  const label =
    preference === 'target'
      ? targetValue(APP_LOCALE_NAMES[learningLanguage])
      : preference === 'system'
        ? systemValue(APP_LOCALE_NAMES[systemLocale])
        : APP_LOCALE_NAMES[preference];
  // The pending note depends on the requested locale, not on the name inside the label.
  return withPackStatus(label, requestedLocale, messages);
}
