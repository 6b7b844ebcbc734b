/*
 * Shows a centred message in a dashed card, with one optional button under it. It keeps no state:
 * the caller picks the text and decides what a press does.
 */
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Text } from '@/components/shared/text/text';

interface EmptyStateProps {
  text: string;
  /**
   * Left out where a press could change nothing, as with an empty deck; no button is drawn then.
   */
  action?: { label: string; variant: 'ink' | 'outline'; onPress: () => void };
}

/** In the place of a deck that isn't there. */
export const EmptyState = ({ text, action }: EmptyStateProps) => (
  <View className="min-h-72 items-center justify-center gap-4 rounded-card border border-line-strong border-dashed px-6 py-8 dark:border-line-strong-dark">
    <Text className="max-w-[360px] text-center text-[14px] text-muted leading-[21px] dark:text-muted-dark">
      {text}
    </Text>
    {action && (
      <ChunkyButton size="sm" variant={action.variant} label={action.label} onPress={action.onPress} />
    )}
  </View>
);
