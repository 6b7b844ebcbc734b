/** How Android packages are named, kept and offered. */
export const ANDROID_MAX_VERSION_CODE = 2_100_000_000;

export const ANDROID_MIN_OS_VERSION = '7.0';

export const ANDROID_DOWNLOAD_PAGE_PATH = '/android';

export const ANDROID_LATEST_APK_PATH = '/android/latest.apk';

export const APK_CONTENT_TYPE = 'application/vnd.android.package-archive';

export const APK_MAX_BYTES = 300 * 1024 * 1024;

export const APK_UPLOAD_PART_BYTES = 10 * 1024 * 1024;

export const APK_R2_PREFIX = 'apps/android/';

export const APK_CACHE_CONTROL = 'public, max-age=31536000, immutable';

declare const process: { readonly env: { readonly ANDROID_SIGNING_CERT_SHA256?: string } };

/** Of the certificate that signs the packages, in upper-case pairs with colons between them. */
export const ANDROID_SIGNING_CERT_SHA256 = process.env.ANDROID_SIGNING_CERT_SHA256 ?? null;

export const apkFileName = (version: string, build: string): string => `wendle-${version}-${build}.apk`;

export const apkObjectKey = (version: string, build: string): string =>
  `${APK_R2_PREFIX}${apkFileName(version, build)}`;
