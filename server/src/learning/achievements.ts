import { type AchievementFamily, evaluateAchievements } from '@wendle/common';
import type { AchievementItem } from '@wendle/common/contract';
import type { Services } from '../services';
import { readAchievementFacts } from './achievement-facts';
import { type LearnerClock, readClock } from './learner-clock';

type Needed = Pick<Services, 'content' | 'database' | 'dictionary'>;

/** How far the learner has come. What was earned once stays so, with its first day, whatever is undone later. */
export async function readAchievements(
  services: Needed,
  userId: string,
  clock: LearnerClock,
  include?: readonly AchievementFamily[],
): Promise<AchievementItem[]> {
  const { database } = services;
  const items = evaluateAchievements(await readAchievementFacts(services, userId, clock), include);
  const rows = await database.selectFrom('achievement').selectAll().where('userId', '=', userId).execute();
  const earned = new Map(rows.map((row) => [row.id, row]));
  const added = items
    .filter(({ id, unlocked }) => unlocked && !earned.has(id))
    .map(({ id, unlockedOn }) => ({ userId, id, unlockedOn }));
  if (added.length > 0) {
    await database
      .insertInto('achievement')
      .values(added)
      .onConflict((conflict) => conflict.doNothing())
      .execute();
  }
  return items.map((item) => {
    const known = earned.get(item.id);
    return known ? { ...item, unlocked: true, unlockedOn: known.unlockedOn } : item;
  });
}

/** To be called before anything that counts is taken back. */
export async function keepAchievements(services: Needed, userId: string): Promise<void> {
  await readAchievements(services, userId, await readClock(services.database, userId));
}
