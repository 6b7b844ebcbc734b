import type { ShareOptions } from '@/platform/share';

interface PressEvent {
  nativeEvent?: { target?: unknown };
}

/** Lets the share sheet point at the button that was pressed. In a browser the pressed target is no number. */
export function shareAnchorOptions(event?: PressEvent): ShareOptions | undefined {
  const anchor = event?.nativeEvent?.target;
  return typeof anchor === 'number' && anchor > 0 ? { anchor } : undefined;
}
