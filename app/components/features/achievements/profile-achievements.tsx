/*
 * Shows a few achievements on the profile, under a heading that opens the whole list. A signed-in
 * learner gets the choice of `profileAchievements`, a guest gets fixed placeholders, all locked,
 * with a line of text below. The card holds tiles when there is something to show and a skeleton
 * while that is loading; with neither, the card is left out and the heading stands alone.
 */
import { ACHIEVEMENTS } from '@wendle/common';
import type { AchievementItem } from '@wendle/common/contract';
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { AchievementTile } from './achievement-tile';
import { profileAchievements } from './achievement-views';

interface ProfileAchievementsProps {
  /**
   * While undefined, the count is left out of the heading and a signed-in learner has no tiles.
   */
  items: readonly AchievementItem[] | undefined;
  unlockedCount: number;
  total: number;
  /**
   * Matters only while nothing is chosen, so a reload with items at hand keeps the tiles on the
   * screen.
   */
  loading: boolean;
  signedIn: boolean;
  /**
   * Goes to the heading and unchanged to each tile, so a stable function spares the memoised tiles
   * a render.
   */
  onOpenAll: () => void;
}

/** What a guest could earn first. */
const placeholders: AchievementItem[] = ACHIEVEMENTS.filter(({ id }) =>
  ['first_article', 'streak_7', 'first_review'].includes(id),
).map(({ id, family, threshold }) => ({
  id,
  family,
  threshold,
  level: null,
  value: 0,
  unlocked: false,
  unlockedOn: null,
}));

/**
 * Keys for the skeleton's columns, as many as the default limit of `profileAchievements`, so that
 * three tiles take the same places.
 */
const COLUMNS = ['a', 'b', 'c'];

/** A few achievements, and the way to all of them. */
export const ProfileAchievements = memo(function ProfileAchievements({
  items,
  unlockedCount,
  total,
  loading,
  signedIn,
  onOpenAll,
}: ProfileAchievementsProps) {
  const texts = useT().profile.achievements;
  // For a guest `items` is ignored, even when it is filled. A signed-in learner without a list
  // gets an empty choice, which is what lets the skeleton appear.
  const chosen = useMemo(
    () => (signedIn ? profileAchievements(items ?? []) : placeholders),
    [items, signedIn],
  );
  // A list of one or none, so that both joins below can spread it without leaving a stray
  // separator: title, count and `seeAll` for a learner with data, title and `seeAll` for a guest.
  const count = signedIn && items ? [texts.count(unlockedCount, total)] : [];
  return (
    <View>
      <Pressable
        role="button"
        aria-label={[texts.title, ...count, texts.seeAll].join(', ')}
        onPress={onOpenAll}
        className="mb-2 min-h-11 flex-row items-center justify-between gap-3 active:opacity-70"
      >
        <Text className="shrink font-bold text-[17px] text-ink dark:text-ink-dark">{texts.title}</Text>
        <View className="shrink flex-row items-center gap-1">
          <Text className="shrink text-[13px] text-muted dark:text-muted-dark">
            {[...count, texts.seeAll].join(' · ')}
          </Text>
          <AppIcon name="chevron-forward" size={15} color="subtle" />
        </View>
      </Pressable>
      {(chosen.length > 0 || loading) && (
        <SurfaceCard className="gap-3 px-3 py-4">
          {chosen.length > 0 ? (
            <View className="flex-row gap-2">
              {chosen.map((item) => (
                <AchievementTile key={item.id} item={item} onPress={onOpenAll} />
              ))}
            </View>
          ) : (
            <SkeletonGroup className="flex-row gap-2">
              {COLUMNS.map((column) => (
                <View key={column} className="flex-1 items-center gap-2.5">
                  <Skeleton round width={64} height={64} />
                  <Skeleton width="70%" height={12} />
                </View>
              ))}
            </SkeletonGroup>
          )}
          {!signedIn && (
            <Text className="text-center text-[13px] text-muted dark:text-muted-dark">{texts.signedOut}</Text>
          )}
        </SurfaceCard>
      )}
    </View>
  );
});
