/*
 * Tells whether a word is saved, and toggles that with a toast for the outcome. The saved state is
 * read from shared learning state and handed to the toggle as it was at the last render.
 */
import type { VocabularyDetail } from '@wendle/common/contract';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useLearningState } from '../../learning/learning-state';
import { useIsWordSaved } from '../../learning/saved';

/** Whether a word is among the user's own, and the way to change that. */
export function useWordBookmark(detail: VocabularyDetail | undefined) {
  const { toggleWordBookmark } = useLearningState();
  const saved = useIsWordSaved(detail?.written);

  async function toggleSaved(): Promise<void> {
    if (!detail) return;
    const { id, written, reading, definitionEn, audioUrl } = detail;
    // The source id is added only when the entry has one.
    const details = { reading, definitionEn, audioUrl, ...(id && { sourceVocabularyId: id }) };
    const result = await toggleWordBookmark(written, details, saved);
    // Read through a plain function, as hooks can't be called in a handler.
    const text = getMessages().vocabulary.detail;
    if (result !== null) appToast.success(result ? text.saved : text.removed);
    else if (saved) appToast.error(text.saveFailed);
  }
  return { saved, toggleSaved };
}
