/*
 * Finds a segment of an article version, refuses one that can't be compared, and returns its
 * Japanese beside a translation or, in other languages, beside dictionary meanings.
 */
import { ORPCError } from '@orpc/server';
import { ARTICLE_COMPARISON_MAX_CHARACTERS, containsJapanese, isContentLanguage } from '@wendle/common';
import type { ContractInputs, SegmentComparisonAnswer } from '@wendle/common/contract';
import { findVersion } from '../../articles/find-version';
import type { Services } from '../../services';
import { alignMeanings } from './align-meanings';
import { makeComparison } from './make-comparison';

/** A paragraph of a story beside its translation. It follows the article's own narration, so it has no sound. */
export function compareSegment(
  { content, dictionary, knownTexts }: Services,
  { articleVersionId, segmentId, language }: ContractInputs['app']['article']['segmentComparison'],
): SegmentComparisonAnswer {
  const segment = findVersion(content, articleVersionId).version.segments.find(({ id }) => id === segmentId);
  if (!segment) throw new ORPCError('NOT_FOUND');
  const { textJa: text, tokens } = segment;
  // Spreading counts code points, so a rare kanji that takes two UTF-16 units is one character
  // here. A text of exactly the maximum length passes.
  if ([...text].length > ARTICLE_COMPARISON_MAX_CHARACTERS || !containsJapanese(text)) {
    throw new ORPCError('BAD_REQUEST', { message: 'SEGMENT_NOT_COMPARABLE' });
  }
  // The whole segment goes in here because its own translation is what gets lined up; dictionary
  // meanings need only the text and its tokens.
  const aligned = isContentLanguage(language)
    ? knownTexts.align(segment, language)
    : alignMeanings(dictionary, { text, tokens }, language);
  const document = makeComparison({ text, tokens }, aligned);
  return { status: 'succeeded', document };
}
