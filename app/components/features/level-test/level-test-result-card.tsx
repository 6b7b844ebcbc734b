/*
 * Tells the outcome of a finished test, with the level under its long label and the estimated
 * vocabulary.
 */
import { JLPT_LEVEL_LONG_LABELS } from '@wendle/common';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { JlptTestResult } from './level-sync-offer';

export function LevelTestResultCard({
  result: { assessedLevel, estimatedVocabulary },
}: {
  result: JlptTestResult;
}) {
  // The detail is a function of both values and gets the estimate as a plain number, so how that
  // number is written is up to the translation.
  const { doneTitle, doneDetail } = useT().levelTest;
  return (
    <SurfaceCard className="flex-row items-start gap-3 p-4">
      <ToneIcon icon="trophy" tone="success" iconSize={20} />
      <View className="min-w-0 flex-1">
        <Text className="font-bold text-[16px] text-ink leading-[22px] dark:text-ink-dark">{doneTitle}</Text>
        <Text className="mt-0.5 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {doneDetail(JLPT_LEVEL_LONG_LABELS[assessedLevel], estimatedVocabulary)}
        </Text>
      </View>
    </SurfaceCard>
  );
}
