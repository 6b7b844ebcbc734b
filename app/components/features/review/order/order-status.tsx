import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { type Messages, useT } from '@/i18n';
import type { OrderState } from './order-state';

/** Says how the sentence stands. */
export function OrderStatus({ state, count }: { state: OrderState; count: number }) {
  const { order } = useT().review;
  const { text, look } = statusOf(state, order);
  return (
    <View className="mt-4 items-center gap-1">
      <Text role="status" aria-live="polite" className={cn('text-center text-[14px] leading-[20px]', look)}>
        {text}
      </Text>
      {!state.outcome && (
        <Text className="text-center text-[12px] text-subtle dark:text-subtle-dark">
          {order.progress(state.placed.length, count)}
        </Text>
      )}
    </View>
  );
}

function statusOf({ outcome, wrongSlots, needsCheck }: OrderState, texts: Messages['review']['order']) {
  if (outcome === 'correct')
    return { text: texts.correct, look: 'font-semibold text-success dark:text-success-mode-dark' };
  if (outcome === 'revealed')
    return { text: texts.answer, look: 'font-semibold text-warning dark:text-warning-mode-dark' };
  if (wrongSlots) return { text: texts.wrong, look: 'text-danger dark:text-danger-mode-dark' };
  return { text: needsCheck ? texts.checkHint : texts.instruction, look: 'text-muted dark:text-muted-dark' };
}
