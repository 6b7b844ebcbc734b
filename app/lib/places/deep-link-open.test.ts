/*
 * Checks what opening a link does beyond reading it: where the router is sent, which tab is left
 * waiting and which event is tracked. The parser and the tab slot are the real ones.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { openDeepLink, routeIncomingUrl } from './deep-link-open';
import { takeDeepLinkTab } from './deep-link-tabs';

const { router, track } = vi.hoisted(() => ({
  router: { navigate: vi.fn(), canDismiss: vi.fn(() => true), dismissTo: vi.fn() },
  track: vi.fn(),
}));
vi.mock('expo-router', () => ({ router }));
vi.mock('@/lib/track-today', () => ({ trackToday: track }));
vi.mock('@/lib/auth-state', () => ({ useAuthState: vi.fn() }));

// Forgets the calls but keeps canDismiss answering true, without which dismissTo would not be
// called.
beforeEach(() => vi.clearAllMocks());

it('keeps the tab for the main screen and goes back to it', () => {
  expect(openDeepLink('wendle://blog')).toBe(true);
  expect(router.dismissTo).toHaveBeenCalledWith('/');
  expect(takeDeepLinkTab()).toEqual({ tab: 'index', articlePage: 'blog' });
  expect(openDeepLink('https://example.com')).toBe(false);
});

it('records a started task, without a target that the server would refuse', () => {
  const task = 'src=notification&task=today_article';
  expect(routeIncomingUrl(`wendle://article/fox?${task}&tid=fox`)).toBe('/article/fox');
  expect(track).toHaveBeenLastCalledWith(
    expect.objectContaining({ surface: 'notification', targetId: 'fox' }),
  );
  // One character over the limit for tracking, yet well within the 200 that the parser accepts.
  routeIncomingUrl(`wendle://article/fox?${task}&tid=${'x'.repeat(65)}`);
  expect(track.mock.lastCall?.[0]).not.toHaveProperty('targetId');
  // Without a src nothing is tracked, so the count stays at two.
  routeIncomingUrl('wendle://article/fox?task=today_article');
  expect(track).toHaveBeenCalledTimes(2);
});

it('leaves foreign paths to the router', () => expect(routeIncomingUrl('/settings')).toBe('/settings'));
