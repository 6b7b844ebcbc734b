/*
 * Offers the interface language as a radio list in a drawer. The options are built from the
 * current messages on every render, and a press runs choose, which waits for setPreference before
 * it closes the drawer.
 */
import { appToast } from '@/components/shared/toast/app-toast';
import { APP_LOCALE_NAMES, APP_LOCALES, type AppLanguagePreference, getMessages, useI18n } from '@/i18n';
import { DrawerOption, DrawerOptionGroup } from './drawer-option';
import { SettingsDrawer } from './settings-drawer';
import { withPackStatus } from './settings-values';

export function AppLanguageDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { messages, preference, setPreference, systemLocale } = useI18n();
  const texts = messages.settings.appLanguage;
  // 'target' and 'system' are preferences rather than locales, so they stand ahead of the rows
  // made from APP_LOCALES. Each value is also the React key of its row and must stay unique.
  const options: { value: AppLanguagePreference; label: string }[] = [
    { value: 'target', label: texts.target },
    { value: 'system', label: texts.systemValue(APP_LOCALE_NAMES[systemLocale]) },
    ...APP_LOCALES.map((locale) => ({
      value: locale,
      label: withPackStatus(APP_LOCALE_NAMES[locale], locale, messages),
    })),
  ];
  const choose = async (value: AppLanguagePreference, close: () => void) => {
    try {
      // A rejection skips close(), so the drawer stays open for another try.
      await setPreference(value);
      close();
    } catch {
      // Read afresh, because `messages` belongs to the render of the press and the language may
      // have changed during the await.
      const { settings, common } = getMessages();
      appToast.error(settings.saveFailed, { description: common.retryLater });
    }
  };
  return (
    <SettingsDrawer
      title={texts.title}
      subtitle={texts.subtitle}
      visible={visible}
      onClose={onClose}
      height={520}
    >
      {({ close }) => (
        <DrawerOptionGroup label={texts.title}>
          {options.map(({ value, label }) => (
            <DrawerOption
              key={value}
              namesLanguage
              selected={value === preference}
              onPress={() => choose(value, close)}
            >
              {label}
            </DrawerOption>
          ))}
        </DrawerOptionGroup>
      )}
    </SettingsDrawer>
  );
}
