import { STARTUP_REQUEST_TIMEOUT_MS } from '@/lib/timed-request';
import { reloadServedApp } from '@/platform/reload-served-app';
import type { AppLocale } from './app-locales';
import * as en from './en/texts-en';
import type { LanguageTexts } from './language-texts';

/** Several languages share it. Standing in the app's first file, it needs none of its own, which every start would load. */
export { localizedPartOfSpeechLabel } from '@wendle/common';

const files: Readonly<Record<AppLocale, () => Promise<LanguageTexts>>> = {
  en: async () => en,
  zh: () => import('./zh/texts-zh'),
  'zh-Hant': () => import('./zh-hant/texts-zh-hant'),
  ko: () => import('./ko/texts-ko'),
  fr: () => import('./fr/texts-fr'),
  es: () => import('./es/texts-es'),
};

const here = new Map<AppLocale, LanguageTexts>([['en', en]]);
const onTheirWay = new Map<AppLocale, Promise<void>>();

/** Null as long as the language isn't here. */
export const languageTexts = (locale: AppLocale): LanguageTexts | null => here.get(locale) ?? null;

/** Choices that wait for their language. */
const choices = new Set<() => Promise<unknown>>();

/** Rejects when the language can't be had. A choice is kept also when the page opens anew meanwhile. */
export async function bringLanguage(locale: AppLocale, keepChoice: () => Promise<unknown> = async () => {}) {
  if (here.has(locale)) return;
  choices.add(keepChoice);
  const coming = onTheirWay.get(locale) ?? fetchLanguage(locale).finally(() => onTheirWay.delete(locale));
  onTheirWay.set(locale, coming);
  await coming.finally(() => choices.delete(keepChoice));
}

/** One may bring another one on its way. */
async function keepChoices(): Promise<void> {
  for (const keep of choices) await keep().catch(() => {});
}

/** A file that comes after its time is kept for whoever asks next. */
async function fetchLanguage(locale: AppLocale): Promise<void> {
  const arrival = files[locale]().then((texts) => here.set(locale, texts));
  let timer: ReturnType<typeof setTimeout> | undefined;
  const deadline = new Promise((_, reject) => {
    timer = setTimeout(
      () => reject(new Error(`The texts of ${locale} are late`)),
      STARTUP_REQUEST_TIMEOUT_MS,
    );
  });
  try {
    await Promise.race([arrival, deadline]);
  } catch (error) {
    await reloadServedApp({ beforeReload: keepChoices });
    throw error;
  } finally {
    clearTimeout(timer);
  }
}
