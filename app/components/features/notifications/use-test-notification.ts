/*
 * Sends a test notification with the texts of the current language. It is marked as sent before
 * the call ends, and a failure takes the mark back.
 */
import { useState } from 'react';
import { getMessages } from '@/i18n';
import { sendTestNotification } from '@/lib/notifications/notification-service';

/** Lets the user see what a reminder will look like. */
export function useTestNotification() {
  const [sent, setSent] = useState(false);
  const send = async () => {
    setSent(true);
    const { testTitle, testBody } = getMessages().notifications.settings;
    try {
      await sendTestNotification({ title: testTitle, body: testBody });
    } catch {
      setSent(false);
    }
  };
  return { sent, send };
}
