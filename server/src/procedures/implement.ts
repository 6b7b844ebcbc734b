import { implement } from '@orpc/server';
import { contract } from '@wendle/common/contract';
import type { CallContext } from '../rpc/call-context';
import { anyone, members, users } from '../rpc/who-calls';

const procedures = implement(contract).$context<CallContext>();

/** Every procedure is built from one of these, which says who may call it. */
export const forAnyone = procedures.use(anyone);
export const forMembers = procedures.use(members);
export const forUsers = procedures.use(users);
