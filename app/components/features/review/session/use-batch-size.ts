import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { VocabularyReviewBatchSize } from '@wendle/common';
import { useRef, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { noteReviewSettings } from '@/lib/use-review-settings';

/** How many words the learner wants in a round: shown at once, and kept for the next visit. */
export function useBatchSize() {
  const client = useQueryClient();
  const [picked, setPicked] = useState<VocabularyReviewBatchSize>();
  const saving = useRef<Promise<unknown>>(undefined);
  const save = useMutation({
    // One after the other: the last choice is the one to keep.
    scope: { id: 'review-batch-size' },
    mutationFn: (batchSize: VocabularyReviewBatchSize) =>
      mobileRpc.app.learning.review.updateSettings({ batchSize }),
    onSuccess: (_answer, batchSize) => noteReviewSettings(client, { batchSize }),
  });
  return {
    picked,
    change(batchSize: VocabularyReviewBatchSize) {
      setPicked(batchSize);
      const tellFailure = () => appToast.error(getMessages().review.batchSaveFailed);
      saving.current = save.mutateAsync(batchSize, { onError: tellFailure }).catch(() => {});
    },
    /** Resolves when no choice is on its way, kept or not. */
    waitForSave: async () => {
      await saving.current;
    },
  };
}
