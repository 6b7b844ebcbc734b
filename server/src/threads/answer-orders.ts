import { parentPort } from 'node:worker_threads';
import type { Answer } from './work-thread';

/** The other end of a work thread: one order after the other, and a failure goes to whoever asked. */
export function answerOrders<Order, Result>(work: (order: Order) => Promise<Result>): void {
  let last = Promise.resolve();
  parentPort?.on('message', (order: Order) => {
    last = last
      .then(() => work(order))
      .then(
        (result): Answer<Result> => ({ result }),
        (error: unknown): Answer<Result> => ({ error: String(error) }),
      )
      .then((answer) => parentPort?.postMessage(answer));
  });
}
