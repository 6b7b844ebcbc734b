import type { Related, VocabularyDetail, VocabularyDetailExtras } from '@wendle/common/contract';

export const EMPTY_RELATED: Related = {
  containingWords: [],
  wordsByCharacter: [],
  sameJlptLevel: [],
  homophones: [],
};

const NO_EXTRAS: VocabularyDetailExtras = { related: EMPTY_RELATED, relatedArticles: [] };

/** An entry may come without its surroundings, which are then asked for. */
export const needsDetailExtras = ({ related, relatedArticles }: VocabularyDetailExtras): boolean =>
  !hasRelated(related) || relatedArticles.length === 0;

const hasRelated = ({ containingWords, wordsByCharacter, sameJlptLevel, homophones }: Related): boolean =>
  [containingWords, sameJlptLevel, homophones, ...wordsByCharacter.map(({ words }) => words)].some(
    (words) => words.length > 0,
  );

/** What the entry itself brings holds over the extras, list by list and character by character. */
export function mergeDetailExtras(
  detail: Pick<VocabularyDetail, 'related' | 'relatedArticles'> | undefined,
  extras: VocabularyDetailExtras | undefined,
): VocabularyDetailExtras {
  const own = detail ?? NO_EXTRAS;
  const further = extras ?? NO_EXTRAS;
  const groups = own.related.wordsByCharacter;
  const others = further.related.wordsByCharacter;
  return {
    related: {
      wordsByCharacter: [
        ...groups.map((group) =>
          group.words.length > 0 ? group : (others.find(isOf(group.character)) ?? group),
        ),
        ...others.filter(({ character }) => !groups.some(isOf(character))),
      ],
      containingWords: filled(own.related.containingWords, further.related.containingWords),
      sameJlptLevel: filled(own.related.sameJlptLevel, further.related.sameJlptLevel),
      homophones: filled(own.related.homophones, further.related.homophones),
    },
    relatedArticles: filled(own.relatedArticles, further.relatedArticles),
  };
}

const isOf = (asked: string) => (group: { character: string }) => group.character === asked;

const filled = <Item>(own: Item[], further: Item[]): Item[] => (own.length > 0 ? own : further);
