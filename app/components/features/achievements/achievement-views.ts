import type { AchievementFamily } from '@wendle/common';
import type { AchievementItem } from '@wendle/common/contract';

const SECTIONS = [
  { key: 'reading', families: ['articles', 'perfect_quizzes'] },
  { key: 'streak', families: ['streak'] },
  { key: 'words', families: ['words_saved', 'words_mastered', 'review_sessions'] },
  { key: 'levels', families: ['jlpt_level', 'level_up'] },
] as const satisfies { key: string; families: AchievementFamily[] }[];

export interface AchievementSection {
  key: (typeof SECTIONS)[number]['key'];
  items: AchievementItem[];
}

/** What belongs together, without sections that are empty. */
export function achievementSections(items: readonly AchievementItem[]): AchievementSection[] {
  return SECTIONS.map(({ key, families }) => ({
    key,
    items: items.filter((item) => families.some((family) => family === item.family)),
  })).filter((section) => section.items.length > 0);
}

/** From 0 to 1. */
export function achievementProgress({ unlocked, value, threshold }: AchievementItem): number {
  if (unlocked) return 1;
  return threshold > 0 ? Math.min(1, value / threshold) : 0;
}

/** The latest first. Of those from one day, the later in the list was harder to get. */
export const recentUnlocked = (items: readonly AchievementItem[]): AchievementItem[] =>
  items
    .filter(({ unlocked }) => unlocked)
    .reverse()
    .sort((a, b) => compareTexts(b.unlockedOn ?? '', a.unlockedOn ?? ''));

/** The nearest first. */
export const nextUp = (items: readonly AchievementItem[]): AchievementItem[] =>
  items.filter(({ unlocked }) => !unlocked).sort((a, b) => achievementProgress(b) - achievementProgress(a));

/** A few for the profile: the latest, and in the places left the nearest of different kinds. */
export function profileAchievements(items: readonly AchievementItem[], limit = 3): AchievementItem[] {
  const chosen = recentUnlocked(items).slice(0, limit);
  const families = new Set<AchievementFamily>();
  for (const item of nextUp(items)) {
    if (chosen.length >= limit) break;
    if (families.has(item.family)) continue;
    families.add(item.family);
    chosen.push(item);
  }
  return chosen;
}

/** Nothing is new to a device that has no record yet. */
export const newlyUnlocked = (
  items: readonly AchievementItem[],
  seen: ReadonlySet<string> | null,
): AchievementItem[] => (seen ? items.filter(({ id, unlocked }) => unlocked && !seen.has(id)) : []);

export const seenAfter = (items: readonly AchievementItem[], seen: ReadonlySet<string> | null): string[] =>
  [...new Set([...(seen ?? []), ...items.filter(({ unlocked }) => unlocked).map(({ id }) => id)])].sort();

const compareTexts = (a: string, b: string): number => (a < b ? -1 : a > b ? 1 : 0);
