/*
 * Offers the choice about analytics as a single switch. useAnalyticsEnabled gives its position,
 * and a toggle is passed to analytics.setChoice as 'on' or 'off', so turning it off is an explicit
 * choice too.
 */
import { useT } from '@/i18n';
import { analytics, useAnalyticsEnabled } from '@/lib/analytics/analytics';
import { SettingsSection } from '../settings-section';
import { SettingsSwitchRow } from '../settings-switch-row';

export function PrivacySection() {
  const { sections, analytics: texts } = useT().settings;
  return (
    <SettingsSection title={sections.privacy}>
      <SettingsSwitchRow
        icon="shield-checkmark-outline"
        iconTone="success"
        label={texts.label}
        value={texts.detail}
        valueLines={5}
        checked={useAnalyticsEnabled()}
        onToggle={(on) => analytics.setChoice(on ? 'on' : 'off')}
      />
    </SettingsSection>
  );
}
