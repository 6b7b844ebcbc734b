import type { LocalizedTexts } from './primitives';

export interface MobileConfig {
  minSupportedVersion: string;
  latestVersion: string;
  storeUrl: string | null;
  android?: {
    minSupportedVersion?: string;
    latestVersion?: string;
    downloadUrl?: string;
    update?: AppUpdatePolicy;
  };
  ios?: { update?: AppUpdatePolicy };
  features: Record<string, true>;
  capabilities: { vocabularyArticles: boolean };
}

/** What a platform's release policy asks of older apps. */
export interface AppUpdatePolicy {
  required: AppRelease | null;
  latest: AppRelease | null;
  prompt: boolean;
  message: LocalizedTexts | null;
}

export interface AppRelease {
  version: string;
  build: number | string | null;
  notes: LocalizedTexts | null;
  apk: ApkAsset | null;
}

/** A package that the app can install by itself. */
export interface ApkAsset {
  url: string;
  /** In bytes. */
  size: number;
  /** In 64 hexadecimal digits. */
  sha256: string;
}
