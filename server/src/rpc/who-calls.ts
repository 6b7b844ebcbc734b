import { ORPCError, os } from '@orpc/server';
import { isFullDisk } from '../full-disk';
import type { CallContext, Caller } from './call-context';

const middleware = os.$context<CallContext>();

/** Works without an account; with one, `caller` is known. */
export const anyone = middleware.middleware(async ({ context, next }) =>
  next({ context: { caller: await findCaller(context) } }),
);

/** Needs a signed-in user or a guest's account. */
export const members = middleware.middleware(async ({ context, next }) => {
  const caller = await findCaller(context);
  if (!caller) throw new ORPCError('UNAUTHORIZED');
  return next({ context: { caller } });
});

/** Needs a signed-in user; a guest's account counts as nobody. */
export const users = middleware.middleware(async ({ context, next }) => {
  const caller = await findCaller(context);
  if (!caller || caller.isGuest) throw new ORPCError('UNAUTHORIZED');
  return next({ context: { caller } });
});

async function findCaller({ auth, headers }: CallContext): Promise<Caller | null> {
  if (!headers.has('authorization')) return null;
  const found = await auth.api.getSession({ headers }).catch((error) => {
    // Once a day the session's end is put off, which a full disk refuses.
    if (!isFullDisk(error.cause)) throw error;
    return auth.api.getSession({ headers, query: { disableRefresh: true } });
  });
  return (
    found && { id: found.user.id, sessionId: found.session.id, isGuest: found.user.isAnonymous === true }
  );
}
