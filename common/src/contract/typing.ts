import { type } from '@orpc/contract';
import { typingDeckSchema, typingRecentSchema, typingSessionSaveSchema } from '../schemas/typing-practice';
import type { TypingDeck, TypingRecentSession } from '../typing-practice';
import { type Done, get, post } from './procedure';

export const typing = {
  deck: get.input(typingDeckSchema).output(type<TypingDeck>()),
  /** The latest first. */
  recent: post.input(typingRecentSchema).output(type<TypingRecentSession[]>()),
  saveSession: post.input(typingSessionSaveSchema).output(type<Done>()),
};
