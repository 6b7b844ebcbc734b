/*
 * Turns an article into one narration that can be played, skipped and sought on a player shared
 * with other sounds. The detail yields the tracks, the queue hook plays them in order and keeps
 * the index, and the player's state, read for this owner only, says whether it plays, loads or is
 * paused. A memo joins these into the controls, so a handle acts on the values of its render,
 * while the resume place and the player are read at the moment of the call. The resume place is
 * stored when the article gives way and used when it starts again.
 */
import type { ArticleDetail } from '@wendle/common/contract';
import { useEffect, useMemo, useState } from 'react';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { audioController } from '@/lib/audio/audio-controller';
import type { AudioState } from '@/lib/audio/audio-state';
import { useAudioFailure } from '@/lib/audio/use-audio-failure';
import { useAudioState } from '@/lib/audio/use-audio-state';
import { articleNowPlaying } from './article-now-playing';
import { type AudioTrack, getArticleTracks, getSegmentTracks } from './article-tracks';
import {
  locateFraction,
  type QueueProgress,
  queueProgress,
  queueTimeline,
  tracksSignature,
} from './audio-queue';
import { type PlaybackMode, useAudioQueue } from './use-audio-queue';

/**
 * A segment is idle unless it plays on its own, even while the article reads it.
 */
export type SegmentPlayStatus = 'idle' | 'loading' | 'playing' | 'paused';

/** Through this one handle everything in the reader plays the article. */
export interface ArticleAudioControls {
  /** The narration's owner id on the shared player. */
  readonly owner: string;
  /** Whether there is anything to hear. */
  readonly available: boolean;
  readonly mode: PlaybackMode;
  /**
   * Empty at rest. For a segment on its own it holds just that segment's tracks, and the index
   * counts within them.
   */
  readonly queue: readonly AudioTrack[];
  readonly index: number;
  /**
   * Remains set when another sound takes the player, whereas activeSegmentId becomes null.
   */
  readonly track: AudioTrack | undefined;
  readonly playing: boolean;
  readonly buffering: boolean;
  readonly rate: number;
  readonly looping: boolean;
  /** The segment that plays on its own. */
  readonly segmentPlayback: { segmentId: string; status: Exclude<SegmentPlayStatus, 'idle'> } | null;
  /** The segment now read, playing or paused. */
  readonly activeSegmentId: string | null;
  readonly setRate: (rate: number) => void;
  readonly setLooping: (looping: boolean) => void;
  readonly pause: () => void;
  /** From a segment, else from where the article was left. */
  readonly playArticle: (segmentId?: string) => void;
  readonly toggleArticle: () => void;
  readonly toggleSegment: (segmentId: string) => void;
  readonly skipSegment: (delta: -1 | 1) => void;
  /** To a share of the whole, from 0 to 1. */
  readonly seekToFraction: (fraction: number) => void;
  /**
   * Takes the state as an argument, so a clock can follow the position without new controls for
   * each moment.
   */
  readonly progressAt: (state: AudioState) => QueueProgress;
}

export const PLAYBACK_RATES = [0.75, 1, 1.25, 1.5];

export function useArticleAudio(
  detail: ArticleDetail | null | undefined,
  onArticleFinished: () => void,
): ArticleAudioControls {
  // Rate and looping outlast a change of tracks, since a reset empties only the queue and the
  // resume place.
  const [rate, setRate] = useState(1);
  const [looping, setLooping] = useState(false);
  const tracks = useMemo(() => (detail ? getArticleTracks(detail) : []), [detail]);
  // Compares the tracks by content. A detail fetched again with the same sound must not stop the
  // narration.
  const resetKey = useMemo(() => tracksSignature(tracks), [tracks]);
  const nowPlaying = useMemo(() => (detail ? articleNowPlaying(detail) : null), [detail]);
  const audioQueue = useAudioQueue({ resetKey, looping, rate, onArticleFinished, nowPlaying });
  const { owner, mode, queue, index, resumeIndex, setLive, startTrack } = audioQueue;
  // Reduced to one word, which stays the same while only the position moves.
  const playback = useAudioState((state) => playbackOf(state, owner));

  useAudioFailure(owner, () => {
    // Stores the track that broke off, so the next start goes on there and not at an older place.
    // A segment on its own leaves the article's place as it was.
    audioQueue.keepPlace();
    audioController.stop(owner);
    const { audioFailed, audioFailedDetail } = getMessages().readerScreen.toasts;
    appToast.error(audioFailed, { description: audioFailedDetail });
  });

  const focused = useScreenFocused();
  useEffect(() => {
    // The cleanup pauses when the screen loses focus or goes away. Coming back does not start the
    // sound again.
    if (focused) return () => audioController.pause(owner);
  }, [focused, owner]);

  return useMemo(() => {
    // The queue survives the loss of the player, so having tracks is not enough: the player must
    // still be this owner's.
    const isLoaded = playback !== null && queue.length > 0;
    const soloSegmentId = isLoaded && mode.kind === 'segment' ? mode.segmentId : null;
    // With nothing loaded this is the whole article, so progress and seeking work before the first
    // play.
    const playlist = soloSegmentId === null ? tracks : queue;
    const timeline = queueTimeline(playlist);
    const track = queue[index];

    const startArticle = (trackIndex: number, offsetMs?: number) => {
      if (tracks.length === 0) return;
      // The mode has to be set here, because startTrack keeps the current one. The article's
      // tracks in segment mode would end without telling that the article is finished.
      setLive({ mode: { kind: 'article' } });
      startTrack(tracks, Math.min(trackIndex, tracks.length - 1), offsetMs);
    };
    const playOrPause = () => {
      if (playback === 'playing') audioController.pause(owner);
      else audioController.play(owner);
    };
    // An unknown or undefined id gives -1 from the search and so the first track.
    const firstTrackOf = (segmentId: string | undefined) =>
      Math.max(
        0,
        tracks.findIndex((candidate) => candidate.segmentId === segmentId),
      );

    return {
      owner,
      available: tracks.length > 0,
      mode,
      queue,
      index,
      track,
      playing: playback === 'playing',
      buffering: playback === 'loading',
      rate,
      looping,
      segmentPlayback:
        soloSegmentId === null || !playback ? null : { segmentId: soloSegmentId, status: playback },
      activeSegmentId: (isLoaded && track?.segmentId) || null,
      setLooping,

      setRate(rate) {
        setRate(rate);
        // Changes the sound now playing. The state above carries the rate to tracks loaded later.
        audioController.setRate(owner, rate);
      },

      pause: () => audioController.pause(owner),

      playArticle: (segmentId) =>
        startArticle(segmentId === undefined ? resumeIndex.current : firstTrackOf(segmentId)),

      toggleArticle() {
        // After a failure or another sound the queue is still filled but not loaded, so the track
        // must be loaded anew and not merely played.
        if (isLoaded && mode.kind === 'article') playOrPause();
        else startArticle(resumeIndex.current);
      },

      toggleSegment(segmentId) {
        if (soloSegmentId === segmentId) {
          // A second tap during loading calls the segment off.
          if (playback === 'loading') audioController.stop(owner);
          else playOrPause();
          return;
        }
        const segmentTracks = detail ? getSegmentTracks(detail, segmentId) : [];
        if (segmentTracks.length === 0) return;
        // Going from one lone segment to another keeps the article's place, because the index then
        // belongs to the segment's own queue.
        if (mode.kind === 'article' && queue.length > 0) resumeIndex.current = index;
        setLive({ mode: { kind: 'segment', segmentId } });
        startTrack(segmentTracks, 0);
      },

      skipSegment(delta) {
        // A segment can have several tracks. With tracks s1, s1, s2, a skip forward from either of
        // the first two goes to s2.
        const segmentIds = [...new Set(tracks.map((candidate) => candidate.segmentId))];
        const isArticleQueued = mode.kind === 'article' && queue.length > 0;
        // While the article is not queued, the skip counts from where it was left.
        const current = isArticleQueued ? track : tracks[resumeIndex.current];
        const position = Math.max(0, segmentIds.indexOf(current?.segmentId ?? ''));
        // Clamped to the ends: from the last of three segments, 2 + 1 becomes 2 again, and that
        // segment starts over.
        startArticle(
          firstTrackOf(segmentIds[Math.min(Math.max(0, position + delta), segmentIds.length - 1)]),
        );
      },

      seekToFraction(fraction) {
        if (tracks.length === 0) return;
        if (timeline.known) {
          const place = locateFraction(timeline, playlist, fraction);
          // A segment on its own is sought within itself and keeps its mode.
          if (soloSegmentId === null) startArticle(place.index, place.offsetMs);
          else startTrack(playlist, place.index, place.offsetMs);
          return;
        }
        // Without known lengths the player has to supply the duration. It is read after the start,
        // and while it is still 0 the tap does no more than start the sound.
        if (!isLoaded) startArticle(resumeIndex.current);
        const { durationMs } = audioController.getState();
        if (durationMs > 0) audioController.seek(owner, Math.min(1, Math.max(0, fraction)) * durationMs);
      },

      // The state of another owner is left out, or the position of a foreign sound would count as
      // the article's.
      progressAt: (state) =>
        queueProgress(timeline, queue, index, state.owner === owner && queue.length > 0 ? state : undefined),
    };
  }, [detail, tracks, owner, mode, queue, index, playback, rate, looping, resumeIndex, setLive, startTrack]);
}

/** What the player does for this owner; null when it is not its own. */
function playbackOf(state: AudioState, owner: string): Exclude<SegmentPlayStatus, 'idle'> | null {
  if (state.owner !== owner) return null;
  if (state.playing) return 'playing';
  // A track that has not loaded yet counts as loading, even when nothing is buffering.
  return state.buffering || !state.loaded ? 'loading' : 'paused';
}
