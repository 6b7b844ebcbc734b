import { APK_MAX_BYTES, normalizeLocalizedUpdateText, SITE_ORIGIN } from '@wendle/common';
import type { ApkAsset, AppRelease, AppUpdatePolicy, MobileConfig } from '@wendle/common/contract';

/** Everything that the app does by this is decided before anybody signs in: nonsense in it must lock nobody out. */
export function parseMobileConfig(value: unknown): MobileConfig {
  const config = toRecord(value);
  const android = toRecord(config.android);
  return {
    minSupportedVersion: toText(config.minSupportedVersion) ?? '0.0.0',
    latestVersion: toText(config.latestVersion) ?? '0.0.0',
    storeUrl: toText(config.storeUrl),
    android: {
      minSupportedVersion: toText(android.minSupportedVersion) ?? undefined,
      latestVersion: toText(android.latestVersion) ?? undefined,
      downloadUrl: toText(android.downloadUrl) ?? undefined,
      update: parsePolicy(android.update),
    },
    ios: { update: parsePolicy(toRecord(config.ios).update) },
    features: Object.fromEntries(
      Object.entries(toRecord(config.features)).flatMap(([flag, on]) => (on === true ? [[flag, true]] : [])),
    ),
    capabilities: { vocabularyArticles: toRecord(config.capabilities).vocabularyArticles === true },
  };
}

function parsePolicy(value: unknown): AppUpdatePolicy | undefined {
  if (typeof value !== 'object' || value === null) return undefined;
  const { required, latest, prompt, message } = toRecord(value);
  return {
    required: parseRelease(required),
    latest: parseRelease(latest),
    prompt: prompt === true,
    message: normalizeLocalizedUpdateText(toRecord(message)),
  };
}

function parseRelease(value: unknown): AppRelease | null {
  const { version, build, notes, apk } = toRecord(value);
  if (typeof version !== 'string') return null;
  return {
    version,
    build: typeof build === 'number' || typeof build === 'string' ? build : null,
    notes: normalizeLocalizedUpdateText(toRecord(notes)),
    apk: parsePackage(apk),
  };
}

/** Its digest names a file, and its address is fetched: a release with anything else has no package. */
function parsePackage(value: unknown): ApkAsset | null {
  const { url, size, sha256 } = toRecord(value);
  const isWhole =
    typeof url === 'string' &&
    isSafeAddress(url) &&
    typeof size === 'number' &&
    Number.isInteger(size) &&
    size >= 1 &&
    size <= APK_MAX_BYTES &&
    typeof sha256 === 'string' &&
    /^[0-9a-f]{64}$/i.test(sha256);
  return isWhole ? { url, size, sha256 } : null;
}

function isSafeAddress(url: string): boolean {
  try {
    const { protocol, origin } = new URL(url);
    return protocol === 'https:' || (protocol === 'http:' && origin === new URL(SITE_ORIGIN).origin);
  } catch {
    return false;
  }
}

const toText = (value: unknown): string | null => (typeof value === 'string' ? value : null);

const toRecord = (value: unknown): Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null ? { ...value } : {};
