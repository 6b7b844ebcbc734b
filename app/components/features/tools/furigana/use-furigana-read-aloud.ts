/*
 * Drives the button that speaks one text: it asks the job for a sound address, hands that address
 * to the player and derives the status, quota and blocking reason for the screen. The first toggle
 * goes through the consent gate into prepare; once an address is stored, a toggle from idle plays
 * it directly. Stopping, and leaving the screen, raise a shared counter, so a sound that arrives
 * late is stored but not started. The job itself runs on, so a new toggle joins the run under way.
 */
import { useQueryClient } from '@tanstack/react-query';
import { audioCharacterCount, DEFAULT_AUDIO_VOICE_ID, normalizeAudioText } from '@wendle/common';
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { useRemoteAudio } from '@/components/shared/sound/use-remote-audio';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { rpcErrorInfo } from '@/lib/rpc-error-info';
import { audioGeneratorKey, useAudioAccess } from '../audio/audio-queries';
import { useAiConsentGate } from '../consent/use-ai-consent-gate';
import { createReadAloudJob } from './read-aloud-job';

/** Reads one text aloud; for another text the component that calls this is made anew. */
export function useFuriganaReadAloud(text: string) {
  const texts = useT().toolScreens.furigana;
  const { status: authStatus, user } = useAuthState();
  const userId = authStatus === 'authenticated' ? user?.id : undefined;
  const client = useQueryClient();
  const access = useAudioAccess(userId);
  const consent = useAiConsentGate('audio');
  const player = useRemoteAudio();
  const [preparing, setPreparing] = useState(false);
  const [url, setUrl] = useState<string | null>(null);
  // Number of the newest prepare call. cancel raises it too, so a call that finds another number
  // may no longer play, toast or touch preparing.
  const generation = useRef(0);
  // Made in a state initialiser so that one job lives as long as the component; a job made on each
  // render would lose the request id that lets a repeat get the same sound.
  const [fetchSound] = useState(() =>
    createReadAloudJob({
      generate: (requestId) =>
        mobileRpc.app.audioGenerator.generate({
          text: normalizeAudioText(text),
          voiceId: DEFAULT_AUDIO_VOICE_ID,
          requestId,
        }),
      status: (id) => mobileRpc.app.audioGenerator.status({ id }),
    }),
  );

  const cancel = useCallback(() => {
    generation.current++;
    setPreparing(false);
  }, []);
  // Nothing begins to speak on a screen that has been left.
  useFocusEffect(useCallback(() => cancel, [cancel]));

  const play = (address: string) => player.toggle(address, { authorized: true });

  const prepare = async () => {
    const current = ++generation.current;
    setPreparing(true);
    try {
      const address = await fetchSound();
      // Stored even after a cancel, so the next press plays it without another generate call.
      setUrl(address);
      if (current === generation.current) play(address);
    } catch (error) {
      if (current === generation.current) {
        const isLimited = rpcErrorInfo(error).message === 'AUDIO_GENERATOR_RATE_LIMITED';
        const { readAloudRateLimited, readAloudFailed } = getMessages().toolScreens.furigana;
        appToast.error(isLimited ? readAloudRateLimited : readAloudFailed);
      }
    }
    if (current === generation.current) setPreparing(false);
    // Runs after success and failure alike, since either may have changed the remaining count.
    client.invalidateQueries({ queryKey: audioGeneratorKey(userId) });
  };

  const isPlaying = url !== null && player.activeUrl === url && (player.playing || player.loading);
  const status: AudioStatus = preparing ? 'loading' : isPlaying ? 'playing' : 'idle';

  const stop = () => {
    cancel();
    player.stop();
  };

  const blocked = (): string | null => {
    if (!userId) return texts.readAloudSignInHint;
    if (!access.data) return null;
    const { enabled, maxCharacters, quota } = access.data;
    if (!enabled) return texts.readAloudFailed;
    if (audioCharacterCount(text) > maxCharacters) return texts.readAloudTooLong(maxCharacters);
    // At zero runs left, a sound already fetched or being made stays usable; without either, the
    // button is blocked.
    return quota.remainingCount === 0 && !url && !preparing ? texts.readAloudExhausted : null;
  };

  return {
    status,
    stop,
    toggle() {
      if (status !== 'idle') stop();
      else if (url) play(url);
      else consent.run(prepare);
    },
    /** Why nothing can be read aloud here. */
    blocked: blocked(),
    checking: userId !== undefined && access.isPending,
    quota:
      access.data && !url
        ? texts.readAloudQuota(access.data.quota.remainingCount, access.data.dailyLimit)
        : null,
    consentSheet: consent.sheet,
  };
}
