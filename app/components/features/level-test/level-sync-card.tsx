/*
 * Puts two levels before the learner, the one read at now and the one assessed, and passes the
 * answer on through onAccept or onKeep. It holds no state of its own: the offer, the saving flag
 * and what follows a press all belong to whoever draws it.
 */
import { JLPT_LEVEL_LABELS } from '@wendle/common';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { LevelSyncOffer } from './level-sync-offer';

interface LevelSyncCardProps {
  offer: LevelSyncOffer;
  /**
   * While true, the accept button shows its loading state and the keep button is disabled and
   * dimmed.
   */
  saving: boolean;
  onAccept: () => void;
  onKeep: () => void;
}

/** Offers to read at the level that the test has found. */
export function LevelSyncCard({ offer, saving, onAccept, onKeep }: LevelSyncCardProps) {
  // These are functions of the labels: an offer from N3 to N4 puts N4 in the title and on the
  // accept button, N3 on the keep button, and both in the detail.
  const { title, detail, action, keep } = useT().levelGrowth.sync;
  const reading = JLPT_LEVEL_LABELS[offer.reading];
  const assessed = JLPT_LEVEL_LABELS[offer.assessed];
  return (
    <SurfaceCard className="gap-4 p-4">
      <View>
        <Text className="font-bold text-[17px] text-ink leading-[24px] dark:text-ink-dark">
          {title(assessed)}
        </Text>
        <Text className="mt-1 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {detail(reading, assessed)}
        </Text>
      </View>
      <View className="flex-row items-center gap-2">
        <ChunkyButton label={action(assessed)} loading={saving} onPress={onAccept} className="flex-1" />
        <Pressable
          role="button"
          aria-disabled={saving}
          disabled={saving}
          onPress={onKeep}
          className={cn('h-12 justify-center px-4 active:opacity-60', saving && 'opacity-60')}
        >
          <Text className="font-semibold text-[14px] text-muted dark:text-muted-dark">{keep(reading)}</Text>
        </Pressable>
      </View>
    </SurfaceCard>
  );
}
