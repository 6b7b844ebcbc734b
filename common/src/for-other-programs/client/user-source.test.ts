/*
 * Checks how user agent strings are sorted into kinds of client, mostly with agents that match
 * several kinds at once.
 */
import { expect, it } from 'vitest';
import { getUserSourceFromUserAgent } from './user-source';

// The Expo agent also says Mobile and the WendleApp one iPad, yet apps are tested first. Safari on
// an iPad says Mobile too, so tablets must come before phones. The okhttp agent without a platform
// stays unknown.
it.each([
  [undefined, 'unknown'],
  [' okhttp/4.12.0 ', 'unknown'],
  ['WendleMobile/1.4.0 (Android 15) okhttp/4.12.0', 'android-app'],
  ['Expo/56 (Linux; Android 15; Pixel) Mobile', 'android-app'],
  ['Wendle/27 CFNetwork/1568 Darwin/24.0.0', 'ios-app'],
  ['WendleApp (iPad)', 'ios-app'],
  [
    'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) Version/18.0 Mobile/15E148 Safari/604.1',
    'mobile',
  ],
  ['Mozilla/5.0 (iPad; CPU OS 18_0 like Mac OS X) Mobile/15E148 Safari/604.1', 'tablet'],
  ['Mozilla/5.0 (Linux; Android 15) Chrome/130.0 Mobile Safari/537.36', 'mobile'],
  ['Mozilla/5.0 (Linux; Android 15) Chrome/130.0 Safari/537.36', 'tablet'],
  ['MOZILLA/5.0 (X11; LINUX X86_64) FIREFOX/130.0', 'desktop'],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/18.0 Safari/605.1.15', 'desktop'],
  ['curl/8.5.0', 'unknown'],
] as const)('%s is %s', (userAgent, source) => expect(getUserSourceFromUserAgent(userAgent)).toBe(source));
