import { useQueryClient } from '@tanstack/react-query';
import type { SavedWord } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import type { Speech } from '@/components/shared/sound/use-speech';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { invalidateReviewCaches } from '@/lib/stale-answers';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useLearningState } from '../learning/learning-state';
import { openSentenceBuilder, openSourceArticle, openWordDetail } from './open-word';

export type WordBookAction = 'detail' | 'sentence' | 'article' | 'reset' | 'remove';

/** What can be done with a saved word. */
export function useWordBookActions(speech: Pick<Speech, 'toggle' | 'activeId' | 'stop'>) {
  const client = useQueryClient();
  const { toggleWordBookmark } = useLearningState();

  async function reset({ id, text }: SavedWord): Promise<void> {
    try {
      await mobileRpc.app.learning.review.resetWord({ vocabularyBookmarkId: id });
    } catch {
      appToast.error(getMessages().wordBook.actions.resetFailed);
      return;
    }
    appToast.success(getMessages().wordBook.actions.resetDone(text));
    invalidateReviewCaches(client);
  }

  async function remove({ id, text, reading, definitionEn, audioUrl }: SavedWord): Promise<void> {
    if (speech.activeId === id) speech.stop();
    const saved = await toggleWordBookmark(text, { reading, definitionEn, audioUrl }, true);
    const { removed, removeFailed } = getMessages().wordBook.actions;
    if (saved === false) appToast.success(removed(text));
    else appToast.error(removeFailed);
  }

  const run: Record<WordBookAction, (word: SavedWord) => void> = {
    detail: openWordDetail,
    sentence: openSentenceBuilder,
    article: ({ articleSlug }) => {
      if (articleSlug) openSourceArticle(articleSlug);
    },
    reset,
    remove,
  };
  return {
    handleAction: (action: WordBookAction, word: SavedWord): void => run[action](word),
    playWord: useStableCallback(({ id, text, reading, audioUrl }: SavedWord) => {
      speech.toggle(id, speechRequestForText(text, reading), audioUrl);
    }),
  };
}
