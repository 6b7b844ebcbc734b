import {
  type JlptLevel,
  type PrimaryLanguageCode,
  type SentenceLength,
  sentenceBuilderPolicy,
  sentenceLengthFor,
  type ToolHandoffSource,
} from '@wendle/common';
import type { SentenceBuilderAccess, SentenceHistoryEntry } from '@wendle/common/contract';
import { getMessages } from '@/i18n';
import { formatDateTime } from '@/lib/format-date-time';
import { historyBadge } from '../frame/history-badge';
import { toolAllowance } from '../frame/tool-allowance';
import type { ToolHistoryItem } from '../frame/tool-history-row';
import { lockableReading, type SentencePick } from './sentence-picks';

interface SentenceRequestInput {
  picks: readonly SentencePick[];
  length?: SentenceLength;
  level?: JlptLevel;
  language: PrimaryLanguageCode;
  /** The text that another one takes the place of. */
  previousId?: string;
  via?: ToolHandoffSource;
}

export type SentenceGenerateRequest = ReturnType<typeof generateRequest>;

/** What is sent to have a text built. */
export const generateRequest = ({
  picks,
  length,
  level,
  language,
  previousId,
  via,
}: SentenceRequestInput) => ({
  words: picks.map(({ text, vocabularyId, pronunciationId, lockedReading }) => {
    const reading = pronunciationId ? null : lockableReading(lockedReading);
    return {
      text,
      ...(vocabularyId && { vocabularyId }),
      ...(pronunciationId && { pronunciationId }),
      ...(reading && { reading }),
    };
  }),
  length: sentenceLengthFor(picks.length, length),
  ...(level && { level }),
  language,
  ...(previousId && { previousId }),
  ...(via && { via }),
});

interface SentenceComposerInput {
  access: SentenceBuilderAccess | undefined;
  count: number;
  length: SentenceLength;
  busy: boolean;
}

/** What the screen says and allows, from what is picked and what the account may do. */
export function sentenceComposer({ access, count, length: chosen, busy }: SentenceComposerInput) {
  const { sentenceBuilder } = getMessages();
  const { minWords: min, maxWords: max, maxWordsInSentence } = access ?? sentenceBuilderPolicy();
  const length = sentenceLengthFor(count, chosen);
  const { canStart, blockedLabel, quotaSummary } = toolAllowance(access, busy);
  return {
    min,
    max,
    maxWordsInSentence,
    length,
    paragraphOnly: count > maxWordsInSentence,
    canGenerate: canStart && count >= min && count <= max,
    label:
      blockedLabel ?? (length === 'paragraph' ? sentenceBuilder.generateParagraph : sentenceBuilder.generate),
    quotaSummary,
  };
}

export function sentenceHistoryItem({
  id,
  words,
  preview,
  status,
  createdAt,
}: SentenceHistoryEntry): ToolHistoryItem {
  const joined = words.join(' · ');
  return {
    id,
    title: preview || joined || getMessages().toolScreens.common.noText,
    meta: [preview && joined, formatDateTime(createdAt)].filter(Boolean).join(' · '),
    ...historyBadge(status),
  };
}
