import { router, useGlobalSearchParams, usePathname, useSegments, useUnstableGlobalHref } from 'expo-router';
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { analytics } from '@/lib/analytics/analytics';
import { useAuthState } from '@/lib/auth-state';
import { setErrorReportRoute } from '@/lib/error-reporting';
import { requestGate } from '@/lib/request-gate';
import { useAppUpdateState } from '@/lib/updates/use-mobile-config';
import { FocusKeeper } from '@/platform/focus-keeper';
import { launchGate } from '@/state/launch-gate';
import { getOpenPlace, noteOpenPlace } from './open-place';

const HOME = '/';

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

/**
 * While an update is required no screen is there, and the router forgets them: once it's lifted, the last one comes back.
 * Stands before `OpenPlaceReporter`, which finds no place behind an update that is required from the start.
 */
export function PlaceBehindUpdate() {
  const { updateRequired } = useAppUpdateState();
  const place = useRef<string | null>(null);
  useEffect(() => {
    if (updateRequired) {
      place.current = getOpenPlace();
    } else if (place.current !== null) {
      if (place.current !== HOME) router.push(place.current);
      place.current = null;
    }
  }, [updateRequired]);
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
  const focused = useScreenFocused();
  useLayoutEffect(() => {
    if (focused && path.startsWith('/vocabulary/')) requestGate.setRoute(decodePath(path));
  }, [focused, path]);
  return <FocusKeeper active={focused}>{children}</FocusKeeper>;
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
