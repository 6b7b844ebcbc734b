import type { ReviewRoundResult } from '@wendle/common/contract';
import { mobileRpc } from '@/lib/mobile-rpc';

interface PracticeSubmission {
  mistakes: number;
  revealed: boolean;
  /** Whether the server has it. */
  outcome: Promise<boolean>;
}

const MOST_MISTAKES = 100;

/** The answers of a round that is typed. They go out one by one, and are made sure of at its end. */
export function createPracticeSubmissions(sessionId: string) {
  const { review } = mobileRpc.app.learning;
  /** By question, in the order in which they were first sent. */
  const sent = new Map<string, PracticeSubmission>();

  const send = (questionId: string, { mistakes, revealed }: Omit<PracticeSubmission, 'outcome'>) => {
    const outcome = review.submit({ sessionId, questionId, action: 'practice', mistakes, revealed }).then(
      () => true,
      () => false,
    );
    sent.set(questionId, { mistakes, revealed, outcome });
    return outcome;
  };

  return {
    send: (questionId: string, mistakes: number, revealed: boolean) =>
      send(questionId, { mistakes: Math.min(MOST_MISTAKES, mistakes), revealed }),

    /** Resolves once every answer has arrived or failed. */
    settled: (): Promise<unknown> => Promise.all(Array.from(sent.values(), ({ outcome }) => outcome)),

    /** Sends again what was lost, and closes the round. */
    async finish(): Promise<ReviewRoundResult> {
      for (const [questionId, submission] of [...sent]) {
        if (!(await submission.outcome)) send(questionId, submission);
      }
      const outcomes = await Promise.all(Array.from(sent.values(), ({ outcome }) => outcome));
      if (outcomes.includes(false)) throw new Error('An answer could not be saved');
      const step = await review.next({ sessionId });
      if (step.status !== 'completed') throw new Error('The round is still open');
      return step.result;
    },
  };
}
