/*
 * Judges a reading against the length and vocabulary budgets of its level and reports what is
 * missing, too long or badly chosen. One function runs all the checks in a fixed order, and the
 * repair and publication functions filter its result by severity and code. A new check added there
 * therefore reaches both, and its severity decides whether it blocks publication. Lengths are
 * counted without white space and by code point throughout.
 */
import {
  ARTICLE_LENGTH_BUDGETS,
  ARTICLE_SEGMENT_LENGTH_LIMITS,
  CORE_VOCABULARY_COUNT_RANGES,
} from '../../articles/article-budgets';
import type { JlptLevel } from '../../levels/jlpt-levels';
import type { ContentIssue } from './content-issue';

/** A written or generated reading. A title that it has no field for is not asked of it. */
export type ArticleDraft = {
  readonly jlptLevel: JlptLevel;
  readonly segments: readonly DraftSegment[];
  readonly titleJa?: string | null;
  readonly titleEn?: string | null;
  /**
   * Left out, the vocabulary check is skipped; an empty list is checked and fails.
   */
  readonly keyVocabulary?: readonly { readonly text: string }[];
};

type DraftSegment = { readonly textJa?: string | null; readonly translationEn?: string | null };

export function getArticleQualityIssues(draft: ArticleDraft): ContentIssue[] {
  return [
    ...missingTextIssues(draft),
    ...bodyLengthIssues(draft),
    ...segmentLengthIssues(draft),
    ...titleLengthIssues(draft),
    ...vocabularyIssues(draft),
  ];
}

/** What a second pass of the generation must mend. */
export function getArticleGenerationRepairIssues(draft: ArticleDraft): ContentIssue[] {
  // Body length is a mere warning, so it needs this extra test to enter the repair pass. At N5,
  // 300 characters ask for no repair and 301 do.
  const tooLong = countBody(draft) > ARTICLE_LENGTH_BUDGETS[draft.jlptLevel].suggestedMax;
  return getArticleQualityIssues(draft).filter(
    ({ severity, code }) => severity === 'review' || (tooLong && code === 'body_length'),
  );
}

/** What keeps the reading from being published. */
export function getArticlePublicationIssues(draft: ArticleDraft): ContentIssue[] {
  return getArticleQualityIssues(draft).filter(({ severity }) => severity === 'review');
}

export function countArticleCharacters(text: string): number {
  // \s also covers the ideographic space and line breaks. Array.from splits by code point, so a
  // kanji outside the basic plane such as 𠮟 counts once, where the string's length would say two.
  return Array.from(text.replace(/\s+/g, '')).length;
}

/** Whether the reading holds the item exactly as it is written, not in another inflection. */
export function isVocabularyInReading(
  item: string,
  segments: readonly Pick<DraftSegment, 'textJa'>[],
): boolean {
  // An empty string is included in every text, so a blank item has to be ruled out first. Segments
  // are searched one at a time: an item split across two of them isn't found.
  const text = item.trim();
  return text !== '' && segments.some(({ textJa }) => textJa?.includes(text));
}

const MAX_TITLE_JA_LENGTH = 200;
const MAX_TITLE_EN_LENGTH = 300;

function missingTextIssues(draft: ArticleDraft): ContentIssue[] {
  // Tests for the key, not the value: a title that is present but null is reported, while a draft
  // without the field passes.
  const titles = (['titleJa', 'titleEn'] as const).filter((field) => field in draft);
  const texts = draft.segments.flatMap(({ textJa, translationEn }) => [textJa, translationEn]);
  const issues: ContentIssue[] = [];
  if (titles.some((field) => isBlank(draft[field]))) {
    issues.push(review('empty_content', 'The reading needs both a Japanese and an English title.'));
  }
  // A reading without segments has no blank text to find, so the empty list needs its own test.
  // However many texts are blank, one issue is raised.
  if (texts.length === 0 || texts.some(isBlank)) {
    issues.push(
      review(
        'empty_content',
        'Every reading segment needs Japanese text and an aligned English translation.',
      ),
    );
  }
  return issues;
}

function bodyLengthIssues(draft: ArticleDraft): ContentIssue[] {
  const count = countBody(draft);
  const { min, max, suggestedMax } = ARTICLE_LENGTH_BUDGETS[draft.jlptLevel];
  // Must come before the range test, which would otherwise give such a text the milder advice.
  // With the N5 budget, 251 to 300 characters get "preferred" and 301 gets "exceeds".
  if (count > suggestedMax) {
    return [
      warning(
        'body_length',
        `${count} characters exceeds the suggested upper length of ${suggestedMax}. Aim for ${min}–${max} when possible without losing meaning. Length is advisory and does not block publication.`,
      ),
    ];
  }
  if (count >= min && count <= max) return [];
  return [
    warning(
      'body_length',
      `${count} characters; preferred ${min}–${max}. A complete, natural shorter reading is welcome; do not pad it.`,
    ),
  ];
}

function segmentLengthIssues({ jlptLevel, segments }: ArticleDraft): ContentIssue[] {
  const { textJaMax, translationEnMax } = ARTICLE_SEGMENT_LENGTH_LIMITS[jlptLevel];
  // Both limits apply to each segment by itself, so one segment can raise two issues. Messages
  // number segments from 1. A missing text counts as 0 here and is left to the check for missing
  // text.
  return segments.flatMap(({ textJa, translationEn }, index) => {
    const issues: ContentIssue[] = [];
    if (countText(textJa) > textJaMax) {
      issues.push(
        warning(
          'segment_length',
          `Segment ${index + 1} is longer than the preferred ${textJaMax} characters. Review its reading rhythm.`,
        ),
      );
    }
    if (countText(translationEn) > translationEnMax) {
      issues.push(
        warning(
          'translation_length',
          `Segment ${index + 1} has a long translation. Check that it translates the segment without extra commentary.`,
        ),
      );
    }
    return issues;
  });
}

function titleLengthIssues({ titleJa, titleEn }: ArticleDraft): ContentIssue[] {
  // White space doesn't count in titles either: “a b” repeated 151 times is 302 characters, over
  // the English limit. Missing titles count as 0 and pass.
  if (countText(titleJa) <= MAX_TITLE_JA_LENGTH && countText(titleEn) <= MAX_TITLE_EN_LENGTH) return [];
  return [
    review(
      'title_length',
      `Shorten the title to at most ${MAX_TITLE_JA_LENGTH} Japanese / ${MAX_TITLE_EN_LENGTH} English characters.`,
    ),
  ];
}

function vocabularyIssues({ jlptLevel, keyVocabulary, segments }: ArticleDraft): ContentIssue[] {
  if (!keyVocabulary) return [];
  const { min, max } = CORE_VOCABULARY_COUNT_RANGES[jlptLevel];
  // Trimming comes before the Set, so that “猫” and “猫 ” are one item; blanks drop out afterwards.
  // The list 猫, 犬, 鳥, 猫 and an empty text thus counts as three.
  const items = [...new Set(keyVocabulary.map(({ text }) => text.trim()))].filter(Boolean);
  const counted = items.length >= min && items.length <= max;
  // A wrong count and a word that isn't in the reading give the same single issue, since its
  // message states both demands.
  if (counted && items.every((item) => isVocabularyInReading(item, segments))) return [];
  return [
    review(
      'vocabulary',
      `Choose ${min}–${max} distinct useful vocabulary items that appear exactly in this reading. Core learning items must not repeat across this article's levels; ordinary body vocabulary may repeat.`,
    ),
  ];
}

/**
 * Joins without a separator and treats missing text as empty, so a reading without segments counts
 * 0.
 */
const countBody = ({ segments }: ArticleDraft) =>
  countArticleCharacters(segments.map(({ textJa }) => textJa ?? '').join(''));

const countText = (text: string | null | undefined) => countArticleCharacters(text ?? '');

const isBlank = (text: string | null | undefined) => !text?.trim();

const review = (code: string, message: string): ContentIssue => ({ code, severity: 'review', message });

const warning = (code: string, message: string): ContentIssue => ({ code, severity: 'warning', message });
