import { SOURCE_LANGUAGE } from '../../languages';
import type { LocalizedText } from '../schemas/localized-text';

/** The languages that the administration panel shows first. */
export const PANEL_TRANSLATION_ORDER = ['zh', 'en', SOURCE_LANGUAGE] as const;

export const PANEL_PRIMARY_TRANSLATION_LANGUAGE = PANEL_TRANSLATION_ORDER[0];

/** Languages outside the order share the last rank. */
export function panelTranslationRank(language: string): number {
  const position = (PANEL_TRANSLATION_ORDER as readonly string[]).indexOf(language);
  return position === -1 ? PANEL_TRANSLATION_ORDER.length : position;
}

export function sortByPanelTranslationOrder<Item>(
  items: readonly Item[],
  languageOf: (item: Item) => string = String,
): Item[] {
  return [...items].sort(
    (one, other) => panelTranslationRank(languageOf(one)) - panelTranslationRank(languageOf(other)),
  );
}

export function pickPanelTranslationLanguage(languages: readonly string[]): string | undefined {
  return sortByPanelTranslationOrder(languages)[0];
}

/** Every text with its language, trimmed; those of the excluded language and blank ones left out. */
export function panelTranslationEntries(
  texts: LocalizedText | null | undefined,
  excluded: string = SOURCE_LANGUAGE,
): [language: string, text: string][] {
  return presentEntries(texts, excluded);
}

/** The one text to show. Unlike the list of them it leaves out no language unless told to. */
export function panelTranslationText(
  texts: LocalizedText | null | undefined,
  { exclude }: { readonly exclude?: string } = {},
): string {
  return presentEntries(texts, exclude)[0]?.[1] ?? '';
}

/** The senses of the first language that has any. */
export function panelDefinitions(
  definitions: Readonly<Record<string, readonly string[]>> | null | undefined,
): { language: string; definitions: string[] } | null {
  const languages = sortByPanelTranslationOrder(Object.keys(definitions ?? {}));
  return (
    languages
      .map((language) => ({
        language,
        definitions: (definitions?.[language] ?? []).map((sense) => sense.trim()).filter(Boolean),
      }))
      .find((candidate) => candidate.definitions.length > 0) ?? null
  );
}

function presentEntries(texts: LocalizedText | null | undefined, excluded: string | undefined) {
  const entries = Object.entries(texts ?? {})
    .map(([language, text]): [string, string] => [language, text.trim()])
    .filter(([language, text]) => language !== excluded && text);
  return sortByPanelTranslationOrder(entries, ([language]) => language);
}
