import { Worker } from 'node:worker_threads';

export interface WorkThread<Order, Result> {
  run(order: Order): Promise<Result>;
  close(): Promise<void>;
}

/** What a thread answers, in the order in which it was asked. */
export type Answer<Result> = { result: Result } | { error: string };

/** What these threads load takes much memory, so they end when nobody has asked for a while. */
const IDLE_MS = 60_000;

/** Does slow work beside the server's own thread, which goes on answering. It starts with the first order. */
export function createWorkThread<Order, Result>(file: URL): WorkThread<Order, Result> {
  let worker: Worker | null = null;
  let idle: NodeJS.Timeout | undefined;
  let waiting: { resolve(result: Result): void; reject(error: Error): void }[] = [];

  const stop = async (reason = new Error('The server is closing')) => {
    clearTimeout(idle);
    const stopped = worker;
    const abandoned = waiting;
    worker = null;
    waiting = [];
    for (const { reject } of abandoned) reject(reason);
    await stopped?.terminate();
  };

  const start = () => {
    const started = new Worker(file);
    started.unref();
    started.on('error', stop);
    started.on('message', (answer: Answer<Result>) => {
      const order = waiting.shift();
      if ('result' in answer) order?.resolve(answer.result);
      else order?.reject(new Error(answer.error));
      if (waiting.length === 0) idle = setTimeout(stop, IDLE_MS).unref();
    });
    return started;
  };

  return {
    run: (order) =>
      new Promise((resolve, reject) => {
        clearTimeout(idle);
        worker ??= start();
        waiting.push({ resolve, reject });
        worker.postMessage(order);
      }),
    close: () => stop(),
  };
}
