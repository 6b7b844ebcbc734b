import type { KeyboardEvent, MouseEvent } from 'react';
import type { PieceActions } from './movable-props';

/** The arrows move a piece. */
export function movableProps({ activate, moveEarlier, moveLater }: PieceActions): object {
  const moves = new Map([
    ['ArrowLeft', moveEarlier],
    ['ArrowUp', moveEarlier],
    ['ArrowRight', moveLater],
    ['ArrowDown', moveLater],
  ]);
  return {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      if (!event.repeat) moves.get(event.key)?.run();
      // The gestures take Return and the space bar for taps: no click may follow.
      if (moves.has(event.key) || event.key === 'Enter' || event.key === ' ') event.preventDefault();
    },
    onClick(event: MouseEvent) {
      // Of a screen reader; a finger's taps are told by the gestures.
      if (event.detail === 0) activate?.();
    },
  };
}
