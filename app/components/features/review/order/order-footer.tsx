import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { LessonKeyHint } from '../lesson/lesson-key-hint';
import { useLessonLayout } from '../lesson/lesson-layout';
import { WideLessonFooter } from '../lesson/wide-lesson-footer';
import type { RunningRound } from '../session/round-state';
import type { OrderState } from './order-state';

interface OrderFooterProps {
  state: OrderState;
  round: RunningRound;
  onClear: () => void;
  onCheck: () => void;
  onReveal: () => void;
  onGoOn: () => void;
}

export function OrderFooter(props: OrderFooterProps) {
  const { state, onClear } = props;
  const { gutter, wide } = useLessonLayout();
  const { bottom } = useSafeAreaInsets();
  const clear = state.outcome ? null : <ClearButton disabled={state.placed.length === 0} onPress={onClear} />;
  const main = (
    // All of them come in the same place.
    <LatePressGuard step={state.outcome ?? (state.needsCheck ? 'check' : 'reveal')}>
      {state.outcome ? <GoOnButton {...props} /> : <AnswerButton {...props} large={wide} />}
    </LatePressGuard>
  );
  if (wide)
    return (
      <WideLessonFooter gutter={gutter} left={clear} center={<LessonKeyHint choices={0} />} primary={main} />
    );
  return (
    <View
      className="flex-row items-center gap-3 border-line border-t bg-app pt-3 dark:border-line-dark dark:bg-app-dark"
      style={{ paddingHorizontal: gutter, paddingBottom: Math.max(bottom, 12) }}
    >
      {clear}
      <View className="flex-1">{main}</View>
    </View>
  );
}

function ClearButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const { clear } = useT().review.order;
  return (
    <Pressable
      role="button"
      aria-disabled={disabled || undefined}
      disabled={disabled}
      onPress={onPress}
      className={cn('min-h-12 justify-center px-3 active:opacity-70', disabled && 'opacity-40')}
    >
      <Text className="font-semibold text-[15px] text-muted dark:text-muted-dark">{clear}</Text>
    </Pressable>
  );
}

function AnswerButton({ state, onCheck, onReveal, large }: OrderFooterProps & { large: boolean }) {
  const { order } = useT().review;
  const size = large ? 'lg' : 'md';
  return state.needsCheck ? (
    <ChunkyButton size={size} icon="checkmark" label={order.check} onPress={onCheck} />
  ) : (
    <ChunkyButton
      size={size}
      variant="outline"
      icon="eye-outline"
      label={order.reveal}
      accessibilityLabel={order.revealLabel}
      onPress={onReveal}
    />
  );
}

/** Also the way to send a result again that couldn't be saved. */
function GoOnButton({ round, onGoOn }: OrderFooterProps) {
  const { footer, order } = useT().review;
  const { session, resolution, submitting, advancing } = round;
  const isSaved = resolution !== null || submitting;
  const isLast = session.question.position >= session.total;
  const next = isLast ? footer.results : footer.next;
  return (
    <ChunkyButton
      size="lg"
      icon={isSaved ? 'arrow-forward' : 'refresh-outline'}
      label={isSaved ? next : order.retrySubmit}
      loading={advancing || submitting}
      onPress={onGoOn}
    />
  );
}
