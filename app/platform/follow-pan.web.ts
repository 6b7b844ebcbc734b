import { isPageEnlarged } from './enlarged-page.web';

/** React's own, or made from a browser's. */
interface PointerPress {
  nativeEvent: PointerEvent;
  currentTarget: Element;
}

export interface Pan {
  /** Looks at the way from the press on, until it tells whether to follow or to leave the finger. */
  decide: (x: number, y: number) => 'follow' | 'leave' | undefined;
  onStart: () => void;
  /** The way counts from where following began. */
  onMove: (x: number, y: number) => void;
  /** Not finished when the system took the finger away. */
  onEnd: (x: number, y: number, finished: boolean) => void;
}

let followsOne = false;

/**
 * Follows the finger or the mouse that has just pressed. Every page has such pans: by the gestures' package each
 * would hold up the first draw.
 */
export function followPan({ nativeEvent: press, currentTarget: view }: PointerPress, pan: Pan): void {
  // Presses in a drawer bubble here, though it lies elsewhere.
  if (!press.isPrimary || press.button !== 0 || !view.contains(press.target as Node)) return;
  if (press.pointerType === 'touch' && isPageEnlarged()) return;
  let start = press;
  let following = false;

  const move = (event: PointerEvent) => {
    const x = event.clientX - start.clientX;
    const y = event.clientY - start.clientY;
    if (following) return pan.onMove(x, y);
    const decision = followsOne ? 'leave' : pan.decide(x, y);
    if (decision === 'leave') stop();
    if (decision !== 'follow') return;
    followsOne = true;
    following = true;
    start = event;
    view.setPointerCapture(event.pointerId);
    pan.onStart();
  };
  const end = (event: PointerEvent) => {
    stop();
    if (!following) return;
    followsOne = false;
    pan.onEnd(event.clientX - start.clientX, event.clientY - start.clientY, event.type === 'pointerup');
  };
  const stop = () => {
    window.removeEventListener('pointermove', move);
    window.removeEventListener('pointerup', end);
    window.removeEventListener('pointercancel', end);
  };
  window.addEventListener('pointermove', move);
  window.addEventListener('pointerup', end);
  window.addEventListener('pointercancel', end);
}
