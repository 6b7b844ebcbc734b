import { useWindowSize } from '@/platform/safe-area';
import { useKeyboardInset } from '../keyboard/use-keyboard-inset';

/** In points. */
const HEAD_ROOM = 300;

/** Whether a drawer has room for its title. Above the keyboard of a phone on its side, only the fields show. */
export function useHeadRoom(visible: boolean): boolean {
  const { height } = useWindowSize();
  const covered = useKeyboardInset(visible).target;
  return covered === 0 || height - covered >= HEAD_ROOM;
}
