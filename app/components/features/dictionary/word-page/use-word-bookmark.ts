import type { VocabularyDetail } from '@wendle/common/contract';
import { useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useLearningState } from '../../learning/learning-state';

/** Whether a word is among the user's own, and the way to change that. */
export function useWordBookmark(detail: VocabularyDetail | undefined) {
  const { bookmarkedWords, toggleWordBookmark } = useLearningState();
  const [override, setOverride] = useState<boolean | null>(null);
  const isKnownSaved = detail ? detail.isBookmarked || bookmarkedWords.includes(detail.written) : false;
  const saved = override ?? isKnownSaved;

  async function toggleSaved(): Promise<void> {
    if (!detail) return;
    const { id, written, reading, definitionEn, audioUrl } = detail;
    setOverride(!saved);
    const result = await toggleWordBookmark(
      written,
      { reading, definitionEn, audioUrl, ...(id && { sourceVocabularyId: id }) },
      saved,
    );
    setOverride(result ?? override);
    const text = getMessages().vocabulary.detail;
    if (result === null) appToast.error(text.saveFailed);
    else appToast.success(result ? text.saved : text.removed);
  }
  return { saved, toggleSaved };
}
