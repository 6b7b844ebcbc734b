/** Props of a scroll view that tell when somebody begins to move it by hand. */
export const scrollDragProps = (onDragStart: () => void) => ({ onScrollBeginDrag: onDragStart });
