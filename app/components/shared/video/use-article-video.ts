/*
 * Ties the platform's player to React state that controls can draw from. An effect resolves the
 * address, gets headers if asked to, replaces the source and then plays, while the player's events
 * write status, time, duration and end back into state. The returned methods command the player
 * from the values of the last drawing, and retry raises a counter that makes the effect run again.
 */
import { useEffect, useState } from 'react';
import { authorizedMediaHeaders, resolveApiUrl } from '@/lib/mobile-rpc';
import { useVideoPlayer, type VideoPlayer, type VideoStatus } from '@/platform/video-player';

/** Times are in seconds; the duration is 0 until it is known. */
export interface ArticleVideoState {
  player: VideoPlayer;
  status: VideoStatus;
  playing: boolean;
  time: number;
  duration: number;
  rate: number;
  ended: boolean;
  /** Plays or pauses; after the end it starts anew. */
  toggle: () => void;
  seekTo: (time: number) => void;
  seekBy: (seconds: number) => void;
  cycleRate: () => void;
  retry: () => void;
}

export const VIDEO_RATES = [0.75, 1, 1.25, 1.5, 2];

interface VideoOptions {
  /** Whether the server is told who asks. */
  authorized?: boolean;
}

/** Loads a video and starts it. */
export function useArticleVideo(url: string, { authorized = true }: VideoOptions = {}): ArticleVideoState {
  const [status, setStatus] = useState<VideoStatus>('loading');
  const [playing, setPlaying] = useState(false);
  const [time, setTime] = useState(0);
  const [duration, setDuration] = useState(0);
  const [rate, setRate] = useState(1);
  const [ended, setEnded] = useState(false);
  const [attempt, setAttempt] = useState(1);

  const player: VideoPlayer = useVideoPlayer({
    onStatus(next) {
      setStatus(next);
      if (next === 'readyToPlay') setDuration(player.duration);
    },
    onPlaying: setPlaying,
    onTime(now) {
      setTime(now);
      // Keeps the first duration other than 0, and asks the player again at each time event until
      // there is one.
      setDuration((known) => known || player.duration);
    },
    onEnd: () => setEnded(true),
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads the same video again.
  useEffect(() => {
    // Belongs to one run of the effect. The cleanup clears it when the address changes or the
    // component goes, so a late answer neither plays nor reports an error.
    let current = true;
    const load = async () => {
      const uri = resolveApiUrl(url);
      const headers = authorized ? await authorizedMediaHeaders(uri) : undefined;
      if (!current) return;
      await player.replace({ uri, headers });
      if (current) player.play();
    };
    setStatus('loading');
    load().catch(() => {
      if (current) setStatus('error');
    });
    return () => {
      current = false;
    };
  }, [player, url, authorized, attempt]);

  const seekTo = (target: number) => {
    // A duration of 0 means unknown and sets no upper end. With 60 known, 67 becomes 60 and -6
    // becomes 0.
    const reached = Math.min(Math.max(0, target), duration || Number.POSITIVE_INFINITY);
    player.seekTo(reached);
    setTime(reached);
    setEnded(false);
  };

  return {
    player,
    status,
    playing,
    time,
    duration,
    rate,
    ended,
    toggle() {
      if (ended) seekTo(0);
      if (playing && !ended) player.pause();
      else player.play();
    },
    seekTo,
    seekBy: (seconds) => seekTo(time + seconds),
    cycleRate() {
      // At the last rate, 2, the index is 4, and (4 + 1) % 5 leads back to 0.75.
      const next = VIDEO_RATES[(VIDEO_RATES.indexOf(rate) + 1) % VIDEO_RATES.length] ?? 1;
      player.setRate(next);
      setRate(next);
    },
    retry: () => setAttempt(attempt + 1),
  };
}
