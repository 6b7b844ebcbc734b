import { oc, type } from '@orpc/contract';
import { implement } from '@orpc/server';
import { userUploadSchema } from '@wendle/common';
import { contract } from '@wendle/common/contract';
import type { CallContext } from '../rpc/call-context';
import { anyone, members, users } from '../rpc/who-calls';

/** The app sends its one upload as a form, past its procedure client; here it is a procedure like any other. */
const common = { upload: oc.input(userUploadSchema).output(type<{ url: string }>()) };

/** Gathers them into the server's router, and lets none be missing. */
export const procedures = implement({ ...contract, common }).$context<CallContext>();

/** Every procedure is built from one of these, which says who may call it. */
export const forAnyone = procedures.use(anyone);
export const forMembers = procedures.use(members);
export const forUsers = procedures.use(users);
