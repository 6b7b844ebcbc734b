import { useEffect } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { useFeatureGate } from '../auth/use-feature-gate';

interface WordSignInCardProps {
  word: string;
  gate: keyof typeof GATE_SCREENS;
  /** Closes the sheet that the card stands in. */
  closeFirst?: () => Promise<void>;
}

const GATE_SCREENS = { word_lookup: 'article_reader', vocabulary_detail: 'vocabulary_detail' } as const;

/** In the place of a word's entry, which only users see. */
export function WordSignInCard({ word, gate, closeFirst }: WordSignInCardProps) {
  const { signInTitle: title, signInDetail: detail, signIn } = useT().accessLimits.word;
  const { requireSignIn } = useFeatureGate();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each word that a guest meets counts
  useEffect(() => {
    analytics.capture('auth_gate_shown', { reason: gate, screen: GATE_SCREENS[gate] });
  }, [word, gate]);
  return (
    <View className="items-start gap-4 rounded-card border border-line bg-app p-4 dark:border-line-dark dark:bg-app-dark">
      <View className="gap-1">
        <Text className="font-bold text-[16px] text-ink dark:text-ink-dark">{title}</Text>
        <Text className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">{detail}</Text>
      </View>
      <ChunkyButton
        size="sm"
        label={signIn}
        onPress={() => requireSignIn({ title, detail }, undefined, { closeFirst })}
      />
    </View>
  );
}
