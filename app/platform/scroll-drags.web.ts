/** Between two movements of one drag. */
const PAUSE_MS = 200;

/** A browser's scroll view names no drags, only the wheel's and the finger's single movements. */
export function scrollDragProps(onDragStart: () => void) {
  let lastMoveAt = Number.NEGATIVE_INFINITY;
  const onMove = ({ timeStamp }: { timeStamp: number }) => {
    if (timeStamp - lastMoveAt > PAUSE_MS) onDragStart();
    lastMoveAt = timeStamp;
  };
  return { onWheel: onMove, onTouchMove: onMove };
}
