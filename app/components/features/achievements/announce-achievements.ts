import type { QueryClient } from '@tanstack/react-query';
import type { AchievementItem } from '@wendle/common/contract';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import type { Tone } from '@/components/shared/theme/tone';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { achievementSeenStore } from '@/lib/achievement-seen-store';
import { currentUserId } from '@/lib/current-user';
import { ACHIEVEMENT_LOOK } from './achievement-look';
import { newlyUnlocked, seenAfter } from './achievement-views';
import { achievementsQueryOptions } from './use-achievements';

export interface AchievementBadge {
  key: string;
  icon: AppIconName;
  tone: Tone;
  eyebrow: string;
  label: string;
}

/** What has been handed out to be told in this run, by user: a write to the device can be slow, or fail. */
const claimed = new Set<string>();

/** Hands out what nobody has told the user on this device yet, each once. Whoever takes it has to tell it. */
export async function takeNewAchievements(
  userId: string,
  items: readonly AchievementItem[],
): Promise<AchievementItem[]> {
  const seen = await achievementSeenStore.get(userId);
  // From here to the notes in `claimed` nothing may wait, or another claim could take the same.
  const claimOf = ({ id }: AchievementItem) => `${userId}:${id}`;
  const fresh = newlyUnlocked(items, seen).filter((item) => !claimed.has(claimOf(item)));
  for (const item of fresh) claimed.add(claimOf(item));
  const nowSeen = seenAfter(items, seen);
  if (nowSeen.length !== seen?.size) achievementSeenStore.set(userId, nowSeen);
  return fresh;
}

/** The same from what the server says now; nothing when it says nothing. */
export async function claimNewAchievements(client: QueryClient, userId: string): Promise<AchievementItem[]> {
  try {
    const fresh = { staleTime: 0, retry: false };
    const { items } = await client.fetchQuery({ ...achievementsQueryOptions(userId), ...fresh });
    // Whoever has signed in meanwhile was asked for, and has achievements of his own.
    return currentUserId() === userId ? await takeNewAchievements(userId, items) : [];
  } catch {
    return [];
  }
}

export function announceAchievements(items: readonly AchievementItem[]): void {
  const [first] = items;
  if (!first) return;
  const texts = getMessages().achievements;
  appToast.success(
    items.length === 1 ? texts.newUnlock(texts.items[first.id].name) : texts.newUnlocks(items.length),
  );
}

export async function announceNewAchievements(client: QueryClient, userId: string): Promise<void> {
  announceAchievements(await claimNewAchievements(client, userId));
}

export function achievementBadges(
  items: readonly AchievementItem[],
  { achievements: texts } = getMessages(),
): AchievementBadge[] {
  return items.map(({ id, family }) => ({
    key: id,
    ...ACHIEVEMENT_LOOK[family],
    eyebrow: texts.newBadge,
    label: texts.items[id].name,
  }));
}
