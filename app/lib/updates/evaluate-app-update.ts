import { compareAppVersions, isAppVersion, isAppVersionSupported } from '@wendle/common';
import type { AppRelease, AppUpdatePolicy, MobileConfig } from '@wendle/common/contract';
import { APP_PLATFORM, type AppPlatform } from '@/platform/application';

/** What the server says about the installed app. */
export interface AppUpdateState {
  updateRequired: boolean;
  updateAvailable: boolean;
  /** An update may be offered. */
  promptAvailable: boolean;
  storeUrl: string | null;
  requiredMessage: AppUpdatePolicy['message'];
  latest: AppRelease | null;
}

export interface AppLabel {
  version: string | null;
  /** On Android the package's version code. */
  build: number | string | null;
}

const NOTHING: Omit<AppUpdateState, 'storeUrl'> = {
  updateRequired: false,
  updateAvailable: false,
  promptAvailable: false,
  requiredMessage: null,
  latest: null,
};

export function evaluateAppUpdate(
  config: MobileConfig | undefined,
  version: string | null,
  platform: AppPlatform = APP_PLATFORM,
  build: AppLabel['build'] = null,
): AppUpdateState {
  const { minSupportedVersion, latestVersion, storeUrl } = platformVersions(config, platform);
  if (!config || !version) return { ...NOTHING, storeUrl };
  const policy = platform === 'android' ? config.android?.update : config.ios?.update;
  if (!policy) {
    const updateAvailable =
      isAppVersion(version) && isAppVersion(latestVersion) && compareAppVersions(version, latestVersion) < 0;
    return {
      ...NOTHING,
      updateRequired: !isAppVersionSupported(version, minSupportedVersion),
      updateAvailable,
      storeUrl,
    };
  }
  const installed = { version, build };
  const { required, latest, prompt, message } = policy;
  const updateRequired = isInstalledOlder(platform, installed, required);
  const updateAvailable = isInstalledOlder(platform, installed, latest);
  return {
    updateRequired,
    updateAvailable,
    promptAvailable: prompt && updateAvailable && !updateRequired,
    storeUrl,
    requiredMessage: message,
    latest,
  };
}

export function platformVersions(
  config: MobileConfig | undefined,
  platform: AppPlatform,
): { minSupportedVersion: string; latestVersion: string; storeUrl: string | null } {
  if (platform === 'android') {
    const { minSupportedVersion = '0.0.0', latestVersion = '0.0.0', downloadUrl } = config?.android ?? {};
    return { minSupportedVersion, latestVersion, storeUrl: downloadUrl ?? null };
  }
  const { minSupportedVersion = '0.0.0', latestVersion = '0.0.0', storeUrl = null } = config ?? {};
  return { minSupportedVersion, latestVersion, storeUrl };
}

export const isInstalledOlder = (
  platform: AppPlatform,
  installed: AppLabel,
  target: AppLabel | null,
): boolean => target !== null && compareInstalledToTarget(platform, installed, target) === -1;

/** -1 when the installed one is older; null when the two can't be compared. */
export function compareInstalledToTarget(
  platform: AppPlatform,
  installed: AppLabel,
  target: AppLabel,
): -1 | 0 | 1 | null {
  const codes = platform === 'android' ? [versionCode(installed.build), versionCode(target.build)] : [];
  const [installedCode, targetCode] = codes;
  // Android itself goes by the code, whatever the version says.
  if (typeof installedCode === 'number' && typeof targetCode === 'number')
    return signOf(installedCode - targetCode);
  if (!isAppVersion(installed.version) || !isAppVersion(target.version)) return null;
  const order = signOf(compareAppVersions(installed.version, target.version));
  if (order !== 0 || platform === 'android') return order;
  const builds = [installed.build, target.build].map((build) => String(build ?? '').trim());
  const [installedBuild = '', targetBuild = ''] = builds;
  return builds.every(isAppVersion) ? signOf(compareAppVersions(installedBuild, targetBuild)) : 0;
}

/** Names a release, so that a dismissal holds for it alone. */
export const updateTargetKey = ({ version, build }: Pick<AppRelease, 'version' | 'build'>): string =>
  build === null ? version : `${version}(${build})`;

export const isMobileFeatureEnabled = (config: MobileConfig | undefined, flag: string): boolean =>
  config !== undefined && Object.hasOwn(config.features, flag) && config.features[flag] === true;

function versionCode(build: AppLabel['build']): number | null {
  if (typeof build === 'number') return Number.isSafeInteger(build) && build >= 0 ? build : null;
  const text = build?.trim() ?? '';
  return /^\d{1,10}$/.test(text) ? Number(text) : null;
}

const signOf = (difference: number): -1 | 0 | 1 => (difference < 0 ? -1 : difference > 0 ? 1 : 0);
