import * as Application from 'expo-application';
import Constants from 'expo-constants';

/** The platform that the server and the analytics are told. */
export const APP_PLATFORM = 'android';

export const appVersion = (): string | null =>
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? null;

export const appBuild = (): string | null => Application.nativeBuildVersion;

export const installationTime = async (): Promise<Date | null> => Application.getInstallationTimeAsync();
