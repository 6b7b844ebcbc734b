export type LanguageOption<Code extends string = string> = {
  readonly code: Code;
  /** The language's name in itself. */
  readonly label: string;
  readonly flag: string;
};

/** What a learner reads explanations in, and what the interface speaks. */
export const PRIMARY_LANGUAGE_CODES = ['en', 'zh', 'zh-Hant', 'ko', 'fr', 'es'] as const;

export type PrimaryLanguageCode = (typeof PRIMARY_LANGUAGE_CODES)[number];

export const PRIMARY_LANGUAGES: readonly LanguageOption<PrimaryLanguageCode>[] = [
  { code: 'en', label: 'English', flag: '🇬🇧' },
  { code: 'zh', label: '简体中文', flag: '🇨🇳' },
  { code: 'zh-Hant', label: '繁體中文', flag: '🇹🇼' },
  { code: 'ko', label: '한국어', flag: '🇰🇷' },
  { code: 'fr', label: 'Français', flag: '🇫🇷' },
  { code: 'es', label: 'Español', flag: '🇪🇸' },
];

export const SOURCE_LANGUAGE = 'ja';

export const TRANSLATABLE_LANGUAGE_CODES = [SOURCE_LANGUAGE, ...PRIMARY_LANGUAGE_CODES] as const;

export type LanguageCode = (typeof TRANSLATABLE_LANGUAGE_CODES)[number];

export const TRANSLATABLE_LANGUAGES: readonly LanguageOption<LanguageCode>[] = [
  { code: SOURCE_LANGUAGE, label: '日本語', flag: '🇯🇵' },
  ...PRIMARY_LANGUAGES,
];

export const CONTENT_TRANSLATION_LANGUAGE_CODES = PRIMARY_LANGUAGE_CODES;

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
