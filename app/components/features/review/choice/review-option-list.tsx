import type { ReviewQuestion } from '@wendle/common/contract';
import { memo } from 'react';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { isOptionOpen, type OptionFacts, optionState } from './option-state';
import { ReviewOption } from './review-option';

interface ReviewOptionListProps extends OptionFacts {
  options: ReviewQuestion['options'];
  onAnswer: (optionId: string) => void;
}

export const ReviewOptionList = memo(function ReviewOptionList({
  options,
  onAnswer,
  ...facts
}: ReviewOptionListProps) {
  return (
    <LatePressGuard className="mt-4 gap-2.5">
      {options.map((option, index) => (
        <ReviewOption
          key={option.id}
          option={option}
          index={index}
          state={optionState(option.id, facts)}
          selected={option.id === facts.selectedOptionId}
          disabled={!isOptionOpen(option.id, facts)}
          onAnswer={onAnswer}
        />
      ))}
    </LatePressGuard>
  );
});
