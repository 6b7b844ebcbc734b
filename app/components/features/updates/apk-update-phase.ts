/*
 * Holds the phases of a package update and the rules for moving between them, free of side
 * effects. The reducer takes what the download reports and ignores steps that come too late for
 * the current phase. Errors are reduced to a short reason, which later selects the text shown.
 */
import { ApkChecksumError, ApkStorageError, ApkVerifyError } from '@/lib/updates/apk-errors';

export type ApkFailure = 'download' | 'storage' | 'checksum' | 'verify' | 'memory' | 'install';

/** How far the update of one package is. */
export type ApkUpdatePhase =
  | { kind: 'idle' }
  /** The share is null while the whole isn't known. */
  | { kind: 'downloading'; percent: number | null }
  | { kind: 'verifying' }
  | { kind: 'ready'; fileUri: string }
  | { kind: 'failed'; reason: ApkFailure };

export type ApkUpdateAction =
  | { type: 'start' }
  | { type: 'progress'; bytesWritten: number; totalBytes: number }
  | { type: 'verifying' }
  | { type: 'downloaded'; fileUri: string }
  | { type: 'cancelled' }
  | { type: 'failed'; reason: ApkFailure };

export const APK_UPDATE_IDLE: ApkUpdatePhase = { kind: 'idle' };

export function apkUpdateReducer(phase: ApkUpdatePhase, action: ApkUpdateAction): ApkUpdatePhase {
  switch (action.type) {
    case 'start':
      return { kind: 'downloading', percent: null };
    case 'progress': {
      // Progress that arrives after verifying, a failure or a cancel must not bring the download
      // back.
      if (phase.kind !== 'downloading') return phase;
      const percent = downloadPercent(action.bytesWritten, action.totalBytes);
      // Many reports fall within the same percent. Returning the same object lets React skip the
      // render.
      return percent === phase.percent ? phase : { kind: 'downloading', percent };
    }
    case 'verifying':
      // Ready and failed stand: a late report doesn't undo an outcome.
      return phase.kind === 'downloading' || phase.kind === 'idle' ? { kind: 'verifying' } : phase;
    case 'downloaded':
      return { kind: 'ready', fileUri: action.fileUri };
    case 'cancelled':
      return APK_UPDATE_IDLE;
    case 'failed':
      return { kind: 'failed', reason: action.reason };
  }
}

export const isApkUpdateBusy = ({ kind }: ApkUpdatePhase): boolean =>
  kind === 'downloading' || kind === 'verifying';

/**
 * Rounded down, so 100 appears when all bytes are there: 1500 of 4000 gives 37, and 3999 of 4000
 * gives 99. The limits catch more bytes than announced, and a total of 0 or less gives null.
 */
export const downloadPercent = (bytesWritten: number, totalBytes: number): number | null =>
  totalBytes > 0 ? Math.min(100, Math.max(0, Math.floor((bytesWritten / totalBytes) * 100))) : null;

/**
 * Known error classes are asked first. The message is searched for lack of memory after that, and
 * whatever remains counts as a failed download.
 */
export function apkFailureReason(error: unknown): ApkFailure {
  if (error instanceof ApkChecksumError) return 'checksum';
  if (error instanceof ApkStorageError) return 'storage';
  if (error instanceof ApkVerifyError) return error.memory ? 'memory' : 'verify';
  return /OutOfMemory/i.test(error instanceof Error ? error.message : String(error)) ? 'memory' : 'download';
}
