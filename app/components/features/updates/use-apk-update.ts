/*
 * Runs one download at a time and turns its reports into phases through the reducer. An abort
 * controller in a ref marks the current run; cancelling and unmounting both go through it. When
 * the package is ready the installer opens by itself, and the file address stays in the phase so
 * that it can be opened again.
 */
import type { ApkAsset } from '@wendle/common/contract';
import { useEffect, useReducer, useRef } from 'react';
import { reportError } from '@/lib/error-reporting';
import { apkInstaller } from '@/lib/updates/apk-installer';
import { APK_UPDATE_IDLE, type ApkFailure, apkFailureReason, apkUpdateReducer } from './apk-update-phase';

/** Downloads a release's package, checks it and opens the installer, for as long as the panel stands. */
export function useApkUpdate(apk: ApkAsset | null) {
  const [phase, dispatch] = useReducer(apkUpdateReducer, APK_UPDATE_IDLE);
  const running = useRef<AbortController | null>(null);
  // Read at unmount, not at mount, so that it reaches the run that is current then.
  useEffect(() => () => running.current?.abort(), []);

  const openInstaller = async (fileUri: string) => {
    // Caught here, so a failed installer isn't taken for a failed download by the caller's
    // `catch`.
    try {
      await apkInstaller.install(fileUri);
    } catch (error) {
      report('install', error);
      dispatch({ type: 'failed', reason: 'install' });
    }
  };

  const start = async () => {
    // The ref changes at once, while the phase changes with the next render; a quick second press
    // is therefore stopped here.
    if (!apk || !apkInstaller.supported || running.current) return;
    const run = new AbortController();
    running.current = run;
    dispatch({ type: 'start' });
    try {
      const fileUri = await apkInstaller.download(apk, {
        signal: run.signal,
        onProgress: (progress) => dispatch({ type: 'progress', ...progress }),
        onVerifying: () => dispatch({ type: 'verifying' }),
      });
      // Whoever has put the update aside wants no installer.
      if (run.signal.aborted) return;
      dispatch({ type: 'downloaded', fileUri });
      await openInstaller(fileUri);
    } catch (error) {
      // An abort makes the download reject too, but it was wanted: back to idle, with nothing
      // reported.
      if (run.signal.aborted) {
        dispatch({ type: 'cancelled' });
        return;
      }
      const reason = apkFailureReason(error);
      report(reason, error);
      dispatch({ type: 'failed', reason });
    } finally {
      // Frees the way for the next start, after success as well as failure.
      if (running.current === run) running.current = null;
    }
  };

  return {
    phase,
    supported: apkInstaller.supported && apk !== null,
    start,
    cancel: () => running.current?.abort(),
    // Opens the downloaded file again without another download; in any other phase it begins one.
    install: () => (phase.kind === 'ready' ? openInstaller(phase.fileUri) : start()),
  };
}

/**
 * The reason goes in front of the message, as in `checksum: …`, so that reports can be told apart
 * by it.
 */
function report(reason: ApkFailure, error: unknown): void {
  const message = error instanceof Error ? error.message : String(error);
  reportError(new Error(`${reason}: ${message}`), { source: 'app.update' });
}
