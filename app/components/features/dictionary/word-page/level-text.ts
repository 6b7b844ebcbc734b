import type { JlptLevel } from '@wendle/common';
import type { Messages } from '@/i18n';
import { levelLabel } from '@/lib/articles/level-label';

/** A level, and that it is a guess where nothing official names it. */
export function jlptLevelText(level: JlptLevel, estimated: boolean, messages: Messages): string {
  const label = levelLabel(level);
  return estimated ? messages.vocabulary.detail.estimatedLevel(label) : label;
}
