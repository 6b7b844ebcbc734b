/*
 * Turns a job id into a playable address and hands it to the shared speech player. Resolved
 * addresses stay in a map for as long as the hook is mounted, while a single abort controller
 * marks the lookup in flight. A press either cancels that lookup or resolves the address and
 * toggles playback, and leaving the screen cancels it too.
 */
import { resolveSpeechAudio, type SpeechRequest } from '@wendle/common/speech-client';
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { sentenceBuilderApi } from './sentence-queries';

export interface SentenceSpeechControl {
  statusOf: (jobId: string) => AudioStatus;
  /** Reads the built text aloud; pressed again it cancels, pauses or goes on. */
  toggle: (jobId: string) => Promise<void>;
  stop: () => void;
}

/** Reads built texts aloud. The sound of each is asked for once. */
export function useSentenceSpeech(): SentenceSpeechControl {
  const speech = useSpeech();
  const addresses = useRef(new Map<string, string>());
  const resolution = useRef<AbortController | null>(null);
  const [resolvingId, setResolvingId] = useState<string | null>(null);

  // Also clears the loading mark, so a cancelled lookup shows the player's own status again.
  const cancel = useCallback(() => {
    resolution.current?.abort();
    resolution.current = null;
    setResolvingId(null);
  }, []);
  // Nothing begins to speak on a screen that was left.
  useFocusEffect(useCallback(() => cancel, [cancel]));

  const addressOf = async (jobId: string): Promise<string | null> => {
    const known = addresses.current.get(jobId);
    if (known) return known;
    const attempt = new AbortController();
    resolution.current = attempt;
    setResolvingId(jobId);
    try {
      const address = await resolveSentenceSpeech(jobId, attempt.signal);
      addresses.current.set(jobId, address);
      // The address is stored even if the lookup was cancelled meanwhile, so the next press can
      // use it at once. Null keeps this press from starting to play.
      return attempt.signal.aborted ? null : address;
    } catch {
      if (!attempt.signal.aborted) appToast.error(getMessages().speech.failed);
      return null;
    } finally {
      // A cancelled lookup may settle after a newer one has begun. Without this check its cleanup
      // would abort the newer one.
      if (resolution.current === attempt) cancel();
    }
  };

  return {
    statusOf: (jobId) => (jobId === resolvingId ? 'loading' : speech.statusOf(clipId(jobId))),
    async toggle(jobId) {
      // Any press during a lookup only cancels it, even a press on another text.
      if (resolution.current) return cancel();
      const address = await addressOf(jobId);
      if (address) await speech.toggle(clipId(jobId), requestFor(jobId), address);
    },
    stop() {
      cancel();
      speech.stop();
    },
  };
}

const clipId = (jobId: string): string => `sentence-builder:${jobId}`;
/**
 * The `text` field carries the job id, not the sentence itself.
 */
const requestFor = (jobId: string): SpeechRequest => ({ kind: 'text', text: jobId });

async function resolveSentenceSpeech(id: string, signal: AbortSignal): Promise<string> {
  const procedures = { ensure: () => sentenceBuilderApi.speech({ id }), status: mobileRpc.app.speech.status };
  const address = await resolveSpeechAudio(procedures, requestFor(id), signal);
  // Ends up in the catch of `addressOf`, which shows the failure message.
  if (!address) throw new Error('The speech service returned no audio URL.');
  return address;
}
