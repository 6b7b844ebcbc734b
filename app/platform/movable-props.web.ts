import type { KeyboardEvent, MouseEvent } from 'react';
import type { PieceActions } from './movable-props';

/** The arrows move a piece, Return and the space bar do what a tap does. */
export function movableProps({ activate, moveEarlier, moveLater }: PieceActions): object {
  const keys = new Map([
    ['Enter', activate],
    [' ', activate],
    ['ArrowLeft', moveEarlier?.run],
    ['ArrowUp', moveEarlier?.run],
    ['ArrowRight', moveLater?.run],
    ['ArrowDown', moveLater?.run],
  ]);
  return {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      const act = keys.get(event.key);
      if (!act || event.repeat) return;
      event.preventDefault();
      act();
    },
    onClick(event: MouseEvent) {
      // Of a screen reader; taps are told by the gestures.
      if (event.detail === 0) activate();
    },
  };
}
