/*
 * Lists the target languages in a drawer. A press marks its row at once through local state, hands
 * the code to onSelect and closes the drawer if the answer is true. After that the mark follows
 * the `value` prop again.
 */
import type { PrimaryLanguageCode } from '@wendle/common';
import { useState } from 'react';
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
  // Marked at once: what the choice needs may be a while on its way.
  const [chosen, setChosen] = useState<PrimaryLanguageCode | null>(null);
  const choose = async (code: PrimaryLanguageCode, close: () => void) => {
    setChosen(code);
    // Counts on onSelect answering false instead of rejecting: a rejection would skip the next
    // line and leave the mark on this code.
    if (await onSelect(code)) close();
    // Clears only its own mark. If 'fr' is pressed while 'zh' is still on its way, the end of 'zh'
    // finds 'fr' as the latest and leaves it.
    setChosen((latest) => (latest === code ? null : latest));
  };
  return (
    <SettingsDrawer title={title} subtitle={subtitle} visible={visible} onClose={onClose} height={520}>
      {({ close }) => (
        <DrawerOptionGroup label={title}>
          {TARGET_LANGUAGES.map(({ code, nativeName }) => (
            <DrawerOption
              key={code}
              namesLanguage
              selected={code === (chosen ?? value)}
              onPress={() => choose(code, close)}
            >
              {withPackStatus(nativeName, code, messages)}
            </DrawerOption>
          ))}
        </DrawerOptionGroup>
      )}
    </SettingsDrawer>
  );
}
