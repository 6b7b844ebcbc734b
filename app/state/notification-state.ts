import {
  DEFAULT_PUSH_PREFERENCES,
  DEFAULT_REMINDER_TIME,
  LEGACY_DEFAULT_REMINDER_TIME,
  type PushPreferences,
  REMINDER_TIME_PATTERN,
} from '@wendle/common';
import {
  preferenceStore,
  type StoredRecord,
  usePreferences,
  usePreferencesLoaded,
} from '@/lib/preference-store';

export interface NotificationState {
  preferences: Readonly<PushPreferences>;
  /** What came of the offer of a daily reminder. */
  prompt: 'unasked' | 'accepted' | 'declined';
  /** The server sends what the device would remind of: its own reminders rest. */
  serverFollowup: boolean;
  /** The reminder's time was picked, not left as it was. */
  reminderTimeChosen: boolean;
  promptDeclines: number;
  /** In ms. */
  promptDeclinedAt: number | null;
  /** The last day on which a guest read an article to its end. */
  guestReadDate: string | null;
}

export const DEFAULT_NOTIFICATION_STATE: NotificationState = {
  preferences: DEFAULT_PUSH_PREFERENCES,
  prompt: 'unasked',
  serverFollowup: false,
  reminderTimeChosen: false,
  promptDeclines: 0,
  promptDeclinedAt: null,
  guestReadDate: null,
};

const LOCAL_DATE = /^\d{4}-\d{2}-\d{2}$/;

const store = preferenceStore<NotificationState>({
  key: 'wendle.mobile.notifications',
  defaults: DEFAULT_NOTIFICATION_STATE,
  parse: parseNotificationState,
  earlyChange: 'joins-stored',
});

/** What this device knows of notifications: the user's switches, and how the offer of reminders went. */
export const notificationStore = {
  ...store,
  setPreferences: (change: Partial<PushPreferences>): void =>
    void store.update((state) => ({ ...state, preferences: { ...state.preferences, ...change } })),
  setReminderTime: (reminderTime: string): void =>
    void store.update((state) => ({
      ...state,
      preferences: { ...state.preferences, reminderTime },
      reminderTimeChosen: true,
    })),
  setServerFollowup: (serverFollowup: boolean): void =>
    void store.update((state) =>
      state.serverFollowup === serverFollowup ? state : { ...state, serverFollowup },
    ),
  setPrompt: (prompt: NotificationState['prompt']): void => store.set({ prompt }),
  declinePrompt: (at = Date.now()): void =>
    void store.update((state) => ({
      ...state,
      prompt: 'declined',
      promptDeclines: state.promptDeclines + 1,
      promptDeclinedAt: at,
    })),
  async setGuestReadDate(guestReadDate: string): Promise<void> {
    await store.load();
    store.update((state) => (state.guestReadDate === guestReadDate ? state : { ...state, guestReadDate }));
  },
};

export const useNotificationState = (): NotificationState => usePreferences(store);

/** Nothing is planned by the defaults of a device that has its own settings. */
export const useNotificationStateLoaded = (): boolean => usePreferencesLoaded(store);

export function parseNotificationState(stored: StoredRecord): NotificationState {
  const prompt = stored.prompt === 'accepted' || stored.prompt === 'declined' ? stored.prompt : 'unasked';
  const declined = prompt === 'declined';
  const reminderTimeChosen = stored.reminderTimeChosen === true;
  const preferences = parsePreferences(stored.preferences);
  if (!reminderTimeChosen && preferences.reminderTime === LEGACY_DEFAULT_REMINDER_TIME)
    preferences.reminderTime = DEFAULT_REMINDER_TIME;
  const { promptDeclines, promptDeclinedAt, guestReadDate } = stored;
  const declines = isFiniteNumber(promptDeclines) ? Math.floor(promptDeclines) : 0;
  return {
    preferences,
    prompt,
    serverFollowup: stored.serverFollowup === true,
    reminderTimeChosen,
    promptDeclines: Math.max(declined ? 1 : 0, declines),
    promptDeclinedAt: declined && isFiniteNumber(promptDeclinedAt) ? promptDeclinedAt : null,
    guestReadDate: typeof guestReadDate === 'string' && LOCAL_DATE.test(guestReadDate) ? guestReadDate : null,
  };
}

function parsePreferences(stored: unknown): PushPreferences {
  const values = new Map(Object.entries(typeof stored === 'object' && stored !== null ? stored : {}));
  const flag = (name: Exclude<keyof PushPreferences, 'reminderTime'>) => {
    const value = values.get(name);
    return typeof value === 'boolean' ? value : DEFAULT_PUSH_PREFERENCES[name];
  };
  const time = values.get('reminderTime');
  return {
    dailyReminder: flag('dailyReminder'),
    reminderTime: typeof time === 'string' && REMINDER_TIME_PATTERN.test(time) ? time : DEFAULT_REMINDER_TIME,
    streakReminder: flag('streakReminder'),
    reviewDue: flag('reviewDue'),
    newArticles: flag('newArticles'),
    weeklyReport: flag('weeklyReport'),
  };
}

const isFiniteNumber = (value: unknown): value is number => Number.isFinite(value);
