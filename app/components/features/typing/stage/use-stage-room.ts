import { useKeyboardLeavesLess } from '@/components/shared/keyboard/use-keyboard-inset';
import { useWindowSize } from '@/platform/safe-area';

/** In points. */
const LOW_WINDOW = 500;
const LITTLE_ROOM = 440;

/** A phone held sideways has no room for a word and its tiles below each other. */
export function useLowWindow(): boolean {
  const { width, height } = useWindowSize();
  return height < LOW_WINDOW && width > height;
}

/** The keyboard leaves room for little more than the word and the field. */
export const useLittleRoom = (): boolean => useKeyboardLeavesLess(LITTLE_ROOM);
