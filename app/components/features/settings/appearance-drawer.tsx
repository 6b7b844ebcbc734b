/*
 * Lets the user pick an appearance from a radio list in a drawer. The mark comes from
 * useAppearancePreference, and a press hands the new preference to appearancePreference and then
 * closes the drawer. No state is kept here.
 */
import { useT } from '@/i18n';
import {
  APPEARANCE_PREFERENCES,
  appearancePreference,
  useAppearancePreference,
} from '@/state/appearance-preference';
import { DrawerOption, DrawerOptionGroup } from './drawer-option';
import { SettingsDrawer } from './settings-drawer';
import { appearanceLabel } from './settings-values';

export function AppearanceDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const messages = useT();
  const { title, subtitle } = messages.settings.appearance;
  const current = useAppearancePreference();
  return (
    <SettingsDrawer title={title} subtitle={subtitle} visible={visible} onClose={onClose} height={320}>
      {({ close }) => (
        <DrawerOptionGroup label={title}>
          {APPEARANCE_PREFERENCES.map((preference) => (
            <DrawerOption
              key={preference}
              selected={preference === current}
              onPress={() => {
                // Set before closing, and not awaited: the drawer starts to close within the same
                // press, whatever the setter may still have to do.
                appearancePreference.set(preference);
                close();
              }}
            >
              {appearanceLabel(preference, messages)}
            </DrawerOption>
          ))}
        </DrawerOptionGroup>
      )}
    </SettingsDrawer>
  );
}
