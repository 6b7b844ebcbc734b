/*
 * Follows the shared player's state and calls back once when an error appears under this owner; it
 * can call again after the error or the ownership has gone.
 */
import { useEffect, useEffectEvent } from 'react';
import { audioController } from './audio-controller';

/** Tells when the player fails on what this owner loaded. */
export function useAudioFailure(owner: string, onFailure: (clipId: string | null) => void): void {
  const tell = useEffectEvent(onFailure);
  useEffect(() => {
    let failed = false;
    return audioController.subscribe(() => {
      const state = audioController.getState();
      const fails = state.error && state.owner === owner;
      const turned = fails && !failed;
      failed = fails;
      if (turned) tell(state.clipId);
    });
  }, [owner]);
}
