/*
 * Invites a guest to sign in from within the page. The card takes no props: its texts come from
 * the translations and its button opens the shared login prompt.
 */
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useAuthPrompt } from '../auth/use-auth-prompt';

export function GuestSignInCard() {
  // Title and detail are used twice, on the card and as the arguments of promptLogin, so a change
  // to either text changes what the prompt is given too.
  const { signInTitle, signInDetail, signIn } = useT().today.guest;
  const { promptLogin } = useAuthPrompt();
  return (
    <View className="flex-row items-start gap-3 rounded-card bg-brand-soft p-4 dark:bg-brand-soft-dark">
      <ToneIcon icon="flame" className="bg-elevated dark:bg-elevated-dark" />
      <View className="min-w-0 flex-1">
        <Text className="font-bold text-[15px] text-ink leading-[21px] dark:text-ink-dark">
          {signInTitle}
        </Text>
        <Text className="mt-0.5 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {signInDetail}
        </Text>
        <ChunkyButton
          size="sm"
          label={signIn}
          onPress={() => promptLogin(signInTitle, signInDetail)}
          className="mt-3 self-start"
        />
      </View>
    </View>
  );
}
