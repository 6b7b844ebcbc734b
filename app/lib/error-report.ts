/**
 * Turns whatever was thrown into a bounded report and into a signature for telling repeats apart.
 * buildErrorReport normalizes the value, then cuts its stacks to the limits for a release or a
 * development build; errorSignature works on an already normalized error. Neither keeps any state,
 * and the time is passed in.
 */
export type ErrorReportSource =
  | 'app.global'
  | 'app.fatal'
  | 'app.unhandledRejection'
  | 'app.errorBoundary'
  | 'app.rootErrorBoundary'
  | 'app.startup'
  | 'app.update'
  | 'app.audio'
  | 'app.profile'
  | 'app.notifications';

export interface ErrorReportContext {
  source: ErrorReportSource;
  path?: string;
  componentStack?: string;
  isFatal?: boolean;
}

export interface NormalizedError {
  name: string;
  message: string;
  stack?: string;
}

export interface ErrorReport {
  level: 'error';
  source: ErrorReportSource;
  path?: string;
  error: NormalizedError;
  componentStack?: string;
  isFatal?: boolean;
  occurredAt: string;
  /** How many like it were held back since the last one. */
  repeats?: number;
}

interface StackLimits {
  lines: number;
  characters: number;
}

const MESSAGE_LIMIT = 500;
const PATH_LIMIT = 300;
const LIMITS = {
  release: { stack: { lines: 15, characters: 2_000 }, componentStack: { lines: 10, characters: 1_000 } },
  development: { stack: { lines: 200, characters: 8_000 }, componentStack: { lines: 80, characters: 4_000 } },
};

export function normalizeError(thrown: unknown): NormalizedError {
  if (thrown instanceof Error) {
    // An error with an empty message still says something: new TypeError('') gives TypeError.
    const message = (thrown.message || String(thrown)).slice(0, MESSAGE_LIMIT);
    return { name: thrown.name || 'Error', message, ...(thrown.stack ? { stack: thrown.stack } : {}) };
  }
  if (typeof thrown === 'string') return { name: 'Error', message: thrown.slice(0, MESSAGE_LIMIT) };
  return { name: 'NonErrorThrown', message: describe(thrown).slice(0, MESSAGE_LIMIT) };
}

/** The same for a fatal and a harmless occurrence, and for errors that differ below their first frame only. */
export function errorSignature(
  source: ErrorReportSource,
  { name, message, stack = '' }: NormalizedError,
): string {
  // Accepts both common forms of a frame: V8's line that starts with "at", and the fn@file form of
  // JavaScriptCore.
  const frame = stack
    .split('\n')
    .map((line) => line.trim())
    .find((line) => line.startsWith('at ') || line.includes('@'));
  return [source === 'app.fatal' ? 'app.global' : source, name, message, frame ?? ''].join('|');
}

export function buildErrorReport(
  thrown: unknown,
  { source, path, componentStack = '', isFatal }: ErrorReportContext,
  { isDev, now }: { isDev: boolean; now: number },
): ErrorReport {
  const limits = isDev ? LIMITS.development : LIMITS.release;
  const { name, message, stack = '' } = normalizeError(thrown);
  const keptStack = trim(stack, limits.stack);
  // Leading blank lines would otherwise use up some of the ten lines a release keeps.
  const keptComponents = trim(componentStack.replace(/^\s*\n/, ''), limits.componentStack);
  // Empty texts are left out, but an isFatal of false stays; only undefined drops it.
  return {
    level: 'error',
    source,
    ...(path ? { path: path.slice(0, PATH_LIMIT) } : {}),
    error: { name, message, ...(keptStack ? { stack: keptStack } : {}) },
    ...(keptComponents ? { componentStack: keptComponents } : {}),
    ...(isFatal === undefined ? {} : { isFatal }),
    occurredAt: new Date(now).toISOString(),
  };
}

/**
 * Lines are cut first, then characters: fifteen lines of 200 characters make 3,014 with their
 * breaks and end at 2,000 in a release.
 */
const trim = (text: string, { lines, characters }: StackLimits): string =>
  text.split('\n').slice(0, lines).join('\n').slice(0, characters);

function describe(value: unknown): string {
  try {
    // JSON.stringify gives undefined for undefined, functions and symbols, so String steps in.
    return JSON.stringify(value) ?? String(value);
  } catch {
    // Reached by cyclic objects and bigints, for instance: 10n becomes 10.
    return String(value);
  }
}
