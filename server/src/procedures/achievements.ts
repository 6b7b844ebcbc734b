import { readAchievements } from '../learning/achievements';
import { readClock } from '../learning/learner-clock';
import { forUsers } from './implement';

export const achievements = {
  list: forUsers.app.achievements.list.handler(async ({ input, context }) => {
    const { database, caller } = context;
    const clock = await readClock(database, caller.id, input);
    const items = await readAchievements(context, caller.id, clock, input.include);
    return { items, total: items.length, unlockedCount: items.filter(({ unlocked }) => unlocked).length };
  }),
};
