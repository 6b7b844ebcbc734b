import { resolveApiUrl } from '@/lib/mobile-rpc';
import { canHaveStrokeData, parseStrokeText, type StrokeData, strokeDataPath } from './stroke-data';

export const STROKE_SOURCE_TIMEOUT_MS = 10_000;

/** The strokes of a character, or null when nobody has drawn it. */
export async function loadStrokeData(character: string, signal: AbortSignal): Promise<StrokeData | null> {
  if (!canHaveStrokeData(character)) return null;
  return withTimeout(signal, STROKE_SOURCE_TIMEOUT_MS, async (limited) => {
    const response = await fetch(resolveApiUrl(strokeDataPath(character)), { signal: limited });
    if (response.status === 404) return null;
    if (!response.ok) throw new Error(`Stroke data request failed: ${response.status}`);
    // A page in place of the file counts as no data.
    if (!response.headers.get('content-type')?.includes('json')) return null;
    const data = parseStrokeText(await response.text(), character);
    if (!data) throw new Error(`Malformed stroke data: ${character}`);
    return data;
  });
}

function withTimeout<Result>(
  signal: AbortSignal,
  limitMs: number,
  run: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const inner = new AbortController();
  return new Promise<Result>((resolve, reject) => {
    const giveUp = (reason: Error) => {
      inner.abort();
      reject(reason);
    };
    const onAbort = () =>
      giveUp(signal.reason instanceof Error ? signal.reason : new Error('Stroke data request aborted'));
    if (signal.aborted) return onAbort();
    const timer = setTimeout(() => giveUp(new Error(`Stroke data timed out after ${limitMs} ms`)), limitMs);
    signal.addEventListener('abort', onAbort);
    run(inner.signal)
      .then(resolve, reject)
      .finally(() => {
        clearTimeout(timer);
        signal.removeEventListener('abort', onAbort);
      });
  });
}
