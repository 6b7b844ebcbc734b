import { useGlobalSearchParams, usePathname, useSegments, useUnstableGlobalHref } from 'expo-router';
import { type ReactNode, useEffect, useLayoutEffect } from 'react';
import { analytics } from '@/lib/analytics/analytics';
import { useAuthState } from '@/lib/auth-state';
import { setErrorReportRoute } from '@/lib/error-reporting';
import { requestGate } from '@/lib/request-gate';
import { FocusKeeper } from '@/platform/focus-keeper';
import { launchGate } from '@/state/launch-gate';
import { noteOpenPlace } from './open-place';
import { useScreenFocused } from './use-screen-focused';

interface ScreenRoute {
  name: string;
  params?: object;
}

export function ErrorReportRoute() {
  const pathname = usePathname();
  useEffect(() => setErrorReportRoute(pathname), [pathname]);
  return null;
}

export function OpenPlaceReporter() {
  const href = useUnstableGlobalHref();
  useEffect(() => noteOpenPlace(String(href)), [href]);
  return null;
}

export function RequestGateRoute() {
  const pathname = usePathname();
  useLayoutEffect(() => requestGate.setRoute(decodePath(pathname)), [pathname]);
  return null;
}

/**
 * Around each screen, which keeps its focus: the path that the router tells changes only after a new screen's own effects, and a
 * word page must be known before it asks for anything.
 */
export function ScreenRouteReporter({ route, children }: { route: ScreenRoute; children: ReactNode }) {
  const path = `/${route.name.replace(/\[(\w+)\]/g, (_match, name: string) =>
    String(new Map(Object.entries(route.params ?? {})).get(name) ?? ''),
  )}`;
  useLayoutEffect(() => {
    if (path.startsWith('/vocabulary/')) requestGate.setRoute(decodePath(path));
  }, [path]);
  return <FocusKeeper active={useScreenFocused()}>{children}</FocusKeeper>;
}

/** Any page but the home page is content at once; the home pages tell by themselves. */
export function LaunchRouteReporter() {
  const pathname = usePathname();
  useEffect(() => {
    if (pathname !== '/') launchGate.reportContent();
  }, [pathname]);
  return null;
}

export function AnalyticsBridge() {
  const segments = useSegments().join('/');
  const { id, slug, story } = useGlobalSearchParams();
  const { status, user } = useAuthState();
  const userId = status === 'authenticated' ? (user?.id ?? null) : null;

  useEffect(() => {
    const texts = Object.entries({ id, slug, story }).filter(([, value]) => typeof value === 'string');
    analytics.screen(segments.split('/'), Object.fromEntries(texts));
  }, [segments, id, slug, story]);

  useEffect(() => {
    if (status !== 'loading') analytics.setUser(userId);
  }, [status, userId]);
  return null;
}

function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}
