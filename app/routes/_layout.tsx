/*
 * Puts the app's shell inside the language provider and the launch overlay after it, outside that
 * provider, whose context the overlay therefore can't read.
 */
import { AppShell } from '@/components/navigation/app-shell';
import { LaunchOverlay } from '@/components/navigation/launch/launch-overlay';
import { I18nProvider } from '@/i18n/i18n-provider';

export { ErrorBoundary } from '@/components/navigation/root-error-view';

export const unstable_settings = { initialRouteName: '(tabs)' };

export default function RootLayout() {
  return (
    <>
      <I18nProvider>
        <AppShell />
      </I18nProvider>
      <LaunchOverlay />
    </>
  );
}
