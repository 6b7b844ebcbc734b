import Constants from 'expo-constants';

export type AppPlatform = 'android' | 'ios';

export const APP_PLATFORM: AppPlatform = 'android';

export const WIDGETS_SUPPORTED = false;

export const appVersion = (): string | null => Constants.expoConfig?.version ?? null;

export const appBuild = (): string | null => {
  const code = Constants.expoConfig?.android?.versionCode;
  return code === undefined ? null : String(code);
};

const FIRST_START_KEY = 'wendle-first-start';

/** The first start in this browser; noted when the module loads, so that every page counts as a start. */
export const installationTime = async (): Promise<Date | null> => new Date(firstStart);

const firstStart = noteFirstStart();

function noteFirstStart(): number {
  const noted = Number(localStorage.getItem(FIRST_START_KEY));
  if (noted > 0) return noted;
  const now = Date.now();
  try {
    localStorage.setItem(FIRST_START_KEY, String(now));
  } catch {
    // A full or closed storage makes every start a first one.
  }
  return now;
}
