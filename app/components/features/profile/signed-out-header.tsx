/*
 * Shows a guest an invitation to sign in: a round person icon beside a title and a detail line,
 * with a button below. It holds no state; the wording comes from the profile messages and the
 * press goes straight to the caller's handler.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

/**
 * memo compares onSignIn by identity, so a caller that passes a new function on each render makes
 * this render again too.
 */
export const SignedOutHeader = memo(function SignedOutHeader({ onSignIn }: { onSignIn: () => void }) {
  const { title, detail, action } = useT().profile.signedOut;
  return (
    <View className="gap-4">
      <View className="flex-row items-center gap-4">
        <View className="size-16 items-center justify-center rounded-full bg-surface dark:bg-surface-dark">
          <AppIcon name="person-outline" size={28} color="subtle" />
        </View>
        <View className="min-w-0 flex-1 gap-1">
          <Text role="heading" className="font-bold text-[22px] text-ink leading-[27px] dark:text-ink-dark">
            {title}
          </Text>
          <Text className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">{detail}</Text>
        </View>
      </View>
      <ChunkyButton icon="person-outline" label={action} onPress={onSignIn} />
    </View>
  );
});
