/*
 * Brings together the reading level, the article filters and the sharing of the app. Level and
 * filters appear only when signed in and take their values from the profile, while the share row
 * is there for guests too. Switches report to onToggle and don't hold their own position.
 */
import type { UserProfile } from '@wendle/common/contract';
import { useT } from '@/i18n';
import { shareAnchorOptions } from '@/lib/share-anchor';
import { shareText } from '@/platform/share';
import { SettingsRow } from '../settings-row';
import { SettingsSection } from '../settings-section';
import { SettingsSwitchRow } from '../settings-switch-row';
import type { SettingsPreferences } from '../use-settings-preferences';
import { LevelRevertRow, useLevelRevert } from './level-revert-row';
import { LevelRow } from './level-row';

interface ContentSectionProps {
  signedIn: boolean;
  profile: UserProfile | null;
  /**
   * Disables both filter switches while true, so neither can be toggled again in the meantime.
   */
  saving: boolean;
  onToggle: SettingsPreferences['toggleProfileSetting'];
}

export function ContentSection({ signedIn, profile, saving, onToggle }: ContentSectionProps) {
  const { sections, recommendedOnly, unreadOnly, share } = useT().settings;
  // articleReadingLevel wins, and the assessed level only fills in for it. Null can mean no level
  // or no profile yet, so LevelRow gets undefined in the second case and shows a dash instead of
  // "untested".
  const level = profile?.articleReadingLevel ?? profile?.assessedJlptLevel ?? null;
  // Called for guests too, as a hook can't depend on a condition; it gets signedIn instead.
  const revert = useLevelRevert(signedIn, level);
  return (
    <SettingsSection title={sections.content}>
      {signedIn && <LevelRow level={profile ? level : undefined} />}
      {revert && <LevelRevertRow revert={revert} />}
      {signedIn && (
        <SettingsSwitchRow
          icon="book-outline"
          iconTone="success"
          label={recommendedOnly}
          checked={profile?.articleRecommendLevel ?? false}
          disabled={saving}
          onToggle={(on) => onToggle('articleRecommendLevel', on)}
        />
      )}
      {signedIn && (
        <SettingsSwitchRow
          icon="eye-outline"
          iconTone="info"
          label={unreadOnly}
          checked={profile?.articleUnreadOnly ?? false}
          disabled={saving}
          onToggle={(on) => onToggle('articleUnreadOnly', on)}
        />
      )}
      <SettingsRow
        icon="share-social-outline"
        label={share.label}
        onPress={(event) => shareText(share.message, shareAnchorOptions(event)).catch(() => {})}
      />
    </SettingsSection>
  );
}
