import { JLPT_LEVELS, type JlptLevel } from '../../levels/jlpt-levels';
import type { ArticleVersionReference } from '../schemas/generation-plan';
import { bareText } from '../text/bare-text';

export type CoreVocabularyConflict = { readonly text: string; readonly levels: readonly JlptLevel[] };

type VersionVocabulary = {
  readonly jlptLevel: JlptLevel;
  readonly vocabulary: readonly {
    readonly displayText: string;
    readonly vocabularyId?: string | null;
    /** Absent counts as true. */
    readonly isKeyVocabulary?: boolean;
  }[];
};

/** The form in which two spellings of one learning item are the same. */
export { bareText as normalizeLearningItem } from '../text/bare-text';

/** The core items of an article's other levels, which a version at this level must leave to them. */
export function getReservedLearningItems(
  references: readonly Pick<ArticleVersionReference, 'jlptLevel' | 'keyVocabulary'>[],
  level: JlptLevel,
): Set<string> {
  const items = references
    .filter(({ jlptLevel }) => jlptLevel !== level)
    .flatMap(({ keyVocabulary }) => keyVocabulary.map(bareText));
  return new Set(items.filter(Boolean));
}

/** The words that are core vocabulary at more than one level of an article. */
export function getCoreVocabularyConflicts(versions: readonly VersionVocabulary[]): CoreVocabularyConflict[] {
  const conflicts = new Map<string, CoreVocabularyConflict>();
  for (const { text, levels: found } of coreItems(versions).values()) {
    const levels = JLPT_LEVELS.filter((level) => found.has(level));
    const identity = `${levels} ${bareText(text)}`;
    if (levels.length > 1 && !conflicts.has(identity)) conflicts.set(identity, { text, levels });
  }
  return [...conflicts.values()];
}

/** Each item by its text and by its dictionary entry: either may show that two levels teach the same word. */
function coreItems(versions: readonly VersionVocabulary[]) {
  const items = new Map<string, { readonly text: string; readonly levels: Set<JlptLevel> }>();
  for (const { jlptLevel, vocabulary } of versions) {
    for (const { displayText, vocabularyId, isKeyVocabulary } of vocabulary) {
      if (isKeyVocabulary === false) continue;
      const text = bareText(displayText);
      for (const key of [text && `text:${text}`, vocabularyId && `id:${vocabularyId}`]) {
        if (!key) continue;
        const item = items.get(key) ?? { text: displayText, levels: new Set() };
        items.set(key, item);
        item.levels.add(jlptLevel);
      }
    }
  }
  return items;
}
