/*
 * Finds the stroke data of a character, first in the cache on the device and then on the server.
 * Null means that there is none, while a failed, malformed or late answer rejects, so callers can
 * tell "nothing to draw" from "try again". What the server sent is kept as text for the next time.
 */
import { canHaveStrokeData, parseStrokeText, type StrokeData, strokeDataPath } from '@wendle/common';
import type { StrokeCache } from './stroke-cache';

/**
 * Covers the whole load, headers and body, since both happen inside the timed run.
 */
export const STROKE_SOURCE_TIMEOUT_MS = 10_000;

/** What the server sent, and the record that it holds. */
interface StrokeSource {
  data: StrokeData;
  text: string;
}

interface StrokeLoadOptions {
  /** The server that holds the stroke files. */
  origin: string;
  cache: StrokeCache;
}

/** The strokes of a character, or null when nobody has drawn it. A file on the device needs no network. */
export async function loadStrokeData(
  character: string,
  signal: AbortSignal,
  { origin, cache }: StrokeLoadOptions,
): Promise<StrokeData | null> {
  // Spares the cache and the network a lookup for characters that can't have data.
  if (!canHaveStrokeData(character)) return null;
  // A cache that can't be read counts as empty, and the server is asked.
  const kept = await cache.read(character).catch(() => null);
  if (kept) return kept;
  const url = strokeDataUrl(origin, character);
  const source = await withTimeout(signal, STROKE_SOURCE_TIMEOUT_MS, (limited) =>
    loadStrokeSource(url, character, limited),
  );
  // The absence isn't stored, so a later call asks the server again.
  if (!source) return null;
  // Not awaited: the strokes are returned without waiting for the write, and a failed write is
  // ignored.
  cache.write(character, source.text).catch(() => {});
  return source.data;
}

const strokeDataUrl = (origin: string, character: string): string =>
  origin.replace(/\/$/, '') + strokeDataPath(character);

async function loadStrokeSource(
  url: string,
  character: string,
  signal: AbortSignal,
): Promise<StrokeSource | null> {
  const response = await fetch(url, { signal });
  // Must come before the general check, which would turn a missing character into an error.
  if (response.status === 404) return null;
  if (!response.ok) throw new Error(`Stroke data request failed: ${response.status}`);
  // A page in place of the file counts as no data.
  if (!response.headers.get('content-type')?.includes('json')) return null;
  const text = await response.text();
  const data = parseStrokeText(text, character);
  if (!data) throw new Error(`Malformed stroke data: ${character}`);
  return { data, text };
}

function withTimeout<Result>(
  signal: AbortSignal,
  limitMs: number,
  run: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  // The caller's signal can't be aborted from here, so the run gets its own, which both the
  // timeout and the caller's abort set off.
  const inner = new AbortController();
  return new Promise<Result>((resolve, reject) => {
    // Rejects at once without waiting for the run to react; what the run settles with later has no
    // effect.
    const giveUp = (reason: Error) => {
      inner.abort();
      reject(reason);
    };
    const onAbort = () =>
      giveUp(signal.reason instanceof Error ? signal.reason : new Error('Stroke data request aborted'));
    // An abort that already happened fires no event, so it is checked before the run starts.
    if (signal.aborted) return onAbort();
    const timer = setTimeout(() => giveUp(new Error(`Stroke data timed out after ${limitMs} ms`)), limitMs);
    signal.addEventListener('abort', onAbort);
    run(inner.signal)
      .then(resolve, reject)
      .finally(() => {
        // Without this the timer would live on after a finished load, and the listener would stay
        // on the caller's signal.
        clearTimeout(timer);
        signal.removeEventListener('abort', onAbort);
      });
  });
}
