import { isJlptLevel, JLPT_LEVEL_LABELS } from '@wendle/common';

/** A level as people write it; any other text stays as it is. */
export const jlptLabel = (level: string): string => (isJlptLevel(level) ? JLPT_LEVEL_LABELS[level] : level);
