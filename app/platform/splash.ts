import * as SplashScreen from 'expo-splash-screen';

/** The system's own start picture; refusals are ignored, since the app shows without it too. */
export async function keepSplash(): Promise<void> {
  try {
    await SplashScreen.preventAutoHideAsync();
  } catch {}
}

export async function hideSplash(): Promise<void> {
  try {
    await SplashScreen.hideAsync();
  } catch {}
}
