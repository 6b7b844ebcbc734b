/*
 * Turns failures of sound into short errors for the reporter. The two builders each put kind and
 * context into one line of text and end in namedError, which cuts it to length. reportAudioFailure
 * sends the result on, and takes the null that speechResolveDiagnostic gives for a failure not
 * worth a report.
 */
import { reportError } from '@/lib/error-reporting';

const LONGEST_MESSAGE = 400;

/** What went wrong with a sound, short and without the names of files. */
export function reportAudioFailure(failure: Error | null): void {
  if (failure) reportError(failure, { source: 'app.audio' });
}

/** Null when there is nothing to report: the request was cancelled, or the text has no sound. */
export function speechResolveDiagnostic(failure: unknown, kind: string): Error | null {
  const { name, message, code, status } = errorFields(failure);
  if (name === 'AbortError' || code === 'NOT_FOUND') return null;
  // RATE_LIMITED with status 429 becomes " [RATE_LIMITED 429]"; a status without a code is left
  // out.
  const cause = code === undefined ? '' : ` [${code}${status === undefined ? '' : ` ${status}`}]`;
  const report = namedError(name, `speech.resolve kind=${kind}${cause}: ${message}`);
  // A new error carries the stack of the place that built it, so the stack of the first failure is
  // put back.
  if (failure instanceof Error && failure.stack) report.stack = failure.stack;
  return report;
}

export function playbackDiagnostic(owner: string, detail: string, address?: string | null): Error {
  // 'speech:test' gives 'speech'; an owner with nothing before its colon gives 'unknown'.
  const kind = owner.split(':', 1)[0] || 'unknown';
  return namedError(
    'AudioPlaybackError',
    `audio.playback owner=${kind} source=${describeAudioSource(address)}: ${detail}`,
  );
}

export const isAbortError = (failure: unknown): boolean => errorFields(failure).name === 'AbortError';

/** Host and folders of a web address, the bare scheme of any other. */
export function describeAudioSource(address: string | null | undefined): string {
  if (!address) return 'none';
  const [, scheme, host = '', path = address.replace(/[?#].*$/s, '')] =
    /^([a-z][a-z\d+.-]*):\/\/([^/?#]*)([^?#]*)/i.exec(address) ?? [];
  if (scheme && !/^https?$/i.test(scheme)) return `${scheme.toLowerCase()}:`;
  return `${host}${path.split('/').slice(0, -1).join('/')}/…`;
}

function namedError(name: string, message: string): Error {
  const error = new Error(message.slice(0, LONGEST_MESSAGE));
  error.name = name;
  return error;
}

function errorFields(failure: unknown): { name: string; message: string; code?: string; status?: number } {
  // Anything can be thrown, even a string or null, and these have no fields to read.
  if (typeof failure !== 'object' || failure === null) {
    return { name: 'NonErrorThrown', message: String(failure) };
  }
  const {
    name,
    message,
    code,
    status,
  }: { name?: unknown; message?: unknown; code?: unknown; status?: unknown } = failure;
  return {
    name: typeof name === 'string' && name !== '' ? name : 'Error',
    message: typeof message === 'string' ? message : '',
    code: typeof code === 'string' ? code : undefined,
    status: typeof status === 'number' ? status : undefined,
  };
}
