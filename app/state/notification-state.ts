import { preferenceStore, usePreferences } from '@/lib/preference-store';

export interface NotificationState {
  /** The last day on which a guest read an article to its end. */
  guestReadDate: string | null;
}

const LOCAL_DATE = /^\d{4}-\d{2}-\d{2}$/;

export const notificationStore = preferenceStore<NotificationState>({
  key: 'wendle.mobile.notifications',
  defaults: { guestReadDate: null },
  parse: ({ guestReadDate }) => ({
    guestReadDate: typeof guestReadDate === 'string' && LOCAL_DATE.test(guestReadDate) ? guestReadDate : null,
  }),
  earlyChange: 'joins-stored',
});

export const useNotificationState = (): NotificationState => usePreferences(notificationStore);

export async function setGuestReadDate(date: string): Promise<void> {
  await notificationStore.load();
  if (notificationStore.get().guestReadDate !== date) notificationStore.set({ guestReadDate: date });
}
