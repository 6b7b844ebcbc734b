import type { AppLocale } from './app-locales';
import type { MessagePack } from './en';
import { platformOverridesEn } from './en/platform-overrides';
import { platformOverridesEs } from './es/platform-overrides';
import { platformOverridesFr } from './fr/platform-overrides';
import { platformOverridesKo } from './ko/platform-overrides';
import { platformOverridesZh } from './zh/platform-overrides';
import { platformOverridesZhHant } from './zh-hant/platform-overrides';

/** Laid over the whole packs. */
export const PLATFORM_MESSAGE_OVERRIDES: Readonly<Record<AppLocale, MessagePack>> = {
  en: platformOverridesEn,
  zh: platformOverridesZh,
  'zh-Hant': platformOverridesZhHant,
  ko: platformOverridesKo,
  fr: platformOverridesFr,
  es: platformOverridesEs,
};
