import type { Services } from '../services';

/** Who made a call: a signed-in user, or a guest with an account of its own. */
export interface Caller {
  id: string;
  sessionId: string;
  isGuest: boolean;
}

export interface CallContext extends Services {
  /** Where the caller reached the server; addresses in answers begin with it. */
  origin: string;
  headers: Headers;
}
