/** What can be done with one paragraph. */
export type SegmentAction = 'play' | 'play-from' | 'translation' | 'compare';

/** A paragraph's translation shows for any of these reasons. */
export const effectiveReaderTranslation = (
  isPreferred: boolean,
  isComparing: boolean,
  isRevealed: boolean,
): boolean => isPreferred || isComparing || isRevealed;
