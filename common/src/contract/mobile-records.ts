import type { LocalizedTexts } from './primitives';

export interface MobileConfig {
  minSupportedVersion: string;
  latestVersion: string;
  storeUrl: string | null;
  android?: {
    minSupportedVersion?: string;
    latestVersion?: string;
    downloadUrl?: string;
    update?: AppUpdate;
  };
  ios?: { update?: AppUpdate };
  features: Record<string, true>;
  capabilities: { vocabularyArticles: boolean };
}

export interface AppUpdate {
  required: AppRelease | null;
  latest: AppRelease | null;
  prompt: boolean;
  message: LocalizedTexts | null;
}

export interface AppRelease {
  version: string;
  build: number | string | null;
  notes: LocalizedTexts | null;
  /** `sha256` in 64 hexadecimal digits. */
  apk: { url: string; size: number; sha256: string } | null;
}
