import { useT } from '@/i18n';
import { feedbackSettings, useFeedbackSettings } from '@/lib/audio/feedback-settings';
import { haptics } from '@/lib/audio/haptics';
import { SettingsSection } from '../settings-section';
import { SettingsSwitchRow } from '../settings-switch-row';

export function HabitSettingsSection() {
  const texts = useT().feedbackSettings;
  const feedback = useFeedbackSettings();
  return (
    <SettingsSection title={texts.section}>
      <SettingsSwitchRow
        icon="volume-medium-outline"
        iconTone="accent"
        label={texts.sound}
        value={texts.soundDetail}
        checked={feedback.sound}
        onToggle={(sound) => feedbackSettings.set({ sound })}
      />
      <SettingsSwitchRow
        icon="soundwave"
        iconTone="info"
        label={texts.haptics}
        checked={feedback.haptics}
        onToggle={(on) => {
          feedbackSettings.set({ haptics: on });
          haptics.tap();
        }}
      />
    </SettingsSection>
  );
}
