import { cacheRecord } from '@/platform/cache-record';
import { onUncaughtError, onUnhandledRejection } from '@/platform/error-hooks';
import { httpFetch } from '@/platform/http';
import { SITE_ORIGIN } from './build-settings';
import { clientHeaders } from './client-metadata';
import { buildErrorReport, type ErrorReport, type ErrorReportContext, errorSignature } from './error-report';
import { ErrorReportThrottle } from './error-report-throttle';

const throttle = new ErrorReportThrottle();
/** The last fatal report, until the server has it: the app may end before it is sent. */
const pending = cacheRecord('pending-error-report.json');
let route = '';
let installed = false;

export function setErrorReportRoute(pathname: string): void {
  route = pathname;
}

/** Tells the server of an unexpected error. Never throws and never waits. */
export function reportError(thrown: unknown, context: ErrorReportContext): void {
  try {
    const now = Date.now();
    const report = buildErrorReport(
      thrown,
      { ...context, path: context.path || route },
      { isDev: false, now },
    );
    const admitted = throttle.admit(errorSignature(report.source, report.error), now);
    if (!admitted) return;
    if (admitted.repeats > 0) report.repeats = admitted.repeats;
    const text = JSON.stringify(report);
    if (!context.isFatal) {
      send(text).catch(() => {});
      return;
    }
    attempt(() => pending.write(text));
    send(text).then(
      () => attempt(pending.remove),
      () => {},
    );
  } catch {
    // An error report must not become an error itself.
  }
}

/** Catches what nothing else does, and sends what the last run could not. */
export function installErrorReporting(): void {
  if (installed) return;
  installed = true;
  onUncaughtError((error, isFatal) =>
    reportError(error, { source: isFatal ? 'app.fatal' : 'app.global', isFatal }),
  );
  onUnhandledRejection((reason) => reportError(reason, { source: 'app.unhandledRejection' }));
  attempt(flushPendingReport);
}

function flushPendingReport(): void {
  const text = pending.read();
  if (text === null) return;
  pending.remove();
  const report: Partial<ErrorReport> | null = JSON.parse(text);
  if (report?.level === 'error' && typeof report.error?.message === 'string') send(text).catch(() => {});
}

async function send(report: string): Promise<void> {
  const { ok } = await httpFetch(`${SITE_ORIGIN}/api/evlog/ingest`, {
    method: 'POST',
    headers: { ...clientHeaders(), 'Content-Type': 'application/json' },
    body: report,
  });
  if (!ok) throw new Error('The report was not taken');
}

function attempt(work: () => void): void {
  try {
    work();
  } catch {
    // Reporting does without it.
  }
}
