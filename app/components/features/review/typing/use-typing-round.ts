import { useQueryClient } from '@tanstack/react-query';
import type { ReviewRoundResult } from '@wendle/common/contract';
import { useEffect, useState } from 'react';
import { invalidateReviewCaches } from '@/lib/stale-answers';
import { useStableCallback } from '@/lib/use-stable-callback';
import type { TypingItemReport } from '../../typing/stage/use-stage-reports';
import { createPracticeSubmissions } from './practice-submissions';

type Saving =
  /** The answers are being typed. */
  | 'open'
  | 'saving'
  | 'failed'
  /** Once more, after a failure. */
  | 'retrying';

/** Saves a round that is typed, word by word and then as a whole. */
export function useTypingRound(sessionId: string, onComplete: (result: ReviewRoundResult) => void) {
  const client = useQueryClient();
  const [submissions] = useState(() => createPracticeSubmissions(sessionId));
  const [saving, setSaving] = useState<Saving>('open');

  useEffect(
    () => () => {
      // Whoever leaves early has typed these words all the same.
      submissions.settled().then(() => invalidateReviewCaches(client));
    },
    [client, submissions],
  );

  const save = async (step: Saving) => {
    setSaving(step);
    try {
      onComplete(await submissions.finish());
    } catch {
      setSaving('failed');
    }
  };
  return {
    saving,
    /** What was tapped from a hint was not known either. */
    sendItem: useStableCallback(({ item, errors, hints, revealed }: TypingItemReport) => {
      submissions.send(item.key, errors + hints, revealed);
    }),
    finish: useStableCallback(() => {
      save('saving');
    }),
    retry: () => {
      save('retrying');
    },
  };
}
