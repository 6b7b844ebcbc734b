import { memo } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

export const HubSignInCard = memo(function HubSignInCard({ onSignIn }: { onSignIn: () => void }) {
  const { title, detail, action } = useT().vocabulary.hub.signedOut;
  return (
    <View className="flex-row items-start gap-3 rounded-card bg-brand-soft p-4 dark:bg-brand-soft-dark">
      <ToneIcon icon="word-book" className="bg-elevated dark:bg-elevated-dark" />
      <View className="min-w-0 flex-1">
        <Text className="font-bold text-[15px] text-ink leading-[21px] dark:text-ink-dark">{title}</Text>
        <Text className="mt-0.5 text-[13px] text-muted leading-[19px] dark:text-muted-dark">{detail}</Text>
        <ChunkyButton size="sm" icon="person" label={action} onPress={onSignIn} className="mt-3 self-start" />
      </View>
    </View>
  );
});
