import { AsyncLocalStorage } from 'node:async_hooks';
import { hashPassword, verifyPassword } from 'better-auth/crypto';

const prepared = new AsyncLocalStorage<string>();

/** How the authentication library hashes and compares passwords. */
export const passwordHash = {
  hash: async (password: string): Promise<string> =>
    prepared.getStore() ?? inTurn(() => hashPassword(password)),
  verify: (given: { hash: string; password: string }): Promise<boolean> =>
    inTurn(() => verifyPassword(given)),
};

/**
 * The library hashes a new account's password inside the transaction that creates it, while nobody else can read
 * or write. So a sign-up brings its hash along.
 */
export async function withHash<Result>(password: string, call: () => Promise<Result>): Promise<Result> {
  return prepared.run(await passwordHash.hash(password), call);
}

let last: Promise<unknown> = Promise.resolve();

/** One at a time: each takes a third of a second of one of the few threads that also check every caller's token. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
}
