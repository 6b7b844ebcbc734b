import type { TraceEvent } from './main-thread';
import { openPlainPage, type PlainPage } from './plain-page';

export interface Start {
  address: string;
  /** Names what holds the first text. */
  selector: string;
}

export interface FirstText {
  shownMs: number;
  /** What the page's thread did until then, by the time that it really ran: other programs count little. */
  workMs: number;
}

export interface Device {
  /** How many times slower than this machine's the processor is made. */
  slowdown: number;
  /** How much comes in a second; without it, as much as this machine reads from itself. */
  megabits?: number;
}

/** Opens an address as a newcomer does. */
export function measureFirstText(
  chromium: string,
  start: Start,
  { slowdown, megabits }: Device,
): Promise<FirstText> {
  return withPage(chromium, async (page) => {
    const events: TraceEvent[] = [];
    const traced = new Promise<void>((resolve) =>
      page.onEvent((method, params) => {
        if ('value' in params && Array.isArray(params.value)) events.push(...params.value);
        if (method === 'Tracing.tracingComplete') resolve();
      }),
    );
    await page.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    if (megabits) await slowConnection(page, megabits);
    await page.send('Tracing.start', {
      traceConfig: { includedCategories: ['toplevel', 'blink.user_timing'] },
      transferMode: 'ReportEvents',
    });
    const shownMs = await openUntilShown(page, start);
    await page.send('Tracing.end');
    await traced;

    const shown = events.find(({ name }) => name === 'bench-shown');
    if (!shown) throw new Error('The trace does not tell when the first text was shown');
    const workMs = events
      .filter(
        ({ name, ph, pid, tid, ts }) =>
          name === 'ThreadControllerImpl::RunTask' &&
          ph === 'X' &&
          pid === shown.pid &&
          tid === shown.tid &&
          ts < shown.ts,
      )
      .reduce((sum, { tdur = 0 }) => sum + tdur / 1_000, 0);
    return { shownMs, workMs };
  });
}

async function slowConnection(page: PlainPage, megabits: number): Promise<void> {
  const bytes = (megabits * 1_000_000) / 8;
  await page.send('Network.enable');
  await page.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 40,
    downloadThroughput: bytes,
    uploadThroughput: bytes,
  });
}

/** How many functions run until the first text: each is compiled first. The same on every machine. */
export function countStartFunctions(chromium: string, start: Start): Promise<number> {
  return withPage(chromium, async (page) => {
    await page.send('Profiler.enable');
    await page.send('Profiler.startPreciseCoverage', { callCount: false, detailed: false });
    await openUntilShown(page, start);
    const { result } = await page.send<{
      result: { url: string; functions: { ranges: { count: number }[] }[] }[];
    }>('Profiler.takePreciseCoverage');
    return result
      .filter(({ url }) => url.startsWith('http'))
      .flatMap(({ functions }) => functions)
      .filter(({ ranges }) => ranges[0]?.count).length;
  });
}

async function withPage<Result>(
  chromium: string,
  measure: (page: PlainPage) => Promise<Result>,
): Promise<Result> {
  const page = await openPlainPage(chromium);
  try {
    return await measure(page);
  } finally {
    await page.close();
  }
}

/** Answers the milliseconds from the address until the text had been drawn. */
async function openUntilShown(page: PlainPage, { address, selector }: Start): Promise<number> {
  await page.send('Emulation.setDeviceMetricsOverride', {
    width: 390,
    height: 844,
    deviceScaleFactor: 1,
    mobile: false,
  });
  await page.send('Page.enable');
  await page.send('Page.addScriptToEvaluateOnNewDocument', {
    source: `(${noteWhenShown})(${JSON.stringify(selector)})`,
  });
  await page.send('Page.navigate', { url: address });
  for (;;) {
    const { result } = await page.send<{ result: { value?: number } }>('Runtime.evaluate', {
      expression: 'globalThis.shownAt',
    });
    if (result.value) return result.value;
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}

declare global {
  var shownAt: number;
}

function noteWhenShown(selector: string): void {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    // What the app does after the frame with the text must not count: this task goes before it.
    requestAnimationFrame(() =>
      scheduler.postTask(
        () => {
          performance.mark('bench-shown');
          globalThis.shownAt = performance.now();
        },
        { priority: 'user-blocking' },
      ),
    );
  });
  observer.observe(document, { childList: true, subtree: true });
}
