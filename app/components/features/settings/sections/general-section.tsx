/*
 * Shows the explanation language, the interface language and the appearance with their current
 * values. Nothing is changed here: a press passes a drawer key to onOpen, and new values arrive
 * through the hooks on the next render.
 */
import { useI18n } from '@/i18n';
import { useAppearancePreference } from '@/state/appearance-preference';
import { SettingsRow } from '../settings-row';
import { SettingsSection } from '../settings-section';
import { appearanceLabel, appLanguageDisplay, languageDisplay } from '../settings-values';
import { useTargetLanguageSelection } from '../target-language-provider';
import type { SettingsDrawerKey } from '../use-settings-preferences';

export function GeneralSection({ onOpen }: { onOpen: (drawer: SettingsDrawerKey) => void }) {
  // Kept whole because appLanguageDisplay takes its fields together with the learning language.
  const i18n = useI18n();
  const { messages } = i18n;
  const { sections, translationLanguage, appLanguage, appearance } = messages.settings;
  // Feeds two rows: its own, and the one of the interface language, which can be set to follow it
  // with the preference 'target'.
  const { language } = useTargetLanguageSelection();
  return (
    <SettingsSection title={sections.general}>
      <SettingsRow
        icon="translation"
        iconTone="success"
        label={translationLanguage.label}
        value={languageDisplay(language, messages)}
        namesLanguage
        onPress={() => onOpen('language')}
      />
      <SettingsRow
        icon="language-outline"
        iconTone="info"
        label={appLanguage.label}
        value={appLanguageDisplay({ ...i18n, learningLanguage: language }, messages)}
        namesLanguage
        onPress={() => onOpen('app-language')}
      />
      <SettingsRow
        icon="moon"
        iconTone="accent"
        label={appearance.label}
        value={appearanceLabel(useAppearancePreference(), messages)}
        onPress={() => onOpen('appearance')}
      />
    </SettingsSection>
  );
}
