/*
 * Finds the focused field through the page's active element and reports its place synchronously,
 * or reports nothing when it lies outside the scroll view's content.
 */
import type { ScrollHost } from './focused-input';

export type { ScrollHost } from './focused-input';

export function measureFocusedInput(
  { view }: ScrollHost,
  onMeasured: (place: { inputY: number; inputHeight: number }) => void,
): void {
  const content: unknown = view.current?.getInnerViewNode();
  const input = document.activeElement;
  if (!(content instanceof HTMLElement) || !input?.matches('input, textarea') || !content.contains(input))
    return;
  // Both tops move together on scrolling, so their difference doesn't change.
  const { top, height } = input.getBoundingClientRect();
  onMeasured({ inputY: top - content.getBoundingClientRect().top, inputHeight: height });
}
