import type { Browser, Page } from '@playwright/test';

export interface MainThreadWork {
  /** Until what was waited for stood on the screen. */
  untilShownMs: number;
  /** The longest task from the start on, also after that. */
  longestTaskMs: number;
}

export interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  /** In microseconds, as all times of a trace. */
  ts: number;
  /** Time on the processor; waiting for it doesn't count. */
  tdur?: number;
}

/**
 * What the page's thread does for an action, by the time that it really ran: other programs on the machine
 * count little. The selector names what is waited for.
 */
export async function measureMainThread(
  browser: Browser,
  page: Page,
  selector: string,
  action: () => Promise<unknown>,
  settleMs = 1_500,
): Promise<MainThreadWork> {
  await browser.startTracing(page, { categories: ['toplevel', 'devtools.timeline', 'blink.user_timing'] });
  const shown = page.evaluate(markWhenShown, selector);
  await action();
  await shown;
  await page.waitForTimeout(settleMs);
  const trace = await browser.stopTracing();

  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(trace.toString('utf8'));
  const start = traceEvents.find(({ name }) => name === 'bench-start');
  const end = traceEvents.find(({ name }) => name === 'bench-shown');
  if (!start || !end) throw new Error(`The trace does not tell when ${selector} was shown`);
  const tasks = traceEvents.filter(
    ({ name, ph, pid, tid, ts }) =>
      name === 'ThreadControllerImpl::RunTask' &&
      ph === 'X' &&
      pid === start.pid &&
      tid === start.tid &&
      ts >= start.ts,
  );
  const lengths = (list: TraceEvent[]) => list.map(({ tdur = 0 }) => tdur / 1_000);
  return {
    untilShownMs: lengths(tasks.filter(({ ts }) => ts < end.ts)).reduce((sum, length) => sum + length, 0),
    longestTaskMs: Math.max(0, ...lengths(tasks)),
  };
}

/** Watches the document instead of asking it again and again, which would be work of its own. */
function markWhenShown(selector: string): Promise<void> {
  performance.mark('bench-start');
  return new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(selector)) return;
      observer.disconnect();
      requestAnimationFrame(() =>
        setTimeout(() => {
          performance.mark('bench-shown');
          resolve();
        }),
      );
    });
    observer.observe(document, { childList: true, subtree: true });
  });
}
