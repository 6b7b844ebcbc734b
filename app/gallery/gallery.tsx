/*
 * Draws a bar of choices for page, theme and language, and below it the chosen page in a scroll
 * view. The address gives the first page and language; after that they live in state, and the
 * address is not written back. The page renders inside the gesture, safe area, language and drawer
 * providers, so its components find the contexts they read. The toaster shares these providers but
 * sits outside the scroll view, so it does not move with the page.
 */
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { DrawerLayerProvider } from '@/components/shared/sheet/drawer-layer';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useActiveTheme } from '@/components/shared/theme/use-active-theme';
import { AppToaster } from '@/components/shared/toast/app-toaster';
import { APP_LOCALES, type AppLocale, I18nContext, MESSAGES, useI18n } from '@/i18n';
import { setColorSchemeChoice } from '@/platform/appearance';
import { SafeArea } from '@/platform/safe-area';
import { galleryPages } from './pages';

/**
 * Read once, when the module loads. Where there is no `location`, the search is undefined, the
 * parameters are empty and every `get` gives null, so the defaults apply.
 */
const address = new URLSearchParams(globalThis.location?.search);

/** The shared components in all their states. `?page=icons&locale=ko` opens a page in a language. */
export function Gallery() {
  // The theme button names the theme that a press leads to, not the current one: while it is dark,
  // the label is "light theme".
  const theme = useActiveTheme();
  const [pageName, setPageName] = useState(address.get('page') ?? 'icons');
  // `find` returns a member of the list or undefined, so an unknown code such as `xx` ends as `en`
  // and never reaches `MESSAGES`.
  const [locale, setLocale] = useState<AppLocale>(
    APP_LOCALES.find((code) => code === address.get('locale')) ?? 'en',
  );
  // Read above the provider below, so this is the outer value. The provider keeps its other fields
  // and replaces `locale` and `messages` together, so that they always agree.
  const i18n = useI18n();
  // A name without an entry gives undefined; the scroll view then stays empty and the bar still
  // works for choosing another page.
  const Page = galleryPages[pageName];

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeArea>
        <I18nContext.Provider value={{ ...i18n, locale, messages: MESSAGES[locale] }}>
          <DrawerLayerProvider>
            <View className="flex-1 bg-app dark:bg-app-dark">
              <View className="flex-row flex-wrap gap-1 border-b border-line px-4 py-2 dark:border-line-dark">
                {Object.keys(galleryPages).map((name) => (
                  <Choice key={name} label={name} on={name === pageName} onPress={() => setPageName(name)} />
                ))}
                <Choice
                  label={theme === 'dark' ? 'light theme' : 'dark theme'}
                  onPress={() => setColorSchemeChoice(theme === 'dark' ? 'light' : 'dark')}
                />
                {APP_LOCALES.map((code) => (
                  <Choice key={code} label={code} on={code === locale} onPress={() => setLocale(code)} />
                ))}
              </View>
              <ScrollView className="flex-1">{Page && <Page />}</ScrollView>
            </View>
            <AppToaster />
          </DrawerLayerProvider>
        </I18nContext.Provider>
      </SafeArea>
    </GestureHandlerRootView>
  );
}

/**
 * `on` draws the line under the current choice. The theme button leaves it out, since it is an
 * action and not one of several values.
 */
function Choice({ label, on = false, onPress }: { label: string; on?: boolean; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} className={cn('px-2 py-1', on && 'border-b border-brand')}>
      <Text className="text-xs text-muted dark:text-muted-dark">{label}</Text>
    </Pressable>
  );
}
