import { View } from 'react-native';
import { ChunkyButton } from '../button/chunky-button';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { type Tone, toneClasses } from '../theme/tone';
import { LoadingIndicator } from './loading-indicator';

interface StateViewProps {
  title: string;
  detail?: string;
  icon?: AppIconName;
  tone?: Tone;
  loading?: boolean;
  /** The button shows only with both its label and its action. */
  actionLabel?: string;
  onAction?: () => void;
  /** Less space above and below, for a section of a screen. */
  compact?: boolean;
}

/** In the place of content that is loading, missing, failed or behind a sign-in. */
export function StateView({
  title,
  detail,
  icon = 'search-outline',
  tone = 'brand',
  loading = false,
  actionLabel,
  onAction,
  compact = false,
}: StateViewProps) {
  return (
    <View className={cn('items-center justify-center px-6', compact ? 'py-8' : 'py-16')}>
      <View className={cn('mb-4 size-16 items-center justify-center rounded-[22px]', toneClasses[tone].soft)}>
        {loading ? <LoadingIndicator color={tone} /> : <AppIcon name={icon} size={28} color={tone} />}
      </View>
      <Text className="text-center text-[17px] font-bold text-ink dark:text-ink-dark">{title}</Text>
      {detail ? (
        <Text className="mt-1.5 text-center text-[13px] leading-[20px] text-muted dark:text-muted-dark">
          {detail}
        </Text>
      ) : null}
      {actionLabel && onAction ? (
        <ChunkyButton label={actionLabel} onPress={onAction} className="mt-6 min-w-[160px]" />
      ) : null}
    </View>
  );
}
