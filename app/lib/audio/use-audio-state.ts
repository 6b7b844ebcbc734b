import { useRef, useSyncExternalStore } from 'react';
import { audioController } from './audio-controller';
import type { AudioState } from './audio-state';

/** One view of the player's state. The component draws again only when the view is no longer equal. */
export function useAudioState<Value>(
  selector: (state: AudioState) => Value,
  isEqual: (a: Value, b: Value) => boolean = Object.is,
): Value {
  const last = useRef<{ value: Value } | null>(null);
  const select = () => {
    const value = selector(audioController.getState());
    if (!last.current || !isEqual(last.current.value, value)) last.current = { value };
    return last.current.value;
  };
  return useSyncExternalStore(audioController.subscribe, select, select);
}
