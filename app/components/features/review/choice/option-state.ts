import type { RunningRound } from '../session/round-state';
import type { ReviewOptionState } from './review-option';

export type OptionFacts = Pick<
  RunningRound,
  'resolution' | 'disabledOptionIds' | 'selectedOptionId' | 'submitting'
>;

export function optionState(
  optionId: string,
  { resolution, disabledOptionIds, selectedOptionId, submitting }: OptionFacts,
): ReviewOptionState {
  const isSelected = optionId === selectedOptionId;
  if (resolution?.correctOptionId === optionId) return 'correct';
  if (disabledOptionIds.includes(optionId)) return 'wrong';
  if (resolution) return isSelected ? 'wrong' : 'dimmed';
  return isSelected && submitting ? 'pending' : 'idle';
}

/** Whether the option can still be chosen. */
export const isOptionOpen = (optionId: string, facts: OptionFacts): boolean =>
  !facts.resolution && !facts.submitting && !facts.disabledOptionIds.includes(optionId);
