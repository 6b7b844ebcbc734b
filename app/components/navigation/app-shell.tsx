/*
 * Mounts the app's providers in dependency order, with the one route stack innermost, and starts
 * the work that is needed once per launch. The error boundary divides the tree: what stands
 * outside it stays mounted when drawing fails, while everything inside is replaced by the fallback
 * and built anew on a retry. Further in, the account language bridge holds back its children until
 * the language is known, so the bridges, reporters and routes below it mount later than the shell
 * itself.
 */
import { Stack, useRouter } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { AuthDrawerProvider } from '@/components/features/auth/auth-drawer-provider';
import { GuestMergeBridge } from '@/components/features/auth/guest-merge-bridge';
import { GuestReadingBridge } from '@/components/features/auth/guest-reading-bridge';
import { LearningStateProvider } from '@/components/features/learning/learning-state';
import { NotificationsBridge } from '@/components/features/notifications/notifications-bridge';
import { WidgetSync } from '@/components/features/notifications/widget-sync';
import { ReadingReportsBridge } from '@/components/features/reader/visit/reading-reports-bridge';
import { TargetLanguageProvider } from '@/components/features/settings/target-language-provider';
import { AppUpdateGate } from '@/components/features/updates/app-update-gate';
import { WindowControlsReporter } from '@/components/shared/layout/window-controls';
import { colors } from '@/components/shared/theme/theme';
import { useActiveTheme } from '@/components/shared/theme/use-active-theme';
import { applyAppAudioMode } from '@/lib/audio/audio-modes';
import { AuthStateProvider } from '@/lib/auth-state';
import { LearningLanguageProvider } from '@/lib/learning-language-provider';
import { MobileQueryProvider } from '@/lib/mobile-query-provider';
import { GestureRoot } from '@/platform/gesture-root';
import { SafeArea } from '@/platform/safe-area';
import { feedbackSettings } from '@/state/feedback-settings';
import { launchGate } from '@/state/launch-gate';
import { AccountLanguageBridge } from './account-language-bridge';
import { AppErrorBoundary } from './app-error-boundary';
import { bringNextScreens } from './bring-next-screens';
import { LoadingScreen } from './loading-screen';
import { getOpenPlace } from './open-place';
import { PageFrame } from './page-frame';
import {
  AnalyticsBridge,
  ErrorReportRoute,
  LaunchRouteReporter,
  OpenPlaceReporter,
  PlaceBehindUpdate,
  RequestGateRoute,
  ScreenRouteReporter,
} from './route-reporters';
import { settleStartupFonts } from './startup-fonts';

/** Everything that screens stand on, outermost first, around the one stack of all routes. */
export function AppShell() {
  // Read here only for the status bar, whose content has to contrast with the theme: light on
  // dark, dark on light.
  const theme = useActiveTheme();

  // Runs once for each time the shell is mounted, and not again when the theme changes.
  useEffect(() => {
    // The launch overlay waits for this report; without it, the overlay would stay until its hard
    // cap of 12000 ms. The method is passed without its object, so it must not rely on "this".
    settleStartupFonts().then(launchGate.reportFonts);
    applyAppAudioMode();
    feedbackSettings.load();
    // The returned function is the effect's cleanup: a shell that goes away stops watching the
    // launch gate and cancels a load that is still waiting for an idle moment.
    return bringNextScreens();
  }, []);

  return (
    <GestureRoot style={{ flex: 1 }}>
      <SafeArea>
        <WindowControlsReporter />
        <ErrorReportRoute />
        <RequestGateRoute />
        <AppErrorBoundary>
          <AuthStateProvider>
            <MobileQueryProvider>
              <LearningLanguageProvider>
                <TargetLanguageProvider>
                  <AccountLanguageBridge fallback={<LoadingScreen />}>
                    <AuthDrawerProvider>
                      <LearningStateProvider>
                        <StatusBar style={theme === 'dark' ? 'light' : 'dark'} />
                        <WidgetSync />
                        <NotificationsBridge />
                        <AnalyticsBridge />
                        <GuestMergeBridge />
                        <GuestReadingBridge />
                        <ReadingReportsBridge />
                        <LaunchRouteReporter />
                        <PlaceBehindUpdate />
                        <OpenPlaceReporter />
                        <PageFrame>
                          <AppUpdateGate>
                            <RootStack />
                          </AppUpdateGate>
                        </PageFrame>
                      </LearningStateProvider>
                    </AuthDrawerProvider>
                  </AccountLanguageBridge>
                </TargetLanguageProvider>
              </LearningLanguageProvider>
            </MobileQueryProvider>
          </AuthStateProvider>
        </AppErrorBoundary>
      </SafeArea>
    </GestureRoot>
  );
}

/**
 * Being its own component below the providers, it mounts only once the language bridge lets its
 * children through. React runs the effects of children first, so the stack's own effects have run
 * before the one here.
 */
function RootStack() {
  const router = useRouter();
  // A start at "/" needs nothing. A start at any other place sends one empty update, which adds no
  // parameter but counts as a change.
  useEffect(() => {
    // After a start straight into a screen the router knows the tabs beneath it only once something changes.
    if (getOpenPlace() !== '/') router.setParams({});
  }, [router]);
  // These options are the defaults of all routes, and the layout wraps each screen in a reporter
  // that gets that screen's own route.
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        animation: 'slide_from_right',
        gestureEnabled: true,
        gestureDirection: 'horizontal',
        fullScreenGestureEnabled: true,
        contentStyle: { backgroundColor: colors.app },
      }}
      screenLayout={({ route, children }) => (
        <ScreenRouteReporter route={route}>{children}</ScreenRouteReporter>
      )}
    />
  );
}
