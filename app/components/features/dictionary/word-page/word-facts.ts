import {
  isEstimatedJlptLevel,
  isSameKanaReading,
  type JlptLevel,
  type VocabularyEntryType,
} from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import type { Tone } from '@/components/shared/theme/tone';
import type { Messages } from '@/i18n';
import { jlptLevelText } from './level-text';

export interface HeroTag {
  label: string;
  tone: Tone;
  /** Leads to the other words of the level. */
  level?: JlptLevel;
}

/** What kind of word it is, and how hard. */
export function heroTags(detail: VocabularyDetail, messages: Messages): HeroTag[] {
  const { jlptLevel, partOfSpeech, entryType } = detail;
  const level = levelOf(detail, messages);
  return [
    ...(jlptLevel && level ? [{ label: level, tone: 'brand' as const, level: jlptLevel }] : []),
    ...(partOfSpeech
      ? [{ label: messages.vocabulary.detail.partOfSpeech(partOfSpeech), tone: 'info' as const }]
      : []),
    { label: entryTypeLabel(messages, entryType), tone: 'success' },
  ];
}

/** Where the voice falls in the shown reading. */
export const pitchAccentsFor = ({ pronunciations, reading }: VocabularyDetail): number[] | null =>
  pronunciations.find((known) => isSameKanaReading(known.reading, reading))?.pitchAccents ?? null;

export const entryTypeLabel = (messages: Messages, type: VocabularyEntryType): string =>
  messages.vocabulary.detail.entryTypes[type];

/** What is known in figures; a fact that is missing has no row. */
export function infoItems(detail: VocabularyDetail, messages: Messages): { label: string; value: string }[] {
  const text = messages.vocabulary.detail;
  const { radical, strokeCount, frequencyRank } = detail;
  const items = [
    { label: text.radical, value: radical },
    { label: text.strokeCount, value: strokeCount && String(strokeCount) },
    { label: text.frequency, value: frequencyRank && `#${frequencyRank}` },
    { label: text.level, value: levelOf(detail, messages) },
  ];
  return items.flatMap(({ label, value }) => (value ? { label, value } : []));
}

const levelOf = (detail: VocabularyDetail, messages: Messages): string | null =>
  detail.jlptLevel && jlptLevelText(detail.jlptLevel, isEstimatedJlptLevel(detail), messages);
