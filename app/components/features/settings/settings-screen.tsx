/*
 * Shows the settings panel as a screen, with the sections as its content and the drawers as its
 * footer.
 */
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useT } from '@/i18n';
import { useSettingsPanel } from './use-settings-panel';

export function SettingsScreen() {
  const { title, signedOutSubtitle } = useT().settings;
  const { signedIn, profile, userEmail, sections, drawers } = useSettingsPanel();
  // With || an empty address also falls through to the next source.
  const email = profile?.email || userEmail || undefined;
  return (
    <StackScreen title={title} subtitle={signedIn ? email : signedOutSubtitle} footer={drawers}>
      {sections}
    </StackScreen>
  );
}
