/*
 * Draws a card with a title, a line of detail and a sign-in button. It checks neither whether the
 * user is signed in nor where the button leads: the parent decides when to render it and what a
 * press does. The button's label comes from the messages, the other texts from the parent.
 */
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

interface SignInHintProps {
  title: string;
  detail: string;
  onPress: () => void;
}

/** Tells a guest that there is more to the page. */
export function SignInHint({ title, detail, onPress }: SignInHintProps) {
  const { signIn } = useT().vocabulary.detail;
  return (
    <View className="mt-4 flex-row items-center gap-3 rounded-card bg-accent-soft p-4 dark:bg-accent-soft-dark">
      <ToneIcon icon="sparkles" tone="accent" iconSize={20} className="bg-elevated dark:bg-elevated-dark" />
      <View className="min-w-0 flex-1 gap-0.5">
        <Text className="font-bold text-[14px] text-ink dark:text-ink-dark">{title}</Text>
        <Text className="text-[12px] text-muted leading-[17px] dark:text-muted-dark">{detail}</Text>
      </View>
      <ChunkyButton size="sm" variant="ink" label={signIn} onPress={onPress} />
    </View>
  );
}
