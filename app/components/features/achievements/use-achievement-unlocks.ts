import type { AchievementItem } from '@wendle/common/contract';
import { useEffect } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { announceAchievements, takeNewAchievements } from './announce-achievements';

/** Tells of what is new in a list that is on the screen. */
export function useAchievementUnlocks(items: readonly AchievementItem[] | undefined, enabled = true): void {
  const userId = useAuthState().user?.id;
  useEffect(() => {
    if (enabled && items && userId !== undefined)
      takeNewAchievements(userId, items).then(announceAchievements);
  }, [enabled, items, userId]);
}
