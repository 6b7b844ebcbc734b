/** What has happened in this launch so far. A snapshot never changes: each new fact makes a new one. */
export interface LaunchGateSnapshot {
  readonly shell: boolean;
  readonly content: boolean;
  readonly fonts: boolean;
  readonly finished: boolean;
}

const START: LaunchGateSnapshot = { shell: false, content: false, fonts: false, finished: false };

const listeners = new Set<() => void>();
let snapshot = START;

/** The facts that decide when the launch overlay may leave; frozen once it has left. */
export const launchGate = {
  getSnapshot: (): LaunchGateSnapshot => snapshot,
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  reportShell: () => report('shell'),
  reportContent: () => report('content'),
  reportFonts: () => report('fonts'),
  finish: () => report('finished'),
  isFinished: () => snapshot.finished,
};

export function resetLaunchGate(): void {
  snapshot = START;
  listeners.clear();
}

function report(fact: keyof LaunchGateSnapshot): void {
  if (snapshot.finished || snapshot[fact]) return;
  snapshot = { ...snapshot, [fact]: true };
  for (const listener of [...listeners]) listener();
}
