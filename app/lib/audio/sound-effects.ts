import { useEffect, useEffectEvent } from 'react';
import combo from '@/assets/sfx/combo.wav';
import complete from '@/assets/sfx/complete.wav';
import correct from '@/assets/sfx/correct.wav';
import wrong from '@/assets/sfx/wrong.wav';
import { createSoundPlayer, type SoundPlayer } from '@/platform/audio-player';
import { feedbackSettings } from '@/state/feedback-settings';
import { audioController } from './audio-controller';
import { applyEffectsAudioMode } from './audio-modes';

const assets = { correct, wrong, combo, complete };
const VOLUME = 0.6;

export type SoundEffect = keyof typeof assets;

/** Makes the effects ready while the component is shown, and gives the way to play them. */
export function useSfx(names: readonly SoundEffect[] = []): (name: SoundEffect) => void {
  const key = names.join(',');
  const preload = useEffectEvent(() => preloadSoundEffects(names));
  useEffect(() => {
    if (key !== '') feedbackSettings.load().then(preload);
  }, [key]);
  return playSoundEffect;
}

export function preloadSoundEffects(names: readonly SoundEffect[]): void {
  if (!feedbackSettings.get().sound) return;
  try {
    for (const name of names) playerOf(name);
  } catch {}
}

/** An effect never sounds over narration or speech, and a missed one is not made up for. */
export async function playSoundEffect(name: SoundEffect): Promise<void> {
  if (!feedbackSettings.get().sound || audioController.getState().playing) return;
  audioController.deferSessionRelease();
  try {
    await applyEffectsAudioMode();
    await playerOf(name).playFromStart();
  } catch {}
}

const players = new Map<SoundEffect, SoundPlayer>();

function playerOf(name: SoundEffect): SoundPlayer {
  const player = players.get(name) ?? createSoundPlayer(assets[name], VOLUME);
  players.set(name, player);
  return player;
}
