import type { ContractInputs, ReviewOutcome } from '@wendle/common/contract';

export type SubmittedAnswer = ContractInputs['app']['learning']['review']['submit'];

/** What an answer makes of an open question; null while the learner may try again. */
export function judgeAnswer(
  { action, selectedOptionId, mistakes = 0, revealed = false }: SubmittedAnswer,
  correctOptionId: string,
  /** The options that were tried, this one included. */
  wrongOptionIds: readonly string[],
  /** Of the word, in kana. */
  reading: string,
): ReviewOutcome | null {
  switch (action) {
    case 'dont_know':
      return 'forgot';
    case 'remembered':
      return 'mastered';
    case 'practice':
      // Whoever went wrong as often as the word has kana has found it by trying.
      if (revealed || mistakes >= Math.max(MOST_MISTAKES, reading.length)) return 'forgot';
      return mistakes === 0 ? 'correct' : 'correct_after_retry';
    case 'answer':
      if (selectedOptionId === correctOptionId) {
        return wrongOptionIds.length === 0 ? 'correct' : 'correct_after_retry';
      }
      return wrongOptionIds.length < MOST_MISTAKES ? null : 'revealed_after_two_mistakes';
  }
}

const MOST_MISTAKES = 2;
