import type { ComponentType } from 'react';
import { reportError } from '@/lib/error-reporting';
import { createEmitter } from '@/platform/emitter';
import { isMissingCode } from '@/platform/later-code';
import { reloadServedApp } from '@/platform/reload-served-app';
import { LAUNCH_HARD_CAP_MS } from './launch/launch-deadlines';

export type ScreenCode<Props> =
  | { status: 'loading' }
  | { status: 'ready'; Screen: ComponentType<Props> }
  /** It may still come, and opens then. */
  | { status: 'unreachable' }
  | { status: 'failed' };

export interface ScreenCodeStore<Props> {
  subscribe: (listener: () => void) => () => void;
  getSnapshot: () => ScreenCode<Props>;
  open: () => Promise<void>;
  retry: () => Promise<void>;
}

/** The code of one screen, loaded once; a failed load may be tried again. */
export function screenCodeStore<Props>(
  load: () => Promise<ComponentType<Props>>,
  atHand: () => ComponentType<Props> | null = () => null,
): ScreenCodeStore<Props> {
  const changes = createEmitter();
  let code: ScreenCode<Props> = { status: 'loading' };
  let loading: Promise<void> | null = null;

  const change = (next: ScreenCode<Props>) => {
    code = next;
    changes.emit();
  };
  const fetchCode = async () => {
    try {
      change({ status: 'ready', Screen: await load() });
    } catch (error) {
      if (isMissingCode(error)) return change({ status: 'unreachable' });
      reportError(error, { source: 'app.errorBoundary' });
      change({ status: 'failed' });
    }
  };
  const open = async () => {
    if (code.status === 'ready') return;
    const timer = setTimeout(() => {
      if (code.status === 'loading') change({ status: 'unreachable' });
    }, LAUNCH_HARD_CAP_MS);
    loading ??= fetchCode().finally(() => {
      loading = null;
    });
    await loading;
    clearTimeout(timer);
  };
  return {
    subscribe: changes.add,
    getSnapshot() {
      // Another screen may have brought it, also after this one had to do without.
      const Screen = code.status !== 'ready' && atHand();
      if (Screen) code = { status: 'ready', Screen };
      return code;
    },
    open,
    async retry() {
      change({ status: 'loading' });
      // What hangs is asked for anew by a new page alone.
      if (loading) await reloadServedApp({ always: true });
      await open();
      if (code.status !== 'ready') await reloadServedApp();
    },
  };
}
