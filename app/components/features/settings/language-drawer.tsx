import type { PrimaryLanguageCode } from '@wendle/common';
import { TARGET_LANGUAGES, useT } from '@/i18n';
import { DrawerOption, DrawerOptionGroup } from './drawer-option';
import { SettingsDrawer } from './settings-drawer';
import { withPackStatus } from './settings-values';

interface LanguageDrawerProps {
  visible: boolean;
  onClose: () => void;
  value: PrimaryLanguageCode;
  /** Tells whether the choice was kept; only then the drawer closes. */
  onSelect: (language: PrimaryLanguageCode) => Promise<boolean>;
}

export function LanguageDrawer({ visible, onClose, value, onSelect }: LanguageDrawerProps) {
  const messages = useT();
  const { title, subtitle } = messages.settings.translationLanguage;
  return (
    <SettingsDrawer title={title} subtitle={subtitle} visible={visible} onClose={onClose} height={520}>
      {({ close }) => (
        <DrawerOptionGroup label={title}>
          {TARGET_LANGUAGES.map(({ code, nativeName }) => (
            <DrawerOption
              key={code}
              selected={code === value}
              onPress={async () => {
                if (await onSelect(code)) close();
              }}
            >
              {withPackStatus(nativeName, code, messages)}
            </DrawerOption>
          ))}
        </DrawerOptionGroup>
      )}
    </SettingsDrawer>
  );
}
