import { preferenceStore, type StoredRecord, usePreferences } from '@/lib/preference-store';

/** What accompanies answers and taps. */
export interface FeedbackSettings {
  readonly sound: boolean;
  readonly haptics: boolean;
}

export const DEFAULT_FEEDBACK_SETTINGS: FeedbackSettings = { sound: true, haptics: true };

export const feedbackSettings = preferenceStore<FeedbackSettings>({
  key: 'wendle.mobile.feedback-settings',
  defaults: DEFAULT_FEEDBACK_SETTINGS,
  parse: parseFeedbackSettings,
  earlyChange: 'joins-stored',
});

export const useFeedbackSettings = (): FeedbackSettings => usePreferences(feedbackSettings);

export function parseFeedbackSettings({ sound, haptics }: StoredRecord): FeedbackSettings {
  return {
    sound: typeof sound === 'boolean' ? sound : DEFAULT_FEEDBACK_SETTINGS.sound,
    haptics: typeof haptics === 'boolean' ? haptics : DEFAULT_FEEDBACK_SETTINGS.haptics,
  };
}
