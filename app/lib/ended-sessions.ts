import { preferenceStore, toTexts } from './preference-store';

/** Tokens of sessions that have ended here and not yet on the server. They serve nothing but to end them there. */
export const endedSessions = preferenceStore<readonly string[]>({
  key: 'wendle.mobile.ended-sessions.v1',
  defaults: [],
  parse: toTexts,
  earlyChange: 'joins-stored',
});
