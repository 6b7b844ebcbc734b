import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

interface ToolGenerateFooterProps {
  label: string;
  icon: AppIconName;
  disabled: boolean;
  loading: boolean;
  onPress: () => void;
  inlineError?: string | null;
  /** Where the tool is switched off. */
  unavailableText?: string | null;
  accessError: boolean;
  onRetryAccess: () => void;
  quotaSummary: string;
}

/** The button that spends a run, with what is left of the day's. */
export function ToolGenerateFooter({
  inlineError,
  unavailableText,
  accessError,
  onRetryAccess,
  quotaSummary,
  ...button
}: ToolGenerateFooterProps) {
  const { quotaLoadFailed } = useT().toolScreens.common;
  return (
    <View className="gap-3">
      <ChunkyButton size="lg" {...button} />
      {inlineError && (
        <Text role="alert" className="text-center text-[13px] text-danger dark:text-danger-mode-dark">
          {inlineError}
        </Text>
      )}
      {unavailableText && (
        <Text className="text-center text-[13px] text-muted dark:text-muted-dark">{unavailableText}</Text>
      )}
      {accessError && (
        <Pressable
          role="button"
          onPress={onRetryAccess}
          className="min-h-11 items-center justify-center active:opacity-70"
        >
          <Text className="text-center text-[13px] text-danger dark:text-danger-mode-dark">
            {quotaLoadFailed}
          </Text>
        </Pressable>
      )}
      <View className="rounded-control border border-line px-4 py-3 dark:border-line-dark">
        <Text className="text-[12px] leading-[20px] text-muted dark:text-muted-dark">{quotaSummary}</Text>
      </View>
    </View>
  );
}
