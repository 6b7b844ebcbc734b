import { type AudioMode, setAudioMode } from '@/platform/audio-player';

let effectsMode = false;
let backgroundPlayback = false;

/** Narration and speech are heard even in silent mode, and take the sound from other apps. */
export function applyAppAudioMode(): void {
  effectsMode = false;
  apply({ playsInSilentMode: true, mixesWithOthers: false, playsInBackground: backgroundPlayback });
}

/** Effects obey silent mode and disturb nobody. */
export async function applyEffectsAudioMode(): Promise<void> {
  if (effectsMode) return;
  effectsMode = true;
  await apply({ playsInSilentMode: false, mixesWithOthers: true, playsInBackground: false });
}

/** After effects, before the app's own voice is heard again. */
export function restoreAppAudioMode(): void {
  if (effectsMode) applyAppAudioMode();
}

export function setBackgroundPlayback(on: boolean): void {
  if (on === backgroundPlayback && !effectsMode) return;
  backgroundPlayback = on;
  applyAppAudioMode();
}

export const isBackgroundPlayback = (): boolean => backgroundPlayback;

/** The sound is heard in whatever mode the device keeps. */
async function apply(mode: AudioMode): Promise<void> {
  try {
    await setAudioMode(mode);
  } catch {}
}
