import { View } from 'react-native';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { Tone } from '@/components/shared/theme/tone';
import { type Messages, useT } from '@/i18n';
import { APP_REVIEW_MODES, type AppReviewMode, reviewModeLabel } from '../review-modes';

interface ModeOptionsProps {
  mode: AppReviewMode;
  /** Also called for the mode that is chosen already. */
  onModeChange: (mode: AppReviewMode) => void;
}

/** The ways of practising, one of them chosen. */
export function ModeOptions({ mode, onModeChange }: ModeOptionsProps) {
  const messages = useT();
  return (
    <View role="radiogroup" aria-label={messages.review.modes.label} className="gap-2.5">
      {APP_REVIEW_MODES.map((option) => (
        <ModeOption
          key={option}
          {...looks[option]}
          title={reviewModeLabel(messages, option)}
          hint={modeHint(messages, option)}
          checked={option === mode}
          onPress={() => onModeChange(option)}
        />
      ))}
    </View>
  );
}

interface ModeOptionProps {
  icon: AppIconName;
  tone: Tone;
  title: string;
  hint: string;
  checked: boolean;
  onPress: () => void;
}

const ModeOption = ({ icon, tone, title, hint, checked, onPress }: ModeOptionProps) => (
  <Pressable
    role="radio"
    aria-checked={checked}
    aria-label={title}
    accessibilityHint={hint}
    onPress={onPress}
    className={cn(
      'min-h-16 flex-row items-center gap-3 rounded-card border px-3.5 py-3 active:opacity-80',
      checked
        ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
        : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
    )}
  >
    <ToneIcon icon={icon} tone={tone} />
    <View className="min-w-0 flex-1">
      <Text className="font-semibold text-[15px] text-ink dark:text-ink-dark">{title}</Text>
      <Text className="mt-0.5 text-[12px] text-muted leading-[17px] dark:text-muted-dark">{hint}</Text>
    </View>
    <View
      className={cn(
        'size-5 items-center justify-center rounded-full border-2',
        checked
          ? 'border-brand bg-brand dark:border-brand-mode-dark dark:bg-brand-mode-dark'
          : 'border-line-strong dark:border-line-strong-dark',
      )}
    >
      {checked && <View className="size-2 rounded-full bg-on-brand dark:bg-on-brand-dark" />}
    </View>
  </Pressable>
);

const looks: Record<AppReviewMode, { icon: AppIconName; tone: Tone }> = {
  choice: { icon: 'albums-outline', tone: 'brand' },
  order: { icon: 'reorder', tone: 'info' },
  typing: { icon: 'keyboard', tone: 'accent' },
  dictation: { icon: 'headphones', tone: 'success' },
};

function modeHint({ review, typing }: Messages, mode: AppReviewMode): string {
  const hints: Record<AppReviewMode, string> = {
    choice: review.modes.choiceHint,
    order: review.modes.orderHint,
    typing: typing.modeTypingHint,
    dictation: typing.modeDictationHint,
  };
  return hints[mode];
}
