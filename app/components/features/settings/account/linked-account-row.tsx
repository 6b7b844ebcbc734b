/*
 * Shows one sign-in method of the account with its name, its account id and a check mark. The row
 * offers no action.
 */
import type { LinkedAccount } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

export const LinkedAccountRow = memo(function LinkedAccountRow({ account }: { account: LinkedAccount }) {
  const { emailPassword } = useT().settings.securityDrawer;
  const { providerId, accountId } = account;
  // Keys are in lower case because the provider id is lowered before the lookup: Google and google
  // both find the same name. An id not listed here is shown as it came. The map is built during
  // rendering since the name for credential is translated.
  const names = new Map([
    ['apple', 'Apple'],
    ['google', 'Google'],
    ['credential', emailPassword],
  ]);
  return (
    <View className="min-h-[60px] flex-row items-center gap-3 px-4 py-2.5">
      <ToneIcon icon="link" iconSize={18} />
      <View className="min-w-0 flex-1">
        <Text className="font-bold text-[15px] text-ink dark:text-ink-dark">
          {names.get(providerId.toLowerCase()) ?? providerId}
        </Text>
        <Text numberOfLines={1} className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
          {accountId}
        </Text>
      </View>
      <AppIcon name="checkmark-circle" size={20} color="success" />
    </View>
  );
});
