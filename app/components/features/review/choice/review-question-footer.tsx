import { memo } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { AutoAdvanceHint, type AutoAdvanceState } from '../lesson/auto-advance-hint';
import { LessonKeyHint } from '../lesson/lesson-key-hint';
import { useLessonLayout } from '../lesson/lesson-layout';
import { LESSON_BUTTON_WIDTH } from '../lesson/wide-lesson-footer';

export interface ReviewQuestionFooterProps {
  /** The question has its outcome. */
  resolved: boolean;
  /** The learner didn't know the word. */
  missed: boolean;
  isLast: boolean;
  advancing: boolean;
  autoAdvance: boolean;
  submitting: boolean;
  onAction: (action: 'dont_know' | 'remembered') => void;
  onNext: () => void;
  onPauseAutoAdvance: () => void;
  /** The answers that the number keys choose. */
  choices?: number;
  /** Within the card of a wide question, in place of a bar below it. */
  inline?: boolean;
}

/** The ways past a question: without an answer before its outcome, and on to the next one after it. */
export const ReviewQuestionFooter = memo(function ReviewQuestionFooter({
  inline = false,
  ...footer
}: ReviewQuestionFooterProps) {
  return inline ? <InlineFooter {...footer} /> : <FooterBar {...footer} />;
});

function FooterBar(footer: ReviewQuestionFooterProps) {
  const { gutter } = useLessonLayout();
  const { bottom } = useSafeAreaInsets();
  const { footer: texts } = useT().review;
  const { resolved, submitting, onAction } = footer;
  return (
    <LatePressGuard
      step={resolved ? 'next' : 'answer'}
      className="border-line border-t bg-app pt-3 dark:border-line-dark dark:bg-app-dark"
      style={{ paddingHorizontal: gutter, paddingBottom: Math.max(bottom, 12) }}
    >
      {resolved ? (
        <>
          <NextButton {...footer} />
          <AdvanceHint {...footer} />
        </>
      ) : (
        <View className="flex-row items-center gap-3">
          <PlainAction
            label={texts.tooEasy}
            accessibilityLabel={texts.tooEasyLabel}
            disabled={submitting}
            className="text-muted dark:text-muted-dark"
            onPress={() => onAction('remembered')}
          />
          <ChunkyButton
            className="flex-1"
            variant="outline"
            icon="eye-outline"
            label={texts.dontKnow}
            accessibilityLabel={texts.dontKnowLabel}
            disabled={submitting}
            onPress={() => onAction('dont_know')}
          />
        </View>
      )}
    </LatePressGuard>
  );
}

function InlineFooter(footer: ReviewQuestionFooterProps) {
  const { footer: texts } = useT().review;
  const { resolved, submitting, onAction, choices } = footer;
  return (
    <LatePressGuard step={resolved ? 'next' : 'answer'} className="mt-6">
      <View className="min-h-[52px] flex-row items-center justify-center gap-4">
        {!resolved && (
          <PlainAction
            label={texts.dontKnow}
            accessibilityLabel={texts.dontKnowLabel}
            disabled={submitting}
            className="text-ink dark:text-ink-dark"
            onPress={() => onAction('dont_know')}
          />
        )}
        <View style={{ width: LESSON_BUTTON_WIDTH }}>
          {resolved ? (
            <NextButton {...footer} />
          ) : (
            <ChunkyButton
              size="lg"
              variant="outline"
              label={texts.tooEasy}
              accessibilityLabel={texts.tooEasyLabel}
              disabled={submitting}
              onPress={() => onAction('remembered')}
            />
          )}
        </View>
      </View>
      {resolved ? (
        <AdvanceHint {...footer} />
      ) : (
        <View className="mt-1 h-11 justify-center">
          <LessonKeyHint choices={choices} />
        </View>
      )}
    </LatePressGuard>
  );
}

function NextButton({ isLast, advancing, onNext }: ReviewQuestionFooterProps) {
  const { footer } = useT().review;
  return (
    <ChunkyButton
      size="lg"
      icon="arrow-forward"
      label={isLast ? footer.results : footer.next}
      loading={advancing}
      onPress={onNext}
    />
  );
}

const AdvanceHint = (footer: ReviewQuestionFooterProps) => (
  <AutoAdvanceHint state={advanceState(footer)} onPause={footer.onPauseAutoAdvance} />
);

function advanceState({ advancing, missed, autoAdvance }: ReviewQuestionFooterProps): AutoAdvanceState {
  if (advancing) return 'hidden';
  if (missed) return 'manual';
  return autoAdvance ? 'running' : 'paused';
}

interface PlainActionProps {
  label: string;
  accessibilityLabel: string;
  disabled: boolean;
  className: string;
  onPress: () => void;
}

const PlainAction = ({ label, accessibilityLabel, disabled, className, onPress }: PlainActionProps) => (
  <Pressable
    role="button"
    aria-label={accessibilityLabel}
    aria-disabled={disabled || undefined}
    disabled={disabled}
    onPress={onPress}
    className={cn('min-h-12 justify-center px-3 active:opacity-70', disabled && 'opacity-40')}
  >
    <Text className={cn('font-semibold text-[15px]', className)}>{label}</Text>
  </Pressable>
);
