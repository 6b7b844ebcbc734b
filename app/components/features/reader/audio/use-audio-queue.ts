import { type RefObject, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { audioController, type NowPlaying } from '@/lib/audio/audio-controller';
import { useAudioOwner } from '@/lib/audio/use-audio-owner';
import type { AudioTrack } from './article-tracks';
import { nextFileIndex, relocateIndex } from './audio-queue';

/** The article from its first track to its last, or one segment on its own. */
export type PlaybackMode = { kind: 'article' } | { kind: 'segment'; segmentId: string };

interface QueueState {
  readonly mode: PlaybackMode;
  readonly queue: readonly AudioTrack[];
  readonly index: number;
}

interface QueueOptions {
  /** A new key stops and empties the queue. */
  resetKey: string;
  looping: boolean;
  rate: number;
  onArticleFinished: () => void;
  nowPlaying: NowPlaying | null;
}

export interface AudioQueue extends QueueState {
  readonly owner: string;
  /** The article's track from which to go on. */
  readonly resumeIndex: RefObject<number>;
  /** After an interruption the article goes on at the track that it was at. */
  readonly keepPlace: () => void;
  readonly setLive: (change: Partial<QueueState>) => void;
  readonly startTrack: (queue: readonly AudioTrack[], index: number, offsetMs?: number) => void;
}

const EMPTY: QueueState = { mode: { kind: 'article' }, queue: [], index: 0 };

/** Plays tracks one after the other on the shared player, and follows it through the slices of one file. */
export function useAudioQueue(options: QueueOptions): AudioQueue {
  const { resetKey } = options;
  const [shown, setShown] = useState(EMPTY);
  // The player's callbacks may come before the next draw, so they act on these.
  const live = useRef(EMPTY);
  const latest = useRef(options);
  const resumeIndex = useRef(0);
  const finished = useRef(false);
  useLayoutEffect(() => {
    latest.current = options;
  });

  const keepPlace = () => {
    if (live.current.mode.kind === 'article') resumeIndex.current = live.current.index;
  };
  const owner = useAudioOwner('article', {
    onPreempt: keepPlace,
    onStatus({ playing, currentTime }) {
      if (!playing) return;
      const { queue, index } = live.current;
      const place = relocateIndex(queue, index, currentTime * 1000);
      if (place.index !== index) setLive({ index: place.index });
      if (place.stop) goOnAt(place.index + 1);
    },
    onEnd: () => goOnAt(nextFileIndex(live.current.queue, live.current.index)),
  });

  const { empty, setLive, startTrack } = useMemo(() => {
    const show = (state: QueueState) => {
      live.current = state;
      setShown(state);
    };
    const empty = () => show(EMPTY);
    const setLive: AudioQueue['setLive'] = (change) => show({ ...live.current, ...change });
    const startTrack: AudioQueue['startTrack'] = (queue, index, offsetMs = 0) => {
      const track = queue[index];
      if (!track) return;
      setLive({ queue, index });
      const { rate, nowPlaying } = latest.current;
      const clipId = `${track.segmentId}#${index}`;
      const startMs = (track.startTimeMs ?? 0) + offsetMs;
      audioController.load(owner, track.url, { clipId, startMs, rate, nowPlaying });
    };
    return { empty, setLive, startTrack };
  }, [owner]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key is the reason to reset
  useEffect(() => {
    audioController.stop(owner);
    resumeIndex.current = 0;
    finished.current = false;
    empty();
  }, [resetKey, owner, empty]);

  return { ...shown, owner, resumeIndex, keepPlace, setLive, startTrack };

  function goOnAt(index: number): void {
    const { queue, mode } = live.current;
    if (index < queue.length) startTrack(queue, index);
    else if (queue.length === 0) return;
    else if (mode.kind === 'segment') rest();
    else finishArticle();
  }

  function finishArticle(): void {
    const { looping, onArticleFinished } = latest.current;
    if (!finished.current) {
      finished.current = true;
      onArticleFinished();
    }
    if (looping) startTrack(live.current.queue, 0);
    else {
      resumeIndex.current = 0;
      rest();
    }
  }

  function rest(): void {
    audioController.stop(owner);
    empty();
  }
}
