import { randomUUID } from 'node:crypto';
import { ORPCError } from '@orpc/server';
import { AI_TOOL_DAILY_LIMIT } from '@wendle/common';
import type { AiJobStatus, AiToolAccess, HistoryCursor, HistoryPage } from '@wendle/common/contract';
import type { Selectable, Updateable } from 'kysely';
import type { Database } from '../database/open-database';
import type { ToolJobTable } from '../database/tables';
import { type LearnerClock, readClock } from '../learning/learner-clock';
import { addDays } from '../learning/local-day';
import { type Made, ToolFailure, type ToolName, type ToolWork } from './tool-work';

/** One thing that a learner asked of a tool. */
export interface ToolJob<Name extends ToolName> {
  id: string;
  userId: string;
  status: AiJobStatus;
  input: ToolWork[Name]['input'];
  output: ToolWork[Name]['output'] | null;
  errorCode: string | null;
  createdAt: string;
}

/** How each tool does its work. */
export type Workers = {
  [Name in ToolName]: (job: ToolJob<Name>) => Promise<Made<ToolWork[Name]['output']>>;
};

/**
 * The jobs of all tools. A job belongs to its account, runs beside the calls, and begins anew when the server was
 * stopped before its end.
 */
export interface ToolJobs {
  access(tool: ToolName, userId: string): Promise<AiToolAccess>;
  /** A request that was sent before gives its job, and costs nothing more. */
  start<Name extends ToolName>(
    tool: Name,
    userId: string,
    requestId: string,
    input: ToolWork[Name]['input'],
  ): Promise<ToolJob<Name>>;
  find<Name extends ToolName>(tool: Name, userId: string, id: string): Promise<ToolJob<Name>>;
  /** The latest first. */
  history<Name extends ToolName>(
    tool: Name,
    userId: string,
    cursor?: HistoryCursor,
  ): Promise<HistoryPage<ToolJob<Name>>>;
  delete(tool: ToolName, userId: string, id: string): Promise<void>;
  /** What a job says aloud; null when it is not the account's. */
  findSound(userId: string, id: string): Promise<Uint8Array | null>;
  /** Goes on with what was running when the server stopped. */
  resume(): Promise<void>;
  /** Waits until nothing is written any more. What was running goes on at the next start. */
  close(): Promise<void>;
}

const MINUTE_LIMIT = 10;
const PAGE_LENGTH = 20;
const RETRY_MS = 5_000;

interface JobEnd {
  changes: Pick<Updateable<ToolJobTable>, 'status' | 'output' | 'errorCode'>;
  sound?: Uint8Array;
}

export function createToolJobs(database: Database, workers: Workers): ToolJobs {
  const running = new Set<Promise<void>>();
  let isClosing = false;

  const work = async <Name extends ToolName>(tool: Name, job: ToolJob<Name>): Promise<JobEnd> => {
    try {
      const { output, sound } = await workers[tool](job);
      return { changes: { status: 'succeeded', output: JSON.stringify(output) }, sound };
    } catch (error) {
      const isExpected = error instanceof ToolFailure;
      if (!isExpected && !isClosing) console.error(`The tool ${tool} failed:`, error);
      return { changes: { status: 'failed', errorCode: isExpected ? error.message : null } };
    }
  };

  /** A job whose end isn't written counts as running and keeps its learner from the tool, so this never gives up. */
  const keepEnd = async (tool: ToolName, id: string, end: JobEnd): Promise<void> => {
    if (isClosing) return;
    try {
      await writeEnd(database, id, end);
    } catch (error) {
      console.error(`The end of a job of the tool ${tool} can't be written yet:`, error);
      setTimeout(() => track(keepEnd(tool, id, end)), RETRY_MS).unref();
    }
  };

  const run = <Name extends ToolName>(tool: Name, job: ToolJob<Name>): void =>
    track(work(tool, job).then((end) => keepEnd(tool, job.id, end)));

  const track = (step: Promise<void>): void => {
    const tracked = step.finally(() => running.delete(tracked));
    running.add(tracked);
  };

  const ownJobs = (tool: ToolName, userId: string) =>
    database
      .selectFrom('toolJob')
      .selectAll()
      .where('tool', '=', tool)
      .where('userId', '=', userId)
      .where('isDeleted', '=', 0);

  return {
    async access(tool, userId) {
      const clock = await readClock(database, userId);
      const rows = await recentRuns(database, tool, userId, clock.startOf(clock.today));
      return {
        enabled: true,
        activeId: rows.find(isRunning)?.id ?? null,
        dailyLimit: AI_TOOL_DAILY_LIMIT,
        quota: { remainingCount: Math.max(0, AI_TOOL_DAILY_LIMIT - chargedToday(rows, clock).length) },
        resetsAt: clock.startOf(addDays(clock.today, 1)),
      };
    },

    async start(tool, userId, requestId, input) {
      const clock = await readClock(database, userId);
      const text = JSON.stringify(input);
      const { row, isNew } = await database.transaction().execute(async (transaction) => {
        const known = await transaction
          .selectFrom('toolJob')
          .selectAll()
          .where('userId', '=', userId)
          .where('tool', '=', tool)
          .where('requestId', '=', requestId)
          .executeTakeFirst();
        if (known) {
          if (known.isDeleted || known.input !== text) throw refusal('CONFLICT', 'REQUEST_CONFLICT');
          return { row: known, isNew: false };
        }
        const minuteAgo = new Date(Date.parse(clock.now) - 60_000).toISOString();
        const today = clock.startOf(clock.today);
        const [earlier = today] = [today, minuteAgo].sort();
        const rows = await recentRuns(transaction, tool, userId, earlier);
        if (rows.some(isRunning)) throw refusal('CONFLICT', 'GENERATION_ACTIVE');
        if (chargedToday(rows, clock).length >= AI_TOOL_DAILY_LIMIT)
          throw refusal('TOO_MANY_REQUESTS', 'DAILY_QUOTA_EXHAUSTED');
        if (rows.filter((row) => row.createdAt > minuteAgo).length >= MINUTE_LIMIT) {
          throw refusal('TOO_MANY_REQUESTS', 'AUDIO_GENERATOR_RATE_LIMITED');
        }
        const row = await transaction
          .insertInto('toolJob')
          .values({
            id: randomUUID(),
            userId,
            tool,
            requestId,
            input: text,
            status: 'running',
            createdAt: clock.now,
          })
          .returningAll()
          .executeTakeFirstOrThrow();
        return { row, isNew: true };
      });
      const job = toJob<typeof tool>(row);
      if (isNew) run(tool, job);
      return job;
    },

    async find(tool, userId, id) {
      const row = await ownJobs(tool, userId).where('id', '=', id).executeTakeFirst();
      if (!row) throw new ORPCError('NOT_FOUND');
      return toJob(row);
    },

    async history(tool, userId, cursor) {
      let jobs = ownJobs(tool, userId).orderBy('createdAt', 'desc').orderBy('id', 'desc');
      if (cursor) {
        const time = new Date(cursor.time).toISOString();
        jobs = jobs.where(({ eb, and, or }) =>
          or([eb('createdAt', '<', time), and([eb('createdAt', '=', time), eb('id', '<', cursor.id)])]),
        );
      }
      const rows = await jobs.limit(PAGE_LENGTH + 1).execute();
      const items = rows.slice(0, PAGE_LENGTH);
      const last = items.at(-1);
      return {
        items: items.map((row) => toJob<typeof tool>(row)),
        ...(last &&
          rows.length > PAGE_LENGTH && { nextCursor: { time: Date.parse(last.createdAt), id: last.id } }),
      };
    },

    async delete(tool, userId, id) {
      await database.transaction().execute(async (transaction) => {
        const { numUpdatedRows } = await transaction
          .updateTable('toolJob')
          .set({ isDeleted: true, input: '', output: null })
          .where('id', '=', id)
          .where('tool', '=', tool)
          .where('userId', '=', userId)
          .where('isDeleted', '=', 0)
          .executeTakeFirstOrThrow();
        if (numUpdatedRows === 0n) throw new ORPCError('NOT_FOUND');
        await transaction.deleteFrom('toolSound').where('jobId', '=', id).execute();
      });
    },

    async findSound(userId, id) {
      const found = await database
        .selectFrom('toolSound')
        .innerJoin('toolJob', 'toolJob.id', 'toolSound.jobId')
        .select('toolSound.file')
        .where('toolJob.id', '=', id)
        .where('toolJob.userId', '=', userId)
        .executeTakeFirst();
      // The driver gives a bare buffer.
      return found ? new Uint8Array(found.file) : null;
    },

    async resume() {
      const rows = await database
        .selectFrom('toolJob')
        .selectAll()
        .where('status', '=', 'running')
        .where('isDeleted', '=', 0)
        .execute();
      for (const row of rows) run(row.tool, toJob(row));
    },

    async close() {
      isClosing = true;
      await Promise.all(running);
    },
  };
}

const writeEnd = (database: Database, id: string, { changes, sound }: JobEnd): Promise<void> =>
  database.transaction().execute(async (transaction) => {
    const { numUpdatedRows } = await transaction
      .updateTable('toolJob')
      .set(changes)
      .where('id', '=', id)
      .where('isDeleted', '=', 0)
      .executeTakeFirstOrThrow();
    if (!sound || numUpdatedRows === 0n) return;
    await transaction.insertInto('toolSound').values({ jobId: id, file: sound }).execute();
  });

/** What was asked for since that moment, and what is still running. */
const recentRuns = (database: Database, tool: ToolName, userId: string, since: string) =>
  database
    .selectFrom('toolJob')
    .select(['id', 'status', 'createdAt', 'isDeleted'])
    .where('userId', '=', userId)
    .where('tool', '=', tool)
    .where(({ eb, or }) => or([eb('createdAt', '>=', since), eb('status', '=', 'running')]))
    .execute();

type Run = Pick<Selectable<ToolJobTable>, 'status' | 'isDeleted' | 'createdAt'>;

const isRunning = ({ status, isDeleted }: Run) => status === 'running' && !isDeleted;
/** After a flight to the east, last night's runs lie after midnight there. */
const chargedToday = (rows: Run[], { dayOf, today }: LearnerClock) =>
  rows.filter(({ status, createdAt }) => status !== 'failed' && dayOf(createdAt) === today);

const refusal = (code: 'CONFLICT' | 'TOO_MANY_REQUESTS', message: string) => new ORPCError(code, { message });

function toJob<Name extends ToolName>(row: Selectable<ToolJobTable>): ToolJob<Name> {
  const { id, userId, status, input, output, errorCode, createdAt } = row;
  return {
    id,
    userId,
    status,
    input: JSON.parse(input),
    output: output === null ? null : JSON.parse(output),
    errorCode,
    createdAt,
  };
}
