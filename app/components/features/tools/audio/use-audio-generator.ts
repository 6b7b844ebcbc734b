/*
 * Holds what the audio screen is editing, the text and the voice, and joins it to the shared job
 * handling of useToolJobs. That hook gets the server calls as small adapters, and its result is
 * returned along with the editing state. Starting a job or opening an old one goes through it
 * first, and the page scrolls up only if that succeeded.
 */
import { useQuery } from '@tanstack/react-query';
import { AUDIO_VOICES, DEFAULT_AUDIO_VOICE_ID } from '@wendle/common';
import type { AudioVoiceChoice } from '@wendle/common/contract';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { getMessages } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useToolJobs } from '../frame/use-tool-jobs';
import { audioGeneratorKey } from './audio-queries';

const server = mobileRpc.app.audioGenerator;

/**
 * Five minutes, during which a screen that opens again uses the cached voices.
 */
const VOICES_FRESH_MS = 300_000;

/** The voices without their samples, until the server has told them. */
const BUILT_IN_VOICES: readonly AudioVoiceChoice[] = AUDIO_VOICES.map((voice) => ({
  ...voice,
  sampleUrl: null,
}));

interface AudioGeneratorOptions {
  initialText: string;
  stopAudio: () => void;
}

export function useAudioGenerator(userId: string, { initialText, stopAudio }: AudioGeneratorOptions) {
  const [text, setText] = useState(initialText);
  const [voiceId, setVoiceId] = useState<string>(DEFAULT_AUDIO_VOICE_ID);
  const scrollRef = useRef<ScrollView>(null);
  const scrollToTop = () => scrollRef.current?.scrollTo({ y: 0, animated: true });

  // The key holds no user id, so all accounts on the device share one cached list.
  const voices = useQuery({
    queryKey: ['audio-voices'],
    queryFn: ({ signal }) => server.voices(undefined, { signal }),
    staleTime: VOICES_FRESH_MS,
  });
  const jobs = useToolJobs({
    key: audioGeneratorKey(userId),
    calls: {
      access: (signal) => server.access(undefined, { signal }),
      // The request id comes from useToolJobs and is added here, so callers of start don't supply
      // one.
      generate: (request: { text: string; voiceId: string }, requestId) =>
        server.generate({ ...request, requestId }),
      detail: (id, signal) => server.detail({ id }, { signal }),
      history: (cursor, signal) => server.history({ cursor }, { signal }),
      remove: (id) => server.delete({ id }),
    },
    // A function, so the message is looked up when it is called, not when the hook runs.
    failedText: () => getMessages().toolScreens.audio.failedToast,
    onLeave: stopAudio,
  });

  // The order matters: members named after the spread replace those of jobs, so callers get the
  // `start` below, which wraps jobs.start.
  return {
    ...jobs,
    text,
    voiceId,
    voices: voices.data ?? BUILT_IN_VOICES,
    scrollRef,
    changeText(next: string) {
      jobs.touch();
      setText(next);
    },
    chooseVoice(id: string) {
      jobs.touch();
      setVoiceId(id);
    },
    async start(normalized: string) {
      if (await jobs.start({ text: normalized, voiceId })) scrollToTop();
    },
    async openHistory(id: string) {
      const job = await jobs.open(id);
      // When no job comes back, the typed text and the chosen voice stay as they were.
      if (!job) return;
      setText(job.input.text);
      setVoiceId(job.input.voiceId);
      scrollToTop();
    },
  };
}
