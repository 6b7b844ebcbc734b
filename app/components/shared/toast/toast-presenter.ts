import type { ReactElement } from 'react';
import { monotonicNow } from '@/platform/clock';
import { createEmitter } from '@/platform/emitter';
import type { AppIconName } from '../icon/app-icon';

export interface ToastAction {
  label: string;
  onClick: () => void;
}

export interface PresentedToast {
  id: string;
  title: string;
  description?: string;
  icon: ReactElement | { name: AppIconName; color: string };
  action?: ToastAction;
  /** Still working: the icon turns. */
  busy: boolean;
  /** Interrupts what a screen reader says. */
  urgent: boolean;
  /** Infinity keeps the toast until it is changed or dismissed. */
  durationMs: number;
}

/** A toast that a finger has held stays at least this long after. */
const SHORTEST_REST_MS = 1000;

const changes = createEmitter();
let shown: PresentedToast | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
let endsAt = Number.POSITIVE_INFINITY;

/** The one toast on screen and the time that it has left. */
export const toastPresenter = {
  subscribe: changes.add,

  getShown: (): PresentedToast | null => shown,

  /** Takes the place of the shown toast, and changes it when the id is the same. */
  show(toast: PresentedToast): void {
    shown = toast;
    endAfter(toast.durationMs);
    changes.emit();
  },

  dismiss(id?: string): void {
    if (!shown || (id !== undefined && id !== shown.id)) return;
    shown = null;
    endAfter(Number.POSITIVE_INFINITY);
    changes.emit();
  },

  /** Stops the time while a finger is on the toast; the returned function lets it run on. */
  hold(): () => void {
    const held = shown;
    const rest = endsAt - monotonicNow();
    endAfter(Number.POSITIVE_INFINITY);
    return () => {
      if (held && shown === held) endAfter(Math.max(rest, SHORTEST_REST_MS));
    };
  },
};

function endAfter(durationMs: number): void {
  clearTimeout(timer);
  endsAt = monotonicNow() + durationMs;
  if (Number.isFinite(durationMs)) timer = setTimeout(toastPresenter.dismiss, durationMs);
}
