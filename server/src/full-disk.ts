export const isFullDisk = (error: unknown): boolean =>
  error instanceof Error && 'code' in error && CODES.has(error.code);

/**
 * Waits for what is written on the side of an answer, such as a note of what was asked for. On a full disk the answer
 * comes without it, so that learners can go on reading.
 */
export async function noteIfRoom(writing: Promise<unknown>): Promise<void> {
  await writing.catch((error) => {
    if (!isFullDisk(error)) throw error;
  });
}

/** The last one is of the small file that the database keeps beside its log. */
const CODES = new Set<unknown>(['ENOSPC', 'SQLITE_FULL', 'SQLITE_IOERR_SHMSIZE']);
