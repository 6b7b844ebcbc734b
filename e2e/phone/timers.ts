export type Timers = ReturnType<typeof createTimers>['globals'];

/** Timers that end with the app. */
export function createTimers() {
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
  return {
    globals: {
      setTimeout: (work: () => void, ms: number, ...values: []) => start(setTimeout(work, ms, ...values)),
      setInterval: (work: () => void, ms: number, ...values: []) => start(setInterval(work, ms, ...values)),
      requestAnimationFrame: (work: (now: number) => void) =>
        start(setTimeout(() => work(performance.now()), 16)),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    },
    stop() {
      stopped = true;
      running.forEach(clear);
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
