import { followPan } from './follow-pan.web';

/*
 * What a finger does on a phone, keys and mouse do in a browser: on a page that was just opened the keys scroll its
 * text, and a row that goes on sideways follows the mouse that drags it.
 */

const SCROLL_KEYS = new Set(['PageDown', 'PageUp', ' ', 'ArrowDown', 'ArrowUp', 'Home', 'End']);
/** In points: less is a click. */
const DRAG_START = 6;

// Keys go to what has the focus, and on a page that was just opened nothing has it.
window.addEventListener('keydown', (event) => {
  if (document.activeElement !== document.body || event.defaultPrevented || !SCROLL_KEYS.has(event.key))
    return;
  const page = findScroller(document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2), 'Y');
  if (!page) return;
  page.tabIndex = -1;
  page.style.outline = 'none';
  page.focus({ preventScroll: true });
});

// Before all others that follow the mouse: what lies inside comes first.
window.addEventListener(
  'pointerdown',
  (press) => {
    const row = press.pointerType === 'mouse' ? findScroller(press.target, 'X') : null;
    if (!row) return;
    let start = 0;
    followPan(
      { nativeEvent: press, currentTarget: row },
      {
        decide(x, y) {
          if (Math.max(Math.abs(x), Math.abs(y)) < DRAG_START) return;
          return Math.abs(x) > Math.abs(y) ? 'follow' : 'leave';
        },
        onStart() {
          start = row.scrollLeft;
        },
        onMove(x) {
          document.getSelection()?.removeAllRanges();
          row.scrollLeft = start - x;
        },
        onEnd() {},
      },
    );
  },
  true,
);

function findScroller(inside: EventTarget | null, axis: 'X' | 'Y'): HTMLElement | null {
  let element = inside instanceof Element ? inside : null;
  for (; element; element = element.parentElement) {
    if (!(element instanceof HTMLElement)) continue;
    const room =
      axis === 'X' ? element.scrollWidth - element.clientWidth : element.scrollHeight - element.clientHeight;
    if (room > 1 && /auto|scroll/.test(getComputedStyle(element)[`overflow${axis}`])) return element;
  }
  return null;
}
