import { baseOfPotential, hasKanji, type PrimaryLanguageCode, saysPotential } from '@wendle/common';
import type { KeyVocabularyItem, LemmaMatch, Lookup, VocabularyDetail } from '@wendle/common/contract';
import { firstPaintMeaning } from './first-paint-meaning';
import type { LookupTarget } from './lookup-target';

const KANA_READING = /^[\p{Script=Hiragana}\p{Script=Katakana}ー]+$/u;

/** How a tapped word is read, as far as its text says so in kana. */
export function readingInText(target: LookupTarget | null): string | undefined {
  const reading = target?.reading?.trim() ?? '';
  return KANA_READING.test(reading) ? reading : undefined;
}

/** What one can do, 乗れる, is explained by its verb wherever it stands. */
export const mayBePotential = (text: string): boolean => baseOfPotential(text) !== null;

export interface AskedWord {
  text: string;
  reading: string | undefined;
  /** The dictionary's entry, where it names the word. */
  entry: LemmaMatch | undefined;
}

/** What the server is asked for in place of a tapped word: 乗る for 乗れる, and in an article the dictionary's spelling. */
export function wordToAsk(
  target: LookupTarget | null,
  found: LemmaMatch | null | undefined,
  isArticle: boolean,
): AskedWord {
  const text = target?.text ?? '';
  const isVerbOfTarget = found && (saysPotential(text, found.written) || saysPotential(text, found.reading));
  const entry = (isArticle || isVerbOfTarget ? found : null) ?? undefined;
  return {
    text: entry?.written || text,
    reading: isVerbOfTarget ? found.reading : readingInText(target),
    entry,
  };
}

interface WordSources {
  asked: AskedWord;
  /** The article's own entry for the word. */
  local: KeyVocabularyItem | undefined;
  lookup: Lookup | undefined;
  detail: VocabularyDetail | undefined;
}

/** What is shown of a tapped word, from all that is known so far: the lookup's answer says most. */
export function describeKnownWord(
  target: LookupTarget | null,
  { asked, local, lookup, detail }: WordSources,
  language: PrimaryLanguageCode,
) {
  const { text, entry } = asked;
  const reading =
    lookup?.reading || asked.reading || local?.reading || entry?.reading || detail?.reading || '';
  const form = target?.surface || (target?.text ?? '');
  const isPotential = saysPotential(form, text) || saysPotential(form, reading);
  const surface = form !== text && (target?.surface || isPotential) ? form : undefined;
  const told = target?.inflections ?? [];
  // The れる of 食べれる says only that one can.
  const inflections = isPotential
    ? (['potential', ...told.filter((label) => label !== 'passive')] as const)
    : told;
  const isReadingOfText = lookup?.readingSource === 'context' || asked.reading !== undefined;
  return {
    text,
    /** As it stands in the text, when that is another form. */
    surface,
    inflections: surface === undefined ? [] : inflections,
    meaning: lookup?.definitionEn || firstPaintMeaning(language, local, entry) || detail?.definitionEn || '',
    localContext: local?.contextDefinition[language]?.trim() ?? '',
    reading,
    /** By which related words are found. */
    mainReading: (isReadingOfText && reading) || detail?.reading || reading,
    hasCharacters: hasKanji(text),
  };
}
