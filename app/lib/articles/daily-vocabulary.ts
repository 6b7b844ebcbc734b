import type { PrimaryLanguageCode } from '@wendle/common';
import type { ContractAnswers } from '@wendle/common/contract';
import { mobileRpc } from '@/lib/mobile-rpc';

export interface DailyWord {
  id?: string;
  word: string;
  reading: string;
  meaning: string;
  audioUrl: string | null;
  articleId?: string;
  articleVersionId?: string;
  /** As it was when the words were asked for. */
  wasSaved?: boolean;
}

type DailyVocabularyEntry = ContractAnswers['app']['vocabulary']['daily']['items'][number];

export async function fetchDailyVocabulary(
  language: PrimaryLanguageCode = 'en',
  signal?: AbortSignal,
): Promise<DailyWord[]> {
  const { items } = await mobileRpc.app.vocabulary.daily({ language }, { signal });
  return items.map(mapRemoteVocabulary).filter(({ word }) => word !== '');
}

export const mapRemoteVocabulary = (entry: DailyVocabularyEntry): DailyWord => ({
  ...(entry.id ? { id: entry.id } : {}),
  word: entry.written || entry.text || '',
  reading: entry.reading ?? '',
  meaning: entry.definitionEn || entry.definition || '',
  audioUrl: entry.audioUrl ?? null,
  ...(entry.articleId ? { articleId: entry.articleId } : {}),
  ...(entry.articleVersionId ? { articleVersionId: entry.articleVersionId } : {}),
  ...(entry.isBookmarked ? { wasSaved: true } : {}),
});
