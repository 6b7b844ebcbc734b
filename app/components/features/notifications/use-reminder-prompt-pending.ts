import { useState } from 'react';
import { useNotificationState } from '@/state/notification-state';
import { reminderPromptAllowed } from '@/state/reminder-prompt';
import { useFirstPermission } from './use-first-permission';

/** Whether a reminder may be offered here, for what must not ask beside it. Null until that is known. */
export function useReminderPromptPending(): boolean | null {
  const state = useNotificationState();
  const permission = useFirstPermission();
  const [openedAt] = useState(Date.now);
  return permission && reminderPromptAllowed(state, permission, openedAt);
}
