import type { JlptLevel, TodayArticleReason } from '@wendle/common';
import type { Database } from '../database/open-database';

/** What a day's plan asks, fixed at its first look; how far it is done is worked out at each look. */
export type PlannedTask =
  | { type: 'set_level' }
  | { type: 'continue_reading'; versionId: string }
  | { type: 'review_due'; count: number; reviewedBefore: number }
  | ({ type: 'today_article' } & ArticleChoice)
  | { type: 'learn_new_words'; level: JlptLevel; count: number };

export interface ArticleChoice {
  /** The level that was chosen or tested at the time: a new one asks for another article. */
  chosenFor: JlptLevel | null;
  versionId: string;
  level: JlptLevel;
  fromLevel?: JlptLevel;
  reasonCode: TodayArticleReason;
  /** Nothing new is left in the library. */
  again?: true;
}

export async function readTasks(
  database: Database,
  userId: string,
  day: string,
): Promise<PlannedTask[] | null> {
  const row = await database
    .selectFrom('todayTasks')
    .select('tasks')
    .where('userId', '=', userId)
    .where('day', '=', day)
    .executeTakeFirst();
  return row ? JSON.parse(row.tasks) : null;
}

export async function keepTasks(
  database: Database,
  userId: string,
  day: string,
  tasks: PlannedTask[],
): Promise<void> {
  const row = { userId, day, tasks: JSON.stringify(tasks) };
  await database
    .insertInto('todayTasks')
    .values(row)
    .onConflict((conflict) => conflict.doUpdateSet(row))
    .execute();
}

/** The versions that were a day's article only because the learner's level had nothing new left. */
export async function readFillIns(database: Database, userId: string): Promise<Set<string>> {
  const rows = await database.selectFrom('todayTasks').select('tasks').where('userId', '=', userId).execute();
  const tasks = rows.flatMap((row): PlannedTask[] => JSON.parse(row.tasks));
  return new Set(
    tasks.flatMap((task) =>
      task.type === 'today_article' && task.reasonCode === 'level_exhausted' ? [task.versionId] : [],
    ),
  );
}
