import { createEmitter } from './emitter';

/** In points, from each side of the page. */
export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

const SIDES = ['top', 'right', 'bottom', 'left'] as const;

const changes = createEmitter();
let insets: Insets = { top: 0, right: 0, bottom: 0, left: 0 };
let watching = false;

/** How far the screen's notch and the system's bars reach into the page. */
export const screenInsets = {
  get: (): Insets => insets,
  subscribe(listener: () => void): () => void {
    if (!watching) watch();
    return changes.add(listener);
  },
};

/** Two corners are as large as the insets beside them. The browser tells their size with a layout that it makes anyway. */
function watch(): void {
  watching = true;
  const start = createCorner('left', 'top');
  const end = createCorner('right', 'bottom');
  const observer = new ResizeObserver(() => {
    const measured = {
      top: start.offsetHeight,
      right: end.offsetWidth,
      bottom: end.offsetHeight,
      left: start.offsetWidth,
    };
    // The first measure comes to everybody, and tells most of them nothing new.
    if (SIDES.every((side) => measured[side] === insets[side])) return;
    insets = measured;
    changes.emit();
  });
  for (const corner of [start, end]) {
    document.body.append(corner);
    observer.observe(corner);
  }
}

function createCorner(across: 'left' | 'right', down: 'top' | 'bottom'): HTMLElement {
  const corner = document.createElement('div');
  Object.assign(corner.style, {
    position: 'fixed',
    visibility: 'hidden',
    width: `env(safe-area-inset-${across})`,
    height: `env(safe-area-inset-${down})`,
  });
  return corner;
}
