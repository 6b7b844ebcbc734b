import { fontFamilies } from '@/components/shared/text/font-families';
import { diagnosticError } from '@/lib/diagnostics';
import { reportError } from '@/lib/error-reporting';
import { isFontLoaded } from '@/platform/fonts';

interface FontWaitOptions {
  families?: readonly string[];
  isLoaded?: (family: string) => boolean;
  timeoutMs?: number;
  intervalMs?: number;
  now?: () => number;
  sleep?: (milliseconds: number) => Promise<void>;
}

export type StartupFontResult =
  | { status: 'ready'; elapsedMs: number }
  | { status: 'timeout'; elapsedMs: number; missing: string[] }
  | { status: 'failed'; elapsedMs: number; message: string };

export const STARTUP_TIMEOUT_MS = 6_000;

export const STARTUP_FONT_FAMILIES = [
  fontFamilies.cjk,
  fontFamilies.cjkMedium,
  fontFamilies.cjkZh,
  fontFamilies.cjkZhMedium,
  fontFamilies.latin,
  fontFamilies.latinMedium,
];

const POLL_INTERVAL_MS = 50;

/** Waits until every family is there, up to a limit. Never fails. */
export async function waitForStartupFonts({
  families = STARTUP_FONT_FAMILIES,
  isLoaded = isFontLoaded,
  timeoutMs = STARTUP_TIMEOUT_MS,
  intervalMs = POLL_INTERVAL_MS,
  now = Date.now,
  sleep = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds)),
}: FontWaitOptions = {}): Promise<StartupFontResult> {
  const start = now();
  for (;;) {
    const elapsedMs = now() - start;
    let missing: string[];
    try {
      missing = families.filter((family) => !isLoaded(family));
    } catch (error) {
      return { status: 'failed', elapsedMs, message: error instanceof Error ? error.message : String(error) };
    }
    if (missing.length === 0) return { status: 'ready', elapsedMs };
    if (elapsedMs >= timeoutMs) return { status: 'timeout', elapsedMs, missing };
    await sleep(Math.max(1, Math.min(intervalMs, timeoutMs - elapsedMs)));
  }
}

export function startupFontDiagnostic(result: StartupFontResult): Error | null {
  const { status, elapsedMs } = result;
  if (status === 'ready') return null;
  if (status === 'failed')
    return diagnosticError(
      'StartupFontFailed',
      `startup.fonts failed after ${elapsedMs}ms: ${result.message}`,
    );
  const missing = result.missing.join(',');
  return diagnosticError(
    'StartupFontTimeout',
    `startup.fonts timeout after ${elapsedMs}ms missing=${missing}`,
  );
}

/** Waits, and reports it when a face didn't come. */
export async function settleStartupFonts(options?: FontWaitOptions): Promise<StartupFontResult> {
  const result = await waitForStartupFonts(options);
  const diagnostic = startupFontDiagnostic(result);
  if (diagnostic) reportError(diagnostic, { source: 'app.startup' });
  return result;
}
