/*
 * Compares the words of a text with the levels at which a syllabus lists them, and turns the
 * result into warnings. Words listed only above the target level and words listed nowhere are kept
 * apart, because missing evidence says nothing about difficulty.
 */
import { getJlptLevelRank, type JlptLevel } from '../../levels/jlpt-levels';
import type { ContentIssue } from './content-issue';

export type WordLevelEvidence = {
  readonly text: string;
  /** Every level at which the syllabus lists the word. */
  readonly levels: readonly JlptLevel[];
};

export function getWordsAboveLevel<Word extends WordLevelEvidence>(
  level: JlptLevel,
  words: readonly Word[],
): Word[] {
  const rank = getJlptLevelRank(level);
  // The length check is needed because every() is true for an empty list, which would put unlisted
  // words above the level. One listing at or below the target rank is enough to clear a word.
  return words.filter(
    ({ levels }) => levels.length > 0 && levels.every((listed) => getJlptLevelRank(listed) > rank),
  );
}

export function getVocabularyLevelIssues(
  level: JlptLevel,
  words: readonly WordLevelEvidence[],
): ContentIssue[] {
  const above = getWordsAboveLevel(level, words);
  const unlisted = words.filter(({ levels }) => levels.length === 0);
  const issues: ContentIssue[] = [];
  if (above.length > 0) {
    issues.push({
      code: 'vocabulary_level',
      severity: 'warning',
      message: `Prefer core items at this level or below; syllabus evidence places ${listWords(above)} higher. Check contextual use before selecting replacements; no inferred level is assigned.`,
      repairSuggested: true,
    });
  }
  // Unlike the warning above, this one suggests no repair.
  if (unlisted.length > 0) {
    issues.push({
      code: 'vocabulary_level',
      severity: 'warning',
      message: `No syllabus evidence for ${listWords(unlisted)}. Review manually; absence from the dictionary does not mean advanced or invalid.`,
    });
  }
  return issues;
}

const listWords = (words: readonly WordLevelEvidence[]) => words.map(({ text }) => text).join('、');
