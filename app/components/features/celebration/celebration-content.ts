import type { AppIconName } from '@/components/shared/icon/app-icon';
import type { Tone } from '@/components/shared/theme/tone';
import type { AchievementBadge } from '../achievements/announce-achievements';

export interface CelebrationStat {
  key: string;
  icon: AppIconName;
  tone: Tone;
  label: string;
  value: string;
}

/** What has been achieved, as the reward screen shows it. */
export interface CelebrationContent {
  icon: AppIconName;
  tone: Tone;
  title: string;
  detail?: string;
  stats: readonly CelebrationStat[];
  /** `increased` tells that this success made it grow. */
  streak: { days: number; increased: boolean } | null;
  badges?: readonly AchievementBadge[];
  primary?: { label: string; icon: AppIconName; onPress: () => void };
}
