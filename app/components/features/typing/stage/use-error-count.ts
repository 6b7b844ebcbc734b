import { useState } from 'react';
import type { TypingFeedback, TypingSessionState } from '../engine/typing-session';

/** Grows by one with each new error. */
export function useErrorCount({ feedback }: TypingSessionState): number {
  const [seen, setSeen] = useState<{ feedback: TypingFeedback | null; count: number }>({
    feedback,
    count: 0,
  });
  if (seen.feedback === feedback) return seen.count;
  const count = seen.count + (feedback?.kind === 'wrong' ? 1 : 0);
  setSeen({ feedback, count });
  return count;
}
