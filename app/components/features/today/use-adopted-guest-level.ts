import type { UserProfile } from '@wendle/common/contract';
import { useEffect } from 'react';
import { guestLevelStore } from '@/state/guest-level';
import { levelOf } from './today-copy';
import type { LevelChoice } from './use-level-choice';

/** An account without a level takes over the one that its owner picked as a guest. */
export function useAdoptedGuestLevel(profile: UserProfile | null, saveLevel: LevelChoice['saveLevel']): void {
  const lacksLevel = profile !== null && levelOf(profile) === null;
  useEffect(() => {
    if (!lacksLevel) return;
    const adopt = async () => {
      const level = await guestLevelStore.get();
      if (level && (await saveLevel(level))) guestLevelStore.clear();
    };
    adopt();
  }, [lacksLevel, saveLevel]);
}
