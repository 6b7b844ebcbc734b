export type Timers = ReturnType<typeof createTimers>['globals'];

/** From here on a delay is a limit: somebody gives up when it has passed. */
const LIMIT_MS = 3000;

/** Timers that end with the app. A busy machine answers late: while the app asks its server, no limit passes. */
export function createTimers(isAsking: () => boolean) {
  const running = new Set<NodeJS.Timeout>();
  let stopped = false;
  const start = (timer: NodeJS.Timeout) => {
    if (stopped) clearTimeout(timer);
    else running.add(timer);
    return timer;
  };
  const clear = (timer: NodeJS.Timeout) => {
    running.delete(timer);
    clearTimeout(timer);
  };
  const startTimeout = (work: (...values: unknown[]) => void, ms: number, ...values: unknown[]) => {
    const timer = setTimeout(() => {
      if (ms >= LIMIT_MS && isAsking()) return timer.refresh();
      running.delete(timer);
      work(...values);
    }, ms);
    return start(timer);
  };
  return {
    globals: {
      setTimeout: startTimeout,
      setInterval: (work: () => void, ms: number) => start(setInterval(work, ms)),
      requestAnimationFrame: (work: (now: number) => void) => startTimeout(() => work(performance.now()), 16),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    },
    stop() {
      stopped = true;
      for (const timer of running) clear(timer);
    },
  };
}

type Work = (isLate: boolean) => Work | undefined;

/** Does what the renderer has to do in pieces, so that everything else goes on in between. */
export function createScheduler({ setTimeout }: Timers) {
  const run = (task: { work?: Work }) =>
    setTimeout(() => {
      task.work = task.work?.(false);
      if (task.work) run(task);
    }, 0);
  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_now: () => performance.now(),
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_scheduleCallback(_priority: number, work: Work) {
      const task = { work };
      run(task);
      return task;
    },
    unstable_cancelCallback(task: { work?: Work }) {
      task.work = undefined;
    },
  };
}
