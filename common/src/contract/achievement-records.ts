import type { AchievementFamily, AchievementId } from '../achievements/achievement-catalogue';
import type { Level } from './primitives';

export interface AchievementItem {
  id: AchievementId;
  family: AchievementFamily;
  threshold: number;
  /** Of the achievements for a level. */
  level: Level | null;
  /** What grows towards the threshold, and beyond. */
  value: number;
  unlocked: boolean;
  /** The learner's own day; null while it is locked, or when nobody knows it. */
  unlockedOn: string | null;
}

export interface AchievementList {
  items: AchievementItem[];
  total: number;
  unlockedCount: number;
}
