import { type AppLocale, LANGUAGE_REGISTRY } from './app-locales';
import { en, type MessagePack, type Messages } from './en';
import { es } from './es';
import { fr } from './fr';
import { ko } from './ko';
import { isMessageRecord, mergeMessages } from './message-tree';
import { PLATFORM_MESSAGE_OVERRIDES } from './platform-message-overrides';
import { zh } from './zh';
import { zhHant } from './zh-hant';

export type { MessagePack, Messages };

export const MESSAGE_PACKS: Readonly<Record<AppLocale, MessagePack>> = {
  en,
  zh,
  'zh-Hant': zhHant,
  ko,
  fr,
  es,
};

/** Every locale's tree. A tree is built when it is first read, and stays the same object from then on. */
export const MESSAGES: Readonly<Record<AppLocale, Messages>> = {
  get en() {
    return messagesFor('en');
  },
  get zh() {
    return messagesFor('zh');
  },
  get 'zh-Hant'() {
    return messagesFor('zh-Hant');
  },
  get ko() {
    return messagesFor('ko');
  },
  get fr() {
    return messagesFor('fr');
  },
  get es() {
    return messagesFor('es');
  },
};

export function messagesFor(locale: AppLocale): Messages {
  const built = builtMessages.get(locale);
  if (built) return built;
  const translated = mergeMessages<Messages>(en, MESSAGE_PACKS[locale]);
  const messages = deviceWording(mergeMessages(translated, PLATFORM_MESSAGE_OVERRIDES[locale]));
  builtMessages.set(locale, messages);
  return messages;
}

/** The locale whose texts are shown for a requested one. */
export function messageLocale(requested: AppLocale): AppLocale {
  return LANGUAGE_REGISTRY[requested].packStatus === 'pending' ? 'en' : requested;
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

function leafPaths(tree: unknown, parent = ''): string[] {
  if (!isMessageRecord(tree) && !Array.isArray(tree)) return [parent];
  return Object.entries(tree).flatMap(([key, value]) => leafPaths(value, parent ? `${parent}.${key}` : key));
}
