import { oc } from '@orpc/contract';

/** Called by GET; an input too long for an address comes by POST, which every procedure takes. */
export const get = oc.route({ method: 'GET' });

export const post = oc.route({ method: 'POST' });

/** The answer of a procedure that only has an effect. */
export type Done = Record<string, never>;
