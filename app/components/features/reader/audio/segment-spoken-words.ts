import { createEmitter } from '@/platform/emitter';
import { indexSet, NO_SPOKEN_INDEXES, type SpokenWords } from '../word/spoken-words';
import type { ReaderPlaybackStore } from './reader-playback-store';
import { followSpokenWords, parseSpokenKey, spokenKey } from './spoken-key';

/** Follows the narration through one segment. It listens to the player only while a word listens to it. */
export function createSegmentSpokenWords(store: ReaderPlaybackStore, segmentId: string): SpokenWords {
  const changes = createEmitter();
  let listeners = 0;
  let detach = () => {};
  let key = '';
  let words = NO_SPOKEN_INDEXES;
  let sentence = NO_SPOKEN_INDEXES;

  const refresh = (): boolean => {
    const nextKey = spokenKey(store.get().source, segmentId);
    if (nextKey === key) return false;
    key = nextKey;
    const indexes = parseSpokenKey(key);
    words = indexSet(indexes.words);
    sentence = indexSet(indexes.sentence);
    return true;
  };
  const update = () => {
    if (refresh()) changes.emit();
  };
  const attach = () => {
    refresh();
    const follow = () => followSpokenWords(store.get().source, segmentId, update);
    let leaveSound = follow();
    const leaveStore = store.subscribe(() => {
      leaveSound();
      leaveSound = follow();
      update();
    });
    detach = () => {
      leaveStore();
      leaveSound();
    };
  };
  const refreshUnheard = () => {
    if (listeners === 0) refresh();
  };

  return {
    subscribe(listener) {
      if (listeners++ === 0) attach();
      const leave = changes.add(listener);
      return () => {
        leave();
        if (--listeners === 0) detach();
      };
    },
    has(index) {
      refreshUnheard();
      return words.has(index);
    },
    inSentence(index) {
      refreshUnheard();
      return sentence.has(index);
    },
  };
}
