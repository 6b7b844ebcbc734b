/*
 * Builds titled lists of words related to an entry, in a fixed order. The words come from two
 * sources: related must be there, while relations may arrive later. Groups without words are
 * dropped at the end, so the result can be drawn without further checks.
 */
import type { Related, RelatedWord, VocabularyDetail, WordRelations } from '@wendle/common/contract';
import type { Messages } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';

export interface RelatedGroup {
  key: string;
  title: string;
  /** What the title names of the word. */
  character?: string;
  /**
   * No two have the same written form once toLinks has run, so it can serve as a React key.
   */
  words: RelatedWord[];
}

/** The words around an entry, group by group, each word once a group and never the entry itself. */
export function buildRelatedGroups(
  { written, jlptLevel }: Pick<VocabularyDetail, 'written' | 'jlptLevel'>,
  related: Related,
  relations: WordRelations | undefined,
  messages: Messages,
): RelatedGroup[] {
  const text = messages.vocabulary.detail.related;
  const byCharacter = related.wordsByCharacter
    .filter(({ words }) => words.length > 0)
    .map(({ character, words }) => ({
      key: `char-${character}`,
      title: text.withCharacter(character),
      character,
      words,
    }));
  // Takes the place of the groups by character when none of those has words.
  const containing = {
    key: 'containing',
    title: text.withCharacter(written),
    character: written,
    words: related.containingWords,
  };
  const groups: RelatedGroup[] = [
    ...(byCharacter.length > 0 ? byCharacter : [containing]),
    { key: 'synonyms', title: text.synonyms, words: relations?.synonyms ?? [] },
    { key: 'antonyms', title: text.antonyms, words: relations?.antonyms ?? [] },
    {
      key: 'same-level',
      title: jlptLevel ? text.sameLevel(jlptLabel(jlptLevel)) : text.sameLevelFallback,
      words: related.sameJlptLevel,
    },
    { key: 'homophones', title: text.homophones, words: related.homophones },
  ];
  // Cleaning comes before the filter, since a group that held nothing but the entry is empty only
  // after it.
  return groups
    .map((group) => ({ ...group, words: toLinks(group.words, written) }))
    .filter(({ words }) => words.length > 0);
}

function toLinks(words: readonly RelatedWord[], entry: string): RelatedWord[] {
  // Starting with the empty string and the entry refuses both from the outset. A new word passes
  // because add returns the set, which is truthy: for the entry 水, the words 水, 海, 海 become 海.
  const seen = new Set(['', entry]);
  return words.filter(({ written }) => !seen.has(written) && seen.add(written));
}
