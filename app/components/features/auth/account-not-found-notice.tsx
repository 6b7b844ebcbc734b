/*
 * Tells that no account was found and offers to sign up instead. As a polite live region it can be
 * read out when it appears, without cutting off what is being spoken.
 */
import { View, type ViewProps } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

interface AccountNotFoundNoticeProps {
  onSignUp: () => void;
  /**
   * Has to be passed, though it may be undefined. The layout it reports is measured from the
   * direct parent, which matters to an owner that wants to scroll the notice into view.
   */
  onLayout: ViewProps['onLayout'];
}

export function AccountNotFoundNotice({ onSignUp, onLayout }: AccountNotFoundNoticeProps) {
  const t = useT().auth.accountNotFound;
  return (
    <View
      role="status"
      aria-live="polite"
      onLayout={onLayout}
      className="gap-3 rounded-control bg-brand-soft p-4 dark:bg-brand-soft-dark"
    >
      <View className="flex-row gap-3">
        <AppIcon name="information-circle-outline" size={20} color="brandDark" />
        <View className="min-w-0 flex-1 gap-1">
          <Text role="heading" className="text-[14px] font-bold text-ink dark:text-ink-dark">
            {t.title}
          </Text>
          <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">{t.detail}</Text>
        </View>
      </View>
      <ChunkyButton label={t.action} onPress={onSignUp} />
    </View>
  );
}
