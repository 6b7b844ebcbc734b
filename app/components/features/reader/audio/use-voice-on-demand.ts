import { useEffect, useMemo, useRef } from 'react';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import type { ArticleAudioControls } from './use-article-audio';

interface VoiceRequest {
  /** The chosen voice must be fetched. */
  needed: boolean;
  /** It is time to fetch it unasked. */
  settled: boolean;
  requested: boolean;
  hasData: boolean;
  pending: boolean;
  failed: boolean;
}

export interface VoiceOverlayState {
  enabled: boolean;
  /** Not asked for yet. */
  deferred: boolean;
  loading: boolean;
}

export function voiceOverlayState(voice: VoiceRequest): VoiceOverlayState {
  const enabled = voice.needed && (voice.settled || voice.requested);
  return {
    enabled,
    deferred: voice.needed && !enabled && !voice.hasData,
    loading: voice.needed && enabled && voice.pending && !voice.failed,
  };
}

interface VoiceOnDemand {
  deferred: boolean;
  loading: boolean;
  request: () => void;
}

/**
 * Holds back a wish to play until the chosen voice is there, and then fulfils it. Whoever pauses or leaves
 * meanwhile has dropped it: the voice would start over a word that is being looked up, or on another screen.
 */
export function useVoiceOnDemand(
  audio: ArticleAudioControls,
  { deferred, loading, request }: VoiceOnDemand,
): ArticleAudioControls {
  const wish = useRef<((audio: ArticleAudioControls) => void) | null>(null);
  const focused = useScreenFocused();

  useEffect(() => {
    if (!focused) wish.current = null;
    if (!wish.current || deferred || loading) return;
    const fulfil = wish.current;
    wish.current = null;
    fulfil(audio);
  });

  return useMemo(() => {
    if (!deferred && !loading) return audio;
    const holdBack = (action: (audio: ArticleAudioControls) => void) => {
      wish.current = action;
      request();
    };
    return {
      ...audio,
      pause() {
        wish.current = null;
        audio.pause();
      },
      toggleArticle: () => holdBack((ready) => ready.toggleArticle()),
      toggleSegment: (segmentId) => holdBack((ready) => ready.toggleSegment(segmentId)),
      playArticle: (segmentId) => holdBack((ready) => ready.playArticle(segmentId)),
      // Begun in the voice that is there, it would be cut off by the one that comes.
      skipSegment: (delta) => holdBack((ready) => ready.skipSegment(delta)),
    };
  }, [audio, deferred, loading, request]);
}
