export type LanguageOption<Code extends string = string> = {
  readonly code: Code;
  /** The language's name in itself. */
  readonly label: string;
  readonly flag: string;
};

/** What a learner reads explanations in, and what the interface speaks. */
export const PRIMARY_LANGUAGE_CODES = ['en', 'zh', 'zh-Hant', 'ko', 'fr', 'es'] as const;

export type PrimaryLanguageCode = (typeof PRIMARY_LANGUAGE_CODES)[number];

const OPTIONS: Readonly<Record<PrimaryLanguageCode, Omit<LanguageOption, 'code'>>> = {
  en: { label: 'English', flag: '🇬🇧' },
  zh: { label: '简体中文', flag: '🇨🇳' },
  'zh-Hant': { label: '繁體中文', flag: '🇹🇼' },
  ko: { label: '한국어', flag: '🇰🇷' },
  fr: { label: 'Français', flag: '🇫🇷' },
  es: { label: 'Español', flag: '🇪🇸' },
};

export const PRIMARY_LANGUAGES: readonly LanguageOption<PrimaryLanguageCode>[] = PRIMARY_LANGUAGE_CODES.map(
  (code) => ({ code, ...OPTIONS[code] }),
);

export const SOURCE_LANGUAGE = 'ja';

export const TRANSLATABLE_LANGUAGE_CODES = [SOURCE_LANGUAGE, ...PRIMARY_LANGUAGE_CODES] as const;

export type LanguageCode = (typeof TRANSLATABLE_LANGUAGE_CODES)[number];

export const TRANSLATABLE_LANGUAGES: readonly LanguageOption<LanguageCode>[] = [
  { code: SOURCE_LANGUAGE, label: '日本語', flag: '🇯🇵' },
  ...PRIMARY_LANGUAGES,
];

/**
 * Stories, examples, topics and our own texts are whole in these languages, which the server checks. In another
 * primary language they may come one by one: until then words are explained in English, and sentences stand alone.
 */
export const CONTENT_TRANSLATION_LANGUAGE_CODES = [
  'en',
  'zh',
  'zh-Hant',
  'ko',
  'fr',
  'es',
] as const satisfies readonly PrimaryLanguageCode[];

export type ContentLanguageCode = (typeof CONTENT_TRANSLATION_LANGUAGE_CODES)[number];

export function isContentLanguage(code: PrimaryLanguageCode): code is ContentLanguageCode {
  return (CONTENT_TRANSLATION_LANGUAGE_CODES as readonly PrimaryLanguageCode[]).includes(code);
}

/** For what the app and the server say themselves: in a language that lacks it, English. */
export function inLanguage<Text>(
  texts: Readonly<Record<ContentLanguageCode, Text>>,
  language: PrimaryLanguageCode,
): Text {
  return texts[isContentLanguage(language) ? language : 'en'];
}

export function isPrimaryLanguageCode(value: unknown): value is PrimaryLanguageCode {
  return (PRIMARY_LANGUAGE_CODES as readonly unknown[]).includes(value);
}

export function getLanguageLabel(code: string): string {
  return findLanguage(TRANSLATABLE_LANGUAGES, code)?.label ?? code;
}

export function getLanguageFlag(code: string): string {
  return findLanguage(TRANSLATABLE_LANGUAGES, code)?.flag ?? UNKNOWN_FLAG;
}

export function getPrimaryLanguageLabel(code: string): string {
  return findLanguage(PRIMARY_LANGUAGES, code)?.label ?? code;
}

export function getPrimaryLanguageFlag(code: string): string {
  return findLanguage(PRIMARY_LANGUAGES, code)?.flag ?? UNKNOWN_FLAG;
}

export function formatPrimaryLanguageOption(code: string): string {
  const language = findLanguage(PRIMARY_LANGUAGES, code);
  return language ? `${language.flag} ${language.label}` : code;
}

const UNKNOWN_FLAG = '🌐';

function findLanguage(languages: readonly LanguageOption[], code: string): LanguageOption | undefined {
  return languages.find((language) => language.code === code);
}
