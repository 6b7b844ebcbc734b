/*
 * Shows the settings for reading an article: the voice and the highlighting of saved words.
 * Choosing a voice asks for a sign-in first and then opens a drawer, while the switch goes
 * straight to onToggle.
 */
import type { UserProfile } from '@wendle/common/contract';
import { useT } from '@/i18n';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { SettingsRow } from '../settings-row';
import { SettingsSection } from '../settings-section';
import { SettingsSwitchRow } from '../settings-switch-row';
import type { SettingsDrawerKey, SettingsPreferences } from '../use-settings-preferences';

interface ReadingSectionProps {
  /**
   * Null shows the defaults: the default voice, and highlighting on. The switch uses ??, so a
   * stored false stays off. For the voice any speaker id gives the same "selected" text, not a
   * name.
   */
  profile: UserProfile | null;
  saving: boolean;
  onToggle: SettingsPreferences['toggleProfileSetting'];
  onOpen: (drawer: SettingsDrawerKey) => void;
}

export function ReadingSection({ profile, saving, onToggle, onOpen }: ReadingSectionProps) {
  const { sections, voice, highlightSavedWords } = useT().settings;
  const { requireSignIn } = useFeatureGate();
  return (
    <SettingsSection title={sections.reading}>
      <SettingsRow
        icon="volume-medium-outline"
        label={voice.label}
        value={profile?.articleAudioSpeakerId ? voice.selected : voice.default}
        onPress={() => requireSignIn(voice.gate, () => onOpen('voice'))}
      />
      <SettingsSwitchRow
        icon="color-wand-outline"
        iconTone="warning"
        label={highlightSavedWords}
        checked={profile?.highlightBookmarkedVocabulary ?? true}
        disabled={saving}
        onToggle={(on) => onToggle('highlightBookmarkedVocabulary', on)}
      />
    </SettingsSection>
  );
}
