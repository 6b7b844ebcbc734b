/*
 * Gives a screen one speech player and a view of what it is doing. The player's own state and the
 * shared audio state are merged by `speechView`, and `statusOf` reads that merged view to tell
 * each button how its clip stands.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { getMessages } from '@/i18n';
import {
  createSpeechPlayer,
  type SpeechPlayer,
  type SpeechView,
  speechView,
} from '@/lib/audio/speech-player';
import { useAudioFailure } from '@/lib/audio/use-audio-failure';
import { useAudioOwner } from '@/lib/audio/use-audio-owner';
import { useAudioState } from '@/lib/audio/use-audio-state';
import { appToast } from '../toast/app-toast';
import type { AudioStatus } from './audio-status-icon';

export interface Speech extends SpeechView {
  /** Speaks the clip; the active one is cancelled, paused or resumed. Each clip has an id of the screen's choice. */
  readonly toggle: SpeechPlayer['toggle'];
  readonly stop: () => void;
  readonly statusOf: (clipId: string) => AudioStatus;
}

/** Speaks words and sentences. `onBeforeSpeak` runs just before sound starts or goes on. */
export function useSpeech(onBeforeSpeak: () => void = () => {}): Speech {
  const beforeSpeak = useRef(onBeforeSpeak);
  // Without a dependency list it runs after every render, so the player, which is created once,
  // calls the latest callback and not the first one.
  useLayoutEffect(() => {
    beforeSpeak.current = onBeforeSpeak;
  });
  // These callbacks name `player` before it is declared, so they must not be called until the line
  // below has run; the arrow functions put off the access.
  const owner = useAudioOwner('speech', { onPreempt: () => player.onPreempt(), onEnd: () => player.onEnd() });
  const [player] = useState(() =>
    createSpeechPlayer(owner, {
      beforePlay: () => beforeSpeak.current(),
      // The messages are looked up when the failure happens, not when the player is created.
      tellFailure: (reason) => appToast.error(getMessages().speech[reason]),
    }),
  );
  const speech = useSyncExternalStore(player.subscribe, player.getState);
  const view = useAudioState((audio) => speechView(speech, audio, owner), sameView);
  const { activeId, loading, playing } = view;

  useAudioFailure(owner, player.failOn);
  // Nothing happens on focus: `player.stop` is returned as the cleanup, so speech stops when the
  // screen loses focus.
  useFocusEffect(useCallback(() => player.stop, [player]));

  return {
    ...view,
    toggle: player.toggle,
    stop: player.stop,
    statusOf(clipId) {
      // A failure shows only on a clip that is not active, so one that is tried again shows as
      // loading or playing as soon as it is active.
      if (clipId !== activeId) return clipId === speech.failedId ? 'error' : 'idle';
      if (loading) return 'loading';
      return playing ? 'playing' : 'idle';
    },
  };
}

/**
 * Compares by value, so a newly built view with the same content counts as unchanged. A field
 * added to the view needs a comparison here, or its changes go unnoticed.
 */
const sameView = (a: SpeechView, b: SpeechView): boolean =>
  a.activeId === b.activeId && a.loading === b.loading && a.playing === b.playing;
