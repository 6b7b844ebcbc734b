import type { AccessibilityActionEvent, ViewProps } from 'react-native';

/** What can be done with a piece that a finger would tap or drag. */
export interface PieceActions {
  activate?: () => void;
  moveEarlier?: PieceMove;
  moveLater?: PieceMove;
}

interface PieceMove {
  label: string;
  run: () => void;
}

/** Lets a screen reader do what a finger does. */
export function movableProps({ activate, moveEarlier, moveLater }: PieceActions): ViewProps {
  const moves = { moveEarlier, moveLater };
  return {
    accessible: true,
    accessibilityActions: [
      ...(activate ? [{ name: 'activate' }] : []),
      ...Object.entries(moves).flatMap(([name, move]) => (move ? { name, label: move.label } : [])),
    ],
    onAccessibilityAction({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
      if (actionName === 'activate') activate?.();
      if (actionName === 'moveEarlier') moveEarlier?.run();
      if (actionName === 'moveLater') moveLater?.run();
    },
  };
}
