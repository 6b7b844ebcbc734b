export const CLIENT_HEADER = 'x-wendle-client';

/** The interface's locale, told when an answer may lead to a mail. */
export const LOCALE_HEADER = 'x-wendle-locale';

export const CLIENT_PLATFORMS = ['ios', 'android'] as const;

export type ClientPlatform = (typeof CLIENT_PLATFORMS)[number];

export interface ClientDescription {
  platform: ClientPlatform;
  version: string;
  build?: string | null;
}

const APP_VERSION_PATTERN = /^\d{1,6}(?:\.\d{1,6}){0,3}$/;
const BUILD_LABEL_PATTERN = /^[A-Za-z0-9.-]{1,32}$/;
const HEADER_PATTERN = /^(ios|android)\/(\d{1,6}(?:\.\d{1,6}){0,3})(?:\(([A-Za-z0-9.-]{1,32})\))?$/;

export function formatClientHeader({ platform, version, build }: ClientDescription): string {
  return `${platform}/${version}${build && BUILD_LABEL_PATTERN.test(build) ? `(${build})` : ''}`;
}

export function parseClientHeader(
  value: string | null | undefined,
): { platform: ClientPlatform; version: string; build: string | null } | null {
  const [, platform, version, build = null] = HEADER_PATTERN.exec(value?.trim() ?? '') ?? [];
  return (platform === 'ios' || platform === 'android') && version ? { platform, version, build } : null;
}

export const isAppVersion = (value: unknown): value is string =>
  typeof value === 'string' && APP_VERSION_PATTERN.test(value);

/** Below, at or above 0 as the first version is older than, equal to or newer than the second. */
export function compareAppVersions(first: string, second: string): number {
  const one = readGroups(first);
  const other = readGroups(second);
  for (let index = 0; index < Math.max(one.length, other.length); index += 1) {
    const difference = (one[index] ?? 0) - (other[index] ?? 0);
    if (difference !== 0) return Math.sign(difference);
  }
  return 0;
}

/** A version that can't be read never locks anyone out. */
export const isAppVersionSupported = (installed: unknown, minimum: unknown): boolean =>
  !isAppVersion(installed) || !isAppVersion(minimum) || compareAppVersions(installed, minimum) >= 0;

function readGroups(version: string): number[] {
  if (!isAppVersion(version)) throw new RangeError(`Invalid app version: ${version}`);
  return version.split('.').map(Number);
}
