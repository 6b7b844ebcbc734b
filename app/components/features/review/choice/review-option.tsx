import type { ReviewQuestion } from '@wendle/common/contract';
import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

export type ReviewOptionState = 'idle' | 'pending' | 'wrong' | 'correct' | 'dimmed';

interface ReviewOptionProps {
  option: ReviewQuestion['options'][number];
  index: number;
  state: ReviewOptionState;
  selected: boolean;
  disabled: boolean;
  onAnswer: (optionId: string) => void;
}

export const ReviewOption = memo(function ReviewOption({
  option: { id, definition },
  index,
  state,
  selected,
  disabled,
  onAnswer,
}: ReviewOptionProps) {
  const { option: label } = useT().review;
  const letter = 'ABCD'[index] ?? String(index + 1);
  const kind = state === 'correct' || state === 'wrong' ? state : 'none';
  const press = useCallback(() => onAnswer(id), [onAnswer, id]);
  return (
    <Pressable
      role="button"
      aria-label={label(letter, definition, kind)}
      aria-selected={selected}
      aria-disabled={disabled || undefined}
      disabled={disabled}
      onPress={press}
      className={cn(
        'min-h-[60px] flex-row items-center gap-3 rounded-card border px-3.5 py-2.5 active:opacity-80',
        rowLooks[state],
      )}
    >
      <OptionBadge letter={letter} state={state} />
      <Text
        className={cn(
          'min-w-0 flex-1 text-[16px] leading-[23px]',
          state === 'wrong' ? 'text-muted line-through dark:text-muted-dark' : 'text-ink dark:text-ink-dark',
        )}
      >
        {definition}
      </Text>
    </Pressable>
  );
});

function OptionBadge({ letter, state }: { letter: string; state: ReviewOptionState }) {
  const isPending = state === 'pending';
  return (
    <View className={cn('size-8 items-center justify-center rounded-full', badgeFills[state])}>
      {state === 'wrong' && <AppIcon name="close" size={17} color="danger" />}
      {state === 'correct' && <AppIcon name="checkmark-circle" size={20} color="success" />}
      {state !== 'wrong' && state !== 'correct' && (
        <Text
          maxFontSizeMultiplier={1.25}
          className={cn(
            'font-bold',
            isPending
              ? 'text-[15px] text-on-brand dark:text-on-brand-dark'
              : 'text-[14px] text-muted dark:text-muted-dark',
          )}
        >
          {letter}
        </Text>
      )}
    </View>
  );
}

const plainRow = 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark';

const rowLooks: Record<ReviewOptionState, string> = {
  idle: plainRow,
  pending: 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark',
  wrong: 'border-danger/40 bg-danger-soft dark:border-danger-mode-dark/40 dark:bg-danger-soft-dark',
  correct: 'border-success bg-success-soft dark:border-success-mode-dark dark:bg-success-soft-dark',
  dimmed: `${plainRow} opacity-50`,
};

const plainBadge = 'bg-surface dark:bg-surface-dark';

const badgeFills: Record<ReviewOptionState, string> = {
  idle: plainBadge,
  pending: 'bg-brand dark:bg-brand-mode-dark',
  wrong: 'bg-danger-soft dark:bg-danger-soft-dark',
  correct: 'bg-elevated dark:bg-elevated-dark',
  dimmed: plainBadge,
};
