/*
 * Carries the answer to a reminder offer from the card to the system's permission question and
 * into the notification store. A grant is stored even if the card was declined meanwhile;
 * declining ends in the phase 'dismissed', which a late answer does not overwrite.
 */
import type { ReminderPromptSource } from '@wendle/common';
import { useRef, useState } from 'react';
import {
  notifyPermissionChanged,
  requestNotificationPermission,
} from '@/lib/notifications/notification-service';
import { trackReminderPrompt } from '@/lib/notifications/track-notifications';
import { notificationStore } from '@/state/notification-state';

type Phase = 'ask' | 'asking' | 'enabled' | 'denied' | 'dismissed';

/** What the learner answers to the offer of a reminder. */
export function useReminderAnswer(source: ReminderPromptSource) {
  const [phase, setPhase] = useState<Phase>('ask');
  // A ref rather than state, since accept() must see a decline made while it awaits, after the
  // render it was created in.
  const dismissed = useRef(false);

  return {
    phase,
    async accept(): Promise<void> {
      setPhase('asking');
      const permission = await requestNotificationPermission();
      const granted = permission === 'granted';
      if (granted) {
        notificationStore.setPrompt('accepted');
        notificationStore.setPreferences({ dailyReminder: true });
        notifyPermissionChanged();
      } else if (!dismissed.current) {
        // If the card was put aside, decline() has already counted the refusal; counting it here
        // too would make two of one.
        notificationStore.declinePrompt();
      }
      trackReminderPrompt(source, 'accepted', { permission });
      // The card may have been put aside while the system asked.
      if (!dismissed.current) setPhase(granted ? 'enabled' : 'denied');
    },
    decline(): void {
      dismissed.current = true;
      notificationStore.declinePrompt();
      trackReminderPrompt(source, 'declined', { declines: notificationStore.get().promptDeclines });
      setPhase('dismissed');
    },
  };
}
