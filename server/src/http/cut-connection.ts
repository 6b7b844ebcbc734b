/** Whether the caller went away in the middle: nothing is wrong here, and nobody waits for an answer. */
export function isCutConnection(error: unknown): boolean {
  return error instanceof Error && 'code' in error && CODES.has(error.code);
}

const CODES = new Set<unknown>(['ECONNRESET', 'EPIPE', 'ERR_STREAM_PREMATURE_CLOSE']);
