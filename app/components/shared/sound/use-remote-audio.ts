/*
 * Connects a screen to the shared audio player for sounds that are fetched by address. `toggle`
 * prepares a source and loads it under this hook's owner, and the player's state then flows back
 * through `mine` into the returned values. Preparing can take a while, so each request has a
 * number, and only the latest may load, report a failure or clear the prepared address.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { getMessages } from '@/i18n';
import { audioController } from '@/lib/audio/audio-controller';
import { useAudioFailure } from '@/lib/audio/use-audio-failure';
import { useAudioOwner } from '@/lib/audio/use-audio-owner';
import { useAudioState } from '@/lib/audio/use-audio-state';
import { authorizedMediaHeaders, resolveApiUrl } from '@/lib/mobile-rpc';
import { appToast } from '../toast/app-toast';

export interface RemoteAudio {
  /** What is loaded or about to be, by the address that was asked for. */
  readonly activeUrl: string | null;
  readonly playing: boolean;
  readonly loading: boolean;
  /** In seconds; -1 until the sound is loaded. */
  readonly currentTime: number;
  readonly duration: number;
  readonly toggle: (url: string, options?: { authorized?: boolean }) => Promise<void>;
  readonly stop: () => void;
}

/** Plays sounds by their addresses on the shared player, one at a time. */
export function useRemoteAudio(): RemoteAudio {
  const owner = useAudioOwner('remote');
  // Null while another owner has the player, so that its sound does not show up here as this
  // screen's.
  const mine = useAudioState((state) => (state.owner === owner ? state : null));
  const [preparedUrl, setPreparedUrl] = useState<string | null>(null);
  const lastRequest = useRef(0);

  // Raising the number makes a pending `toggle` stale: it can finish its wait, but it no longer
  // touches the player or the state.
  const forgetRequest = useCallback(() => {
    lastRequest.current++;
    setPreparedUrl(null);
  }, []);

  const stop = () => {
    forgetRequest();
    audioController.stop(owner);
  };

  const fail = () => {
    stop();
    appToast.error(getMessages().speech.failed);
  };

  const toggle: RemoteAudio['toggle'] = async (url, { authorized = false } = {}) => {
    const state = audioController.getState();
    // The clip is already loaded for this owner, so it pauses or goes on where it stands instead
    // of loading again.
    if (state.owner === owner && state.clipId === url) {
      if (state.playing) audioController.pause(owner);
      else audioController.play(owner);
      return;
    }
    const request = ++lastRequest.current;
    setPreparedUrl(url);
    try {
      const uri = resolveApiUrl(url);
      const source = authorized ? { uri, headers: await authorizedMediaHeaders(uri) } : uri;
      // If A is request 1 and B is asked for while A awaits its headers, the number is 2 when A
      // goes on: A is not loaded and leaves B's prepared address alone.
      if (request === lastRequest.current) audioController.load(owner, source, { clipId: url });
    } catch {
      if (request === lastRequest.current) fail();
    }
    // After a failure `fail` has already raised the number and cleared the address, so this does
    // nothing then.
    if (request === lastRequest.current) setPreparedUrl(null);
  };

  useAudioFailure(owner, fail);

  // The returned function runs when the screen loses focus or goes away. The loaded sound is only
  // paused, so it can be resumed on return.
  useFocusEffect(
    useCallback(
      () => () => {
        forgetRequest();
        audioController.pause(owner);
      },
      [owner, forgetRequest],
    ),
  );

  return {
    activeUrl: mine?.clipId ?? preparedUrl,
    playing: mine?.playing ?? false,
    loading: preparedUrl !== null || (mine !== null && !mine.playing && (mine.buffering || !mine.loaded)),
    currentTime: mine?.loaded ? mine.currentTimeMs / 1000 : -1,
    duration: mine ? mine.durationMs / 1000 : 0,
    toggle,
    stop,
  };
}
