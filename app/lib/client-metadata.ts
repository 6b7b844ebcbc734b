/*
 * Builds the request headers once, when the module loads, and hands out that same object; a
 * version that isAppVersion rejects leaves it empty, so no client header is sent.
 */
import { CLIENT_HEADER, formatClientHeader, isAppVersion } from '@wendle/common';
import { APP_PLATFORM, appBuild, appVersion } from '@/platform/application';

export const APP_VERSION = appVersion();
export const APP_BUILD = appBuild();

const headers: Readonly<Record<string, string>> = isAppVersion(APP_VERSION)
  ? {
      [CLIENT_HEADER]: formatClientHeader({ platform: APP_PLATFORM, version: APP_VERSION, build: APP_BUILD }),
    }
  : {};

/** What every request tells the server of the app. */
export const clientHeaders = (): Readonly<Record<string, string>> => headers;
