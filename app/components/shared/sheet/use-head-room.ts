import { useKeyboardLeavesLess } from '../keyboard/use-keyboard-inset';

/** In points. */
const HEAD_ROOM = 300;

/** Whether a drawer has room for its title. Above the keyboard of a phone on its side, only the fields show. */
export const useHeadRoom = (visible: boolean): boolean => !useKeyboardLeavesLess(HEAD_ROOM, visible);
