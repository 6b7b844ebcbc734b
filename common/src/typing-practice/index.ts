export type { TypingDeckRequest, TypingRecentRequest, TypingSessionSave } from '../schemas/typing-practice';
export * from './typing-modes';
export type * from './typing-records';
export { type TypingSource, typingSourceKey } from './typing-source';
