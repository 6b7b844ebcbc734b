import type { AppLocale } from './app-locales';
import type { MessagePack } from './en';
import * as en from './en/texts-en';
import * as es from './es/texts-es';
import * as fr from './fr/texts-fr';
import * as ko from './ko/texts-ko';
import * as zh from './zh/texts-zh';
import * as zhHant from './zh-hant/texts-zh-hant';

/*
 * The only module that imports the languages. The browser's build puts `language-texts-by-file` in its place,
 * so that nobody loads a language that he doesn't read.
 */

export interface LanguageTexts {
  pack: MessagePack;
  platformOverrides: MessagePack;
}

// Functions, so that a language runs when it is first read.
const languages: Readonly<Record<AppLocale, () => LanguageTexts>> = {
  en: () => en,
  zh: () => zh,
  'zh-Hant': () => zhHant,
  ko: () => ko,
  fr: () => fr,
  es: () => es,
};

/** Null as long as the language isn't here. */
export const languageTexts = (locale: AppLocale): LanguageTexts | null => languages[locale]();

/** Rejects when the language can't be had. */
export async function bringLanguage(
  _locale: AppLocale,
  _keepChoice?: () => Promise<unknown>,
): Promise<void> {}
