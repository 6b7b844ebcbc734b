import { useState } from 'react';
import { useReminderPromptPending } from '@/components/features/notifications/use-reminder-prompt-pending';
import { rateCardDecision } from '@/lib/store-review/store-review-moments';
import { getStoreReviewState } from '@/state/store-review';

/** Whether the end of this article asks for a rating. Decided once: the card's own showing must not hide it. */
export function useRateCardDue(): boolean {
  const reminderPending = useReminderPromptPending();
  const [due, setDue] = useState<boolean | null>(null);
  if (due === null && reminderPending !== null)
    setDue(rateCardDecision(getStoreReviewState(), reminderPending) === 'show');
  return due === true;
}
