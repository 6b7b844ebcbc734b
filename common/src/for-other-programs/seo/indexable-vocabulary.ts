/*
 * Decides in which locales the page of a vocabulary entry may be indexed. An entry must come from
 * the JLPT library; then the requested locales are narrowed to those open for its kind of page,
 * and kanji and words go through separate rules. Both rules first judge the entry as a whole, by
 * level and by whether it merely points to another entry, and only then look at the content in
 * each locale. With the default locale lists, which are empty, the answer is an empty list for
 * every entry.
 */
import type { JlptLevel } from '../../levels/jlpt-levels';
import type { VocabularyEntrySource, VocabularyEntryType } from '../../vocabulary/vocabulary-entries';
import { deduplicateVocabularyExamples } from '../../vocabulary/vocabulary-examples';
import { hasText, isPresent } from './locale-texts';
import { MIN_INDEXABLE_VOCABULARY_EXAMPLES } from './vocabulary-tiers';

/**
 * The definitions and translations are keyed by locale and may lack any of them. The order of
 * definitions matters, because only the first one of a locale is looked at.
 */
export interface IndexableVocabularyEntry {
  readonly source: VocabularyEntrySource;
  readonly entryType: VocabularyEntryType;
  readonly jlptLevel: JlptLevel | null;
  readonly text: string;
  /** Words of the library that use the kanji. */
  readonly libraryWordCount?: number;
  readonly pronunciations: readonly {
    readonly isDefault: boolean;
    readonly definitions: Readonly<Partial<Record<string, readonly string[]>>>;
  }[];
  readonly examples: readonly {
    readonly textJa: string;
    readonly translation: Readonly<Partial<Record<string, string>>>;
  }[];
}

/** Where word and expression pages are offered to search engines unless a caller says otherwise: nowhere yet. */
export const VOCABULARY_SEO_LOCALES: readonly string[] = [];
/**
 * Separate from the list for words, so that kanji pages can be opened in a locale on their own.
 */
export const KANJI_SEO_LOCALES: readonly string[] = [];

export const INDEXABLE_VOCABULARY_JLPT_LEVELS: readonly JlptLevel[] = ['N5', 'N4', 'N3', 'N2', 'N1'];
/** Entries that are indexable whatever their level. */
export const VOCABULARY_SEO_ALLOWLIST: readonly string[] = [];

/**
 * Narrower than for words: a kanji at N3, N2 or N1 is not indexed, and VOCABULARY_SEO_ALLOWLIST
 * does not help it, since only the word rule reads that list.
 */
export const INDEXABLE_KANJI_JLPT_LEVELS: readonly JlptLevel[] = ['N5', 'N4'];
export const MIN_INDEXABLE_KANJI_WORDS = 3;

/** English definitions that only point to another entry. */
export const VARIANT_DEFINITION_PREFIXES = ['variant of', 'old variant of', 'see '] as const;
/**
 * Looked for anywhere in the definition, unlike the prefixes, so 'boat (variant of 船)' counts as a
 * variant too. Entries in both lists must be lower case, because the definition is lowered before
 * it is compared.
 */
export const VARIANT_DEFINITION_FRAGMENTS = ['(variant of'] as const;

/** The locales, of those given, in which search engines may index the entry's page. */
export function getIndexableVocabularyLocales<Locale extends string>(
  entry: IndexableVocabularyEntry,
  locales: readonly Locale[],
  vocabularyLocales: readonly string[] = VOCABULARY_SEO_LOCALES,
  kanjiLocales: readonly string[] = KANJI_SEO_LOCALES,
): Locale[] {
  if (entry.source !== 'jlpt_library') return [];
  // Any entry type other than kanji follows the word rules.
  return entry.entryType === 'kanji'
    ? kanjiPageLocales(
        entry,
        locales.filter((locale) => kanjiLocales.includes(locale)),
      )
    : wordPageLocales(
        entry,
        locales.filter((locale) => vocabularyLocales.includes(locale)),
      );
}

/**
 * An entry without a level can pass only through the allowlist, which is matched against the exact
 * text.
 */
export function isIndexableVocabularyLevel({
  jlptLevel,
  text,
}: Pick<IndexableVocabularyEntry, 'jlptLevel' | 'text'>): boolean {
  return isLevelIn(INDEXABLE_VOCABULARY_JLPT_LEVELS, jlptLevel) || VOCABULARY_SEO_ALLOWLIST.includes(text);
}

export function isVariantDefinition(definition: string | null | undefined): boolean {
  // Leading spaces are removed and case is ignored, so '  See 猫' becomes 'see 猫' and matches the
  // prefix 'see '. The space in that prefix keeps 'seed' from matching. A missing definition
  // becomes an empty text and is no variant.
  const text = (definition ?? '').replace(/^ +/, '').toLowerCase();
  return (
    VARIANT_DEFINITION_PREFIXES.some((prefix) => text.startsWith(prefix)) ||
    VARIANT_DEFINITION_FRAGMENTS.some((fragment) => text.includes(fragment))
  );
}

type Pronunciation = IndexableVocabularyEntry['pronunciations'][number];

/**
 * A word needs a listed level or a place on the allowlist, enough distinct examples, and in each
 * locale a definition plus translated examples.
 */
function wordPageLocales<Locale extends string>(
  entry: IndexableVocabularyEntry,
  locales: readonly Locale[],
): Locale[] {
  const main = defaultPronunciation(entry);
  // An entry without a default pronunciation is let through here, whereas the kanji rule turns it
  // away.
  if (!isIndexableVocabularyLevel(entry) || (main && isVariant(main))) return [];
  // Duplicates are removed before counting, so that repeated sentences do not help an entry to
  // reach the minimum.
  const examples = deduplicateVocabularyExamples(entry.examples);
  if (examples.length < MIN_INDEXABLE_VOCABULARY_EXAMPLES) return [];
  // The definition may come from any pronunciation, not just the default one. All distinct
  // examples must be translated, not only as many as the minimum asks for, so adding an
  // untranslated example can take a locale away.
  return locales.filter(
    (locale) =>
      entry.pronunciations.some((pronunciation) => isDefinedIn(pronunciation, locale)) &&
      examples.every(({ translation }) => hasText(translation, locale)),
  );
}

function kanjiPageLocales<Locale extends string>(
  entry: IndexableVocabularyEntry,
  locales: readonly Locale[],
): Locale[] {
  const main = defaultPronunciation(entry);
  // An unknown word count is taken as 0 and fails. With the minimum of 3, a kanji at N5 used by
  // three library words passes and one used by two does not.
  const isWanted =
    isLevelIn(INDEXABLE_KANJI_JLPT_LEVELS, entry.jlptLevel) &&
    (entry.libraryWordCount ?? 0) >= MIN_INDEXABLE_KANJI_WORDS;
  if (!isWanted || !main || isVariant(main)) return [];
  // Only the default pronunciation counts for a kanji; a definition under another reading does not
  // open the locale. Examples are not considered.
  return locales.filter((locale) => isDefinedIn(main, locale));
}

const defaultPronunciation = ({ pronunciations }: IndexableVocabularyEntry): Pronunciation | undefined =>
  pronunciations.find(({ isDefault }) => isDefault);

/**
 * Judged by the first English definition alone, so a pointer to another entry in second place does
 * no harm, and an entry without English definitions is not a variant.
 */
const isVariant = ({ definitions }: Pronunciation): boolean => isVariantDefinition(definitions.en?.[0]);

const isDefinedIn = ({ definitions }: Pronunciation, locale: string): boolean =>
  isPresent(definitions[locale]?.[0]);

/**
 * The null check also narrows the type, as includes() accepts only a JlptLevel.
 */
const isLevelIn = (levels: readonly JlptLevel[], level: JlptLevel | null): boolean =>
  level !== null && levels.includes(level);
