/*
 * Compares a new version of an article with the source it was written from and with the versions
 * at other levels, and returns what repeats too much as content issues. Vocabulary is compared as
 * normalized items. Wording is compared after both texts are normalized and their protected
 * passages masked, so that a shared quotation isn't held against the draft. The draft's text is
 * masked once and then set against the source and each reference in turn. Vocabulary findings have
 * severity "review"; similarity findings are warnings that suggest a repair.
 */
import type { JlptLevel } from '../../levels/jlpt-levels';
import type { ArticleVersionReference } from '../schemas/generation-plan';
import type { ContentIssue } from './content-issue';
import { getReservedLearningItems, normalizeLearningItem } from './learning-items';
import {
  getArticleWordingSimilarity,
  getSharedBodyPassages,
  getSharedClosingRun,
  normalizeReading,
  type SharedPassages,
} from './wording-overlap';

/** A new version of an article, with those at other levels and what it was written from. */
export type ArticleProgressionDraft = {
  readonly jlptLevel: JlptLevel;
  readonly textJa: string;
  readonly keyVocabulary: readonly { readonly text: string }[];
  readonly references: readonly ArticleVersionReference[];
  /** Passages that every version may repeat, such as quotations. */
  readonly protectedPassages?: readonly string[];
  readonly source?: string | null;
};

/** Where a new version teaches or tells again what another version already does. */
export function getArticleProgressionIssues(draft: ArticleProgressionDraft): ContentIssue[] {
  // Without protected passages the list is empty, and masking then does no more than normalize the
  // text.
  const passages = maskedPassages(draft.protectedPassages ?? []);
  const text = maskPassages(draft.textJa, passages, '\ue000');
  const mask = (other: string) => maskPassages(other, passages, '\ue001');
  // A missing or empty source is skipped, as is a reference at the draft's own level or without
  // text. A reference with empty text still counts in the vocabulary check, which looks at its
  // level alone.
  return [
    ...vocabularyIssues(draft),
    ...(draft.source ? sourceIssues(text, mask(draft.source)) : []),
    ...draft.references
      .filter(({ jlptLevel, textJa }) => jlptLevel !== draft.jlptLevel && textJa)
      .flatMap(({ jlptLevel, textJa }) => versionIssues(text, mask(textJa), jlptLevel)),
  ];
}

/**
 * A share of the body from 0 to 1, given as the limit for the comparison with the source. The
 * comparison with other versions passes no limit of its own.
 */
const MAX_SOURCE_COVERAGE = 0.5;
const OVERLAPPING_SIMILARITY = 0.7;

function vocabularyIssues({ keyVocabulary, references, jlptLevel }: ArticleProgressionDraft): ContentIssue[] {
  const reserved = getReservedLearningItems(references, jlptLevel);
  // Items are matched in normalized form, but the message names them as the draft writes them.
  const taken = keyVocabulary.filter(({ text }) => reserved.has(normalizeLearningItem(text)));
  if (taken.length === 0) return [];
  const items = taken.map(({ text }) => text).join('、');
  return [
    {
      code: 'vocabulary_overlap',
      severity: 'review',
      message: `Choose different core learning items: ${items} already belong to other levels. Body wording may repeat. Reselect from this reading before changing prose.`,
    },
  ];
}

function sourceIssues(text: string, source: string): ContentIssue[] {
  const shared = getSharedBodyPassages(text, source, MAX_SOURCE_COVERAGE);
  if (!shared.excessive) return [];
  return [
    similarityIssue(
      `This draft retells the source almost sentence by sentence: ${percent(shared)}% of its normalized body repeats the source; examples: ${examples(shared)}. Rewrite it in this level's own words; keep at most one direct quotation.`,
    ),
  ];
}

function versionIssues(text: string, other: string, level: JlptLevel): ContentIssue[] {
  const similar = getArticleWordingSimilarity(text, other) >= OVERLAPPING_SIMILARITY;
  const shared = getSharedBodyPassages(text, other);
  const closing = getSharedClosingRun(text, other);
  // One of the three signs is enough. The sentences for shared passages and for the closing come
  // out false or empty when they don't apply, and are filtered away before joining.
  if (!similar && !shared.excessive && !closing) return [];
  const sentences = [
    `Wording strongly overlaps ${level}.`,
    shared.excessive &&
      `Repeated passages cover ${percent(shared)}% of this draft's normalized body; examples: ${examples(shared)}.`,
    closing && `The closing passage also repeats “${closing}”.`,
    'Rewrite the affected passages with different sentence organization and narrative delivery, not just synonyms or new boundaries. Preserve facts and qualifications; do not add difficulty merely to lower overlap.',
  ];
  return [similarityIssue(sentences.filter(Boolean).join(' '))];
}

const similarityIssue = (message: string): ContentIssue => ({
  code: 'version_similarity',
  severity: 'warning',
  message,
  repairSuggested: true,
});

/**
 * Rounds for the message alone: a coverage of 0.504 reads as 50%.
 */
const percent = ({ coverage }: SharedPassages) => Math.round(coverage * 100);

const examples = (shared: SharedPassages) => shared.examples.map((example) => `“${example}”`).join('; ');

/** Longest first, so that a passage inside another doesn't break it up; very short and long ones stay. */
function maskedPassages(passages: readonly string[]): string[] {
  // Keys are normalized passages, so two spellings that normalize alike are masked once. Lengths
  // count code points, so a rare kanji is one character.
  const lengths = new Map(
    passages.map(normalizeReading).map((passage) => [passage, Array.from(passage).length]),
  );
  // Both ends are inclusive: a normalized passage of 6 or 40 characters is masked, one of 5 or 41
  // is compared like other text.
  return [...lengths]
    .filter(([, length]) => length >= 6 && length <= 40)
    .toSorted(([, a], [, b]) => b - a)
    .map(([passage]) => passage);
}

/** Both sides get marks of their own, so that what is masked never counts as shared. */
function maskPassages(text: string, passages: readonly string[], mark: string): string {
  // The text must be normalized before the search, since the passages already are; otherwise a
  // difference in form would hide a match.
  return passages.reduce((masked, passage) => masked.replaceAll(passage, mark), normalizeReading(text));
}
