import { isRecord } from '@wendle/common';
import { APP_LOCALES, type AppLocale, LANGUAGE_REGISTRY } from './app-locales';
import { en, type MessagePack, type Messages } from './en';
import { bringLanguage, languageTexts } from './language-texts';
import { mergeMessages } from './message-tree';

export { bringLanguage, type MessagePack, type Messages };

/** Every locale's own catalogue. In a browser one is empty until its language has come. */
export const MESSAGE_PACKS = eachWhenRead((locale) => languageTexts(locale)?.pack ?? {});

/** The packs word some texts for the other phone platform; here stands what Android shows in their place. */
export const PLATFORM_MESSAGE_OVERRIDES = eachWhenRead(
  (locale) => languageTexts(locale)?.platformOverrides ?? {},
);

/** Every locale's tree. A tree is built when it is first read, and stays the same object from then on. */
export const MESSAGES = eachWhenRead(messagesFor);

export function messagesFor(locale: AppLocale): Messages {
  const built = builtMessages.get(locale);
  if (built) return built;
  // English stands in, and isn't kept in the other's place.
  if (!isLanguageHere(locale)) return messagesFor('en');
  const translated = mergeMessages<Messages>(en, MESSAGE_PACKS[locale]);
  const messages = deviceWording(mergeMessages(translated, PLATFORM_MESSAGE_OVERRIDES[locale]));
  builtMessages.set(locale, messages);
  return messages;
}

export const isLanguageHere = (locale: AppLocale): boolean => languageTexts(locale) !== null;

/** The locale whose texts are shown for a requested one. */
export function messageLocale(requested: AppLocale): AppLocale {
  return LANGUAGE_REGISTRY[requested].packStatus === 'pending' || !isLanguageHere(requested)
    ? 'en'
    : requested;
}

/** The last step of assembly: the place for wording that depends on the device in hand. */
export function deviceWording(messages: Messages): Messages {
  return messages;
}

export interface PackCoverage {
  total: number;
  translated: number;
  missing: string[];
}

/** How much of the English pack a locale's own catalogue translates. */
export function packCoverage(locale: AppLocale): PackCoverage {
  const english = leafPaths(en);
  const translated = new Set(leafPaths(MESSAGE_PACKS[locale]));
  return {
    total: english.length,
    translated: translated.size,
    missing: english.filter((path) => !translated.has(path)),
  };
}

const builtMessages = new Map<AppLocale, Messages>();

function eachWhenRead<Value>(read: (locale: AppLocale) => Value): Readonly<Record<AppLocale, Value>> {
  const readers = APP_LOCALES.map(
    (locale) => [locale, { get: () => read(locale), enumerable: true }] as const,
  );
  return Object.defineProperties({}, Object.fromEntries(readers)) as Record<AppLocale, Value>;
}

function leafPaths(tree: unknown, parent = ''): string[] {
  if (!isRecord(tree) && !Array.isArray(tree)) return [parent];
  return Object.entries(tree).flatMap(([key, value]) => leafPaths(value, parent ? `${parent}.${key}` : key));
}
