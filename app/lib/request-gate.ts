import { abortError } from '@/platform/http';

/** Lists in the background that would compete with a word page for the connection. */
export const BACKGROUND_RPC_PATHS = [
  '/app/article/list',
  '/app/blog/list',
  '/app/vocabulary/daily',
  '/app/mobile/config',
] as const;

export const REQUEST_GATE_CONCURRENCY = 2;

type Mode = 'free' | 'hold' | 'limit';

interface Waiting {
  start: () => void;
}

const WORD_PAGE = /^\/vocabulary\/[^/]+\/?$/;

export const isBackgroundRpcPath = (path: string): boolean =>
  BACKGROUND_RPC_PATHS.some((background) => path.endsWith(`/api/rpc${background}`));

/** Lets every request through at once, but for background lists while a word page loads its entry. */
export function createRequestGate({ concurrency = REQUEST_GATE_CONCURRENCY } = {}) {
  let route: string | null = null;
  let entrySettled = false;
  let active = 0;
  let held: Waiting[] = [];
  let queued: Waiting[] = [];

  const mode = (): Mode => {
    if (route === null || !WORD_PAGE.test(route)) return 'free';
    return entrySettled ? 'limit' : 'hold';
  };

  const pump = () => {
    const current = mode();
    if (current === 'hold') return;
    queued = [...held, ...queued];
    held = [];
    while (queued.length > 0 && (current === 'free' || active < concurrency)) queued.shift()?.start();
  };

  const fetchCounted = async <Answer>(start: () => Promise<Answer>): Promise<Answer> => {
    active += 1;
    try {
      return await start();
    } finally {
      active -= 1;
      pump();
    }
  };

  return {
    run<Answer>(
      path: string,
      signal: AbortSignal | undefined,
      start: () => Promise<Answer>,
    ): Promise<Answer> {
      if (!isBackgroundRpcPath(path)) return start();
      if (signal?.aborted) return Promise.reject(abortReason(signal));
      return new Promise<Answer>((resolve, reject) => {
        const waiting: Waiting = {
          start: () => {
            signal?.removeEventListener('abort', leave);
            if (signal?.aborted) reject(abortReason(signal));
            else fetchCounted(start).then(resolve, reject);
          },
        };
        const leave = () => {
          held = held.filter((other) => other !== waiting);
          queued = queued.filter((other) => other !== waiting);
          reject(abortReason(signal));
        };
        signal?.addEventListener('abort', leave, { once: true });
        const current = mode();
        if (current === 'free') return waiting.start();
        (current === 'hold' ? held : queued).push(waiting);
        pump();
      });
    },
    setRoute(pathname: string): void {
      if (WORD_PAGE.test(pathname) && pathname !== route) entrySettled = false;
      route = pathname;
      pump();
    },
    /** The word page in front has its entry, or knows that it won't get one. */
    settleEntry(): void {
      entrySettled = true;
      pump();
    },
    snapshot: () => ({ mode: mode(), held: held.length, queued: queued.length, active }),
  };
}

export const requestGate = createRequestGate();

const abortReason = (signal: AbortSignal | undefined): unknown =>
  signal?.reason ?? abortError('Request aborted');
