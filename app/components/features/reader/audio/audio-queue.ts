import type { AudioState } from '@/lib/audio/audio-state';
import type { AudioTrack } from './article-tracks';

/** Where each track begins within the whole. */
export interface QueueTimeline {
  /** Whether every length is known, so that a place in the whole can be found. */
  readonly known: boolean;
  readonly offsets: readonly number[];
  readonly totalMs: number;
}

export interface QueueProgress {
  readonly elapsedMs: number;
  readonly totalMs: number;
}

interface QueuePlace {
  readonly index: number;
  /** The track has ended, and nothing goes on from it in the same file. */
  readonly stop: boolean;
}

const CONTIGUITY_TOLERANCE_MS = 350;
/** A position this little before a track's start still belongs to it. */
const RELOCATION_LEAD_MS = 400;
/** Keeps a chosen place from ending its track at once. */
const LOCATED_SEEK_MARGIN_MS = 50;

/** Whether b goes on in the same file where a ends. */
export function isContiguous(a: AudioTrack | undefined, b: AudioTrack | undefined): boolean {
  if (a?.endTimeMs === undefined || b?.startTimeMs === undefined || a.url !== b.url) return false;
  return Math.abs(b.startTimeMs - a.endTimeMs) <= CONTIGUITY_TOLERANCE_MS;
}

/** Changes whenever a file or a slice does. */
export const tracksSignature = (tracks: readonly AudioTrack[]): string =>
  tracks.map(({ url, startTimeMs, endTimeMs }) => [url, startTimeMs, endTimeMs].join('|')).join(';');

/** The first track behind this one that lies in another file. */
export function nextFileIndex(queue: readonly AudioTrack[], index: number): number {
  let next = index + 1;
  while (next < queue.length && queue[next]?.url === queue[index]?.url) next++;
  return next;
}

/** Goes on over the tracks that a position in their common file has passed. */
export function catchUpIndex(queue: readonly AudioTrack[], index: number, positionMs: number): QueuePlace {
  const endMs = queue[index]?.endTimeMs;
  if (endMs === undefined || positionMs < endMs) return { index, stop: false };
  if (!isContiguous(queue[index], queue[index + 1])) return { index, stop: true };
  return catchUpIndex(queue, index + 1, positionMs);
}

/** The track of a position, also after a jump backwards. */
export function relocateIndex(queue: readonly AudioTrack[], index: number, positionMs: number): QueuePlace {
  const startMs = queue[index]?.startTimeMs ?? 0;
  const isBefore = index > 0 && positionMs < startMs - RELOCATION_LEAD_MS;
  return isBefore && isContiguous(queue[index - 1], queue[index])
    ? relocateIndex(queue, index - 1, positionMs)
    : catchUpIndex(queue, index, positionMs);
}

export function queueTimeline(tracks: readonly AudioTrack[]): QueueTimeline {
  let totalMs = 0;
  const offsets = tracks.map(({ durationMs = 0 }) => {
    const offset = totalMs;
    totalMs += durationMs;
    return offset;
  });
  const isOneFile = tracks.length === 1 && tracks[0]?.endTimeMs === undefined;
  const known = tracks.length > 0 && !isOneFile && tracks.every(({ durationMs }) => durationMs !== undefined);
  return { known, offsets, totalMs };
}

/** Without a state nothing of the queue is loaded. */
export function queueProgress(
  { known, offsets, totalMs }: QueueTimeline,
  queue: readonly AudioTrack[],
  index: number,
  state?: Pick<AudioState, 'currentTimeMs' | 'durationMs'>,
): QueueProgress {
  if (!state) return { elapsedMs: 0, totalMs: known ? totalMs : 0 };
  if (!known) return { elapsedMs: state.currentTimeMs, totalMs: state.durationMs };
  const { startTimeMs = 0, durationMs = Number.POSITIVE_INFINITY } = queue[index] ?? {};
  const inTrackMs = Math.min(durationMs, Math.max(0, state.currentTimeMs - startTimeMs));
  return { elapsedMs: (offsets[index] ?? 0) + inTrackMs, totalMs };
}

/** The track and the place in it at a share of the whole. */
export function locateFraction(
  { totalMs }: QueueTimeline,
  tracks: readonly AudioTrack[],
  fraction: number,
): { index: number; offsetMs: number } {
  let restMs = Math.min(1, Math.max(0, fraction)) * totalMs;
  for (const [index, { durationMs = 0 }] of tracks.entries()) {
    if (restMs <= durationMs || index === tracks.length - 1) {
      return { index, offsetMs: Math.max(0, Math.min(restMs, durationMs - LOCATED_SEEK_MARGIN_MS)) };
    }
    restMs -= durationMs;
  }
  return { index: 0, offsetMs: 0 };
}
