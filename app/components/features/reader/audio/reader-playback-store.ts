import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import type { SpokenSource } from './spoken-key';

interface ReaderPlayback {
  readonly source: SpokenSource;
  readonly activeSegmentId: string | null;
}

/** What is being read out, kept away from the rows of the article until it concerns them. */
export interface ReaderPlaybackStore {
  readonly get: () => ReaderPlayback;
  readonly set: (playback: ReaderPlayback) => void;
  readonly subscribe: (listener: () => void) => () => void;
}

export function createReaderPlaybackStore(initial: ReaderPlayback): ReaderPlaybackStore {
  const changes = createEmitter();
  let current = initial;
  return {
    get: () => current,
    set(playback) {
      const { source, activeSegmentId } = playback;
      if (source === current.source && activeSegmentId === current.activeSegmentId) return;
      current = playback;
      changes.emit();
    },
    subscribe: changes.add,
  };
}

/** One store for the screen's whole life. */
export function useReaderPlaybackStore(
  source: SpokenSource,
  activeSegmentId: string | null,
): ReaderPlaybackStore {
  const [store] = useState(() => createReaderPlaybackStore({ source, activeSegmentId }));
  useLayoutEffect(() => store.set({ source, activeSegmentId }), [store, source, activeSegmentId]);
  return store;
}

export const useIsAudioSegment = (store: ReaderPlaybackStore, segmentId: string): boolean =>
  useSyncExternalStore(store.subscribe, () => store.get().activeSegmentId === segmentId);
