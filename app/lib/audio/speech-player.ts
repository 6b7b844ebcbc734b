import { resolveSpeechPlaylist, type SpeechRequest } from '@wendle/common/speech-client';
import { mobileRpc } from '@/lib/mobile-rpc';
import { createEmitter } from '@/platform/emitter';
import { audioController } from './audio-controller';
import { isAbortError, reportAudioFailure, speechResolveDiagnostic } from './audio-diagnostics';
import type { AudioState } from './audio-state';
import { warmedSpeechUrl } from './speech-warmup';

export interface SpeechState {
  /** The clip whose address is being looked for. */
  readonly resolvingId: string | null;
  readonly failedId: string | null;
  /** Sound was asked for, and neither paused nor stopped since. */
  readonly wantsToPlay: boolean;
}

/** What a screen shows of its speech. */
export interface SpeechView {
  readonly activeId: string | null;
  readonly loading: boolean;
  readonly playing: boolean;
}

interface SpeechPlayerOptions {
  /** Just before sound starts or goes on. */
  beforePlay: () => void;
  tellFailure: (reason: 'notFound' | 'failed') => void;
}

export type SpeechPlayer = ReturnType<typeof createSpeechPlayer>;

/** Speaks one clip at a time on the shared player; a second tap on a clip cancels, pauses or resumes it. */
export function createSpeechPlayer(owner: string, { beforePlay, tellFailure }: SpeechPlayerOptions) {
  const changes = createEmitter();
  let state: SpeechState = { resolvingId: null, failedId: null, wantsToPlay: false };
  let resolution: AbortController | null = null;
  let playlist: readonly string[] = [];
  let position = 0;

  const change = (next: Partial<SpeechState>) => {
    state = { ...state, ...next };
    changes.emit();
  };

  const cancelResolution = () => {
    resolution?.abort();
    resolution = null;
    // Each page that could speak is told to stop when another screen opens: nothing in it needs drawing for that.
    if (state.resolvingId !== null || state.wantsToPlay) change({ resolvingId: null, wantsToPlay: false });
  };

  const stop = () => {
    cancelResolution();
    playlist = [];
    audioController.stop(owner);
  };

  const fail = (clipId: string | null, reason: 'notFound' | 'failed') => {
    change({ failedId: clipId, wantsToPlay: false });
    tellFailure(reason);
  };

  const start = async (clipId: string, request: SpeechRequest, audioUrl?: string | null) => {
    const attempt = new AbortController();
    const { signal } = attempt;
    resolution = attempt;
    change({ resolvingId: clipId, wantsToPlay: true });
    try {
      const known = (await warmedSpeechUrl(request, audioUrl, signal)) || audioUrl;
      if (signal.aborted) return;
      const found = known ? [known] : await resolveSpeechPlaylist(mobileRpc.app.speech, request, signal);
      if (signal.aborted) return;
      playlist = found.filter((url) => url !== undefined);
      position = 0;
      if (!playlist[0]) throw new Error('The speech service returned no audio URL.');
      audioController.load(owner, playlist[0], { clipId });
    } catch (error) {
      if (signal.aborted || isAbortError(error)) return;
      reportAudioFailure(speechResolveDiagnostic(error, request.kind));
      fail(clipId, isNotFound(error) ? 'notFound' : 'failed');
    } finally {
      if (resolution === attempt) {
        resolution = null;
        change({ resolvingId: null });
      }
    }
  };

  return {
    subscribe: changes.add,
    getState: () => state,
    stop,

    async toggle(clipId: string, request: SpeechRequest, audioUrl?: string | null): Promise<void> {
      change({ failedId: null });
      const { activeId, loading, playing } = speechView(state, audioController.getState(), owner);
      if (clipId !== activeId) {
        stop();
        beforePlay();
        await start(clipId, request, audioUrl);
      } else if (loading) stop();
      else if (playing) {
        change({ wantsToPlay: false });
        audioController.pause(owner);
      } else {
        beforePlay();
        change({ wantsToPlay: true });
        audioController.play(owner);
      }
    },

    /** The player failed on what was loaded. */
    failOn(clipId: string | null): void {
      stop();
      fail(clipId, 'failed');
    },

    onPreempt: cancelResolution,

    onEnd(): void {
      const next = playlist[++position];
      const { clipId } = audioController.getState();
      if (next && clipId !== null) audioController.load(owner, next, { clipId });
      else stop();
    },
  };
}

/** A clip that something else holds up, such as a call, is neither playing nor loading. */
export function speechView(speech: SpeechState, audio: AudioState, owner: string): SpeechView {
  const clipId = audio.owner === owner ? audio.clipId : null;
  const playing = clipId !== null && audio.playing;
  const awaited = clipId !== null && speech.wantsToPlay && !playing && (audio.buffering || !audio.loaded);
  return {
    activeId: clipId ?? speech.resolvingId,
    loading: speech.resolvingId !== null || awaited,
    playing,
  };
}

const isNotFound = (error: unknown): boolean =>
  typeof error === 'object' && error !== null && 'code' in error && error.code === 'NOT_FOUND';
