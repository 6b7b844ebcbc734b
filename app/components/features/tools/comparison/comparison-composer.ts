/*
 * Derives what the comparison screen shows and permits from the typed text and the account's
 * access, without keeping state. The text is normalised and counted, toolAllowance judges the
 * quota, and both are combined into one result. A second function turns stored comparisons into
 * history rows.
 */
import {
  audioCharacterCount,
  COMPARISON_MAX_CHARACTERS,
  COMPARISON_MIN_CHARACTERS,
  hasKanji,
  normalizeAudioText,
} from '@wendle/common';
import type { ComparisonAccess, ComparisonHistoryEntry } from '@wendle/common/contract';
import { getMessages } from '@/i18n';
import { formatDateTime } from '@/lib/format-date-time';
import { historyBadge } from '../frame/history-badge';
import { toolAllowance } from '../frame/tool-allowance';
import type { ToolHistoryItem } from '../frame/tool-history-row';

interface ComparisonComposerInput {
  access: ComparisonAccess | undefined;
  text: string;
  busy: boolean;
  /** What the comparison on screen was made of. */
  resultText: string | undefined;
}

/** What the screen says and allows, from what is typed and what the account may do. */
export function comparisonComposer({ access, text, busy, resultText }: ComparisonComposerInput) {
  // The account's own limits win; the constants only bridge the time until access is known.
  const min = access?.minCharacters ?? COMPARISON_MIN_CHARACTERS;
  const max = access?.maxCharacters ?? COMPARISON_MAX_CHARACTERS;
  const normalized = normalizeAudioText(text);
  const count = audioCharacterCount(text);
  const { canStart, blockedLabel, quotaSummary } = toolAllowance(access, busy);
  // Both limits are inclusive: with 2 and 8, counts of 2 and 8 pass while 1 and 9 don't. `changed`
  // compares normalised text, so added outer spaces don't set it, nor does an emptied field.
  return {
    min,
    max,
    normalized,
    count,
    /** A run can be spent now, whatever is typed. */
    canStart,
    canGenerate: canStart && min <= count && count <= max && hasKanji(normalized),
    changed: resultText !== undefined && normalized !== '' && normalized !== resultText,
    label: blockedLabel ?? getMessages().toolScreens.comparison.generate,
    quotaSummary,
  };
}

/**
 * An empty text also gets the placeholder title, which is why this uses || and not ??.
 */
export const comparisonHistoryItem = ({
  id,
  input,
  status,
  createdAt,
}: ComparisonHistoryEntry): ToolHistoryItem => ({
  id,
  title: input.text || getMessages().toolScreens.common.noText,
  meta: formatDateTime(createdAt),
  ...historyBadge(status),
});
