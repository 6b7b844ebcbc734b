import * as Application from 'expo-application';
import Constants from 'expo-constants';

export type AppPlatform = 'android' | 'ios';

/** The platform that this build is for, as the server and the analytics are told. */
export const APP_PLATFORM: AppPlatform = 'android';

/** Whether the build brings widgets for the home screen. */
export const WIDGETS_SUPPORTED = APP_PLATFORM !== 'android';

export const appVersion = (): string | null =>
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? null;

export const appBuild = (): string | null => Application.nativeBuildVersion;

export const installationTime = async (): Promise<Date | null> => Application.getInstallationTimeAsync();
