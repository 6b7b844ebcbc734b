import type { JlptLevel } from '@wendle/common';
import type { Messages } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';

/** A level, and that it is a guess where nothing official names it. */
export function jlptLevelText(level: JlptLevel, estimated: boolean, messages: Messages): string {
  const label = jlptLabel(level);
  return estimated ? messages.vocabulary.detail.estimatedLevel(label) : label;
}
