export const USER_SOURCE_TYPES = [
  'mobile',
  'desktop',
  'tablet',
  'ios-app',
  'android-app',
  'unknown',
] as const;

export type UserSource = (typeof USER_SOURCE_TYPES)[number];

/** What kind of client a request came from. The order counts: many agents name several kinds. */
export function getUserSourceFromUserAgent(userAgent: string | null | undefined): UserSource {
  const agent = userAgent?.toLowerCase() ?? '';
  const names = (...markers: readonly string[]) => markers.some((marker) => agent.includes(marker));

  const app = names('wendlemobile', 'wendleapp');
  if ((app || names('okhttp', 'reactnative', 'react-native', 'expo')) && names('android')) {
    return 'android-app';
  }
  if ((app || names('cfnetwork')) && names('ios', 'iphone', 'ipad', 'darwin')) return 'ios-app';
  if (names('ipad', 'tablet', 'playbook', 'silk')) return 'tablet';
  if (names('windows phone', 'iphone', 'ipod', 'mobile')) return 'mobile';
  // A phone's browser says "Mobile" beside "Android".
  if (names('android')) return 'tablet';
  return names('mozilla', 'chrome', 'safari', 'firefox', 'edge', 'opera', 'windows nt', 'macintosh', 'x11')
    ? 'desktop'
    : 'unknown';
}
