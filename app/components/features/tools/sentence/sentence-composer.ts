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

export type SentenceRequest = ReturnType<typeof generateRequest>;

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
  const { toolScreens, sentenceBuilder } = getMessages();
  const { common } = toolScreens;
  const { minWords: min, maxWords: max, maxWordsInSentence } = access ?? sentenceBuilderPolicy();
  const length = sentenceLengthFor(count, chosen);
  const left = access?.quota.remainingCount;
  const hasQuota = left !== undefined && left > 0;
  const isOut = access !== undefined && !hasQuota;
  const quota = common.quotaLine(left, access?.dailyLimit);
  return {
    min,
    max,
    maxWordsInSentence,
    hasQuota,
    length,
    paragraphOnly: count > maxWordsInSentence,
    canGenerate:
      !busy && access?.enabled === true && hasQuota && !access.activeId && count >= min && count <= max,
    label: busy
      ? common.generating
      : isOut
        ? common.outOfQuota
        : length === 'paragraph'
          ? sentenceBuilder.generateParagraph
          : sentenceBuilder.generate,
    quotaSummary: isOut ? `${quota}\n${common.resetsAt(formatDateTime(access.resetsAt))}` : quota,
  };
}

export function sentenceHistoryItem({
  id,
  words,
  preview,
  status,
  createdAt,
}: SentenceHistoryEntry): ToolHistoryItem {
  const { noText, failed, inProgress } = getMessages().toolScreens.common;
  const joined = words.join(' · ');
  const badge =
    status === 'failed'
      ? ({ label: failed, tone: 'danger' } as const)
      : ({ label: inProgress, tone: 'warning' } as const);
  return {
    id,
    title: preview || joined || noText,
    meta: [preview && joined, formatDateTime(createdAt)].filter(Boolean).join(' · '),
    ...(status !== 'succeeded' && { badge }),
  };
}
