import { isFontLoaded } from '@/platform/fonts';
import { diagnosticError } from './diagnostics';
import { reportError } from './error-reporting';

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

const POLL_INTERVAL_MS = 50;
