import { randomUUID } from 'node:crypto';
import { AUDIO_SAMPLE_TEXT, DEFAULT_AUDIO_VOICE_ID } from '@wendle/common';
import { sql } from 'kysely';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { openTestDatabase } from '../testing/open-test-database';
import { type Client, startTestServer, type TestServer } from '../testing/start-test-server';
import { placeWords } from './speak-text';
import { createToolJobs, type Workers } from './tool-jobs';
import { ToolFailure } from './tool-work';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const ask = (text: string, requestId = randomUUID()) => ({
  text,
  voiceId: DEFAULT_AUDIO_VOICE_ID,
  requestId,
});

async function finish({ app }: Client, id: string) {
  await vi.waitUntil(async () => (await app.audioGenerator.status({ id })).status !== 'running', {
    timeout: 60_000,
    interval: 50,
  });
  return app.audioGenerator.detail({ id });
}

test('a text is said whole, for its owner alone, and its sound goes with the record', async () => {
  const token = await server.signUp('speaker@example.com');
  const client = server.as(token);
  const { app } = client;
  const { id } = await app.audioGenerator.generate(ask(` ${AUDIO_SAMPLE_TEXT}\r\n`));
  const job = await finish(client, id);
  expect(job.output?.wordTimings?.map(({ text }) => text).join('')).toBe(AUDIO_SAMPLE_TEXT);
  expect(job.output?.reading).toContain('うぇんどる');

  const listen = (as?: string) =>
    fetch(job.audioUrl ?? '', {
      headers: { range: 'bytes=0-9', ...(as && { authorization: `Bearer ${as}` }) },
    });
  const other = await server.signUp('listener@example.com');
  expect([(await listen()).status, (await listen(other)).status]).toEqual([401, 404]);
  const piece = await listen(token);
  expect([piece.status, (await piece.arrayBuffer()).byteLength]).toEqual([206, 10]);
  await expect(server.as(other).app.audioGenerator.detail({ id })).rejects.toMatchObject({
    code: 'NOT_FOUND',
  });

  await app.audioGenerator.delete({ id });
  expect((await listen(token)).status).toBe(404);
  expect(await app.audioGenerator.history({})).toEqual({ items: [] });
  const cursor = { time: Number.MAX_SAFE_INTEGER, id };
  await expect(app.audioGenerator.history({ cursor })).rejects.toMatchObject({ code: 'BAD_REQUEST' });
  // The run was made, though nothing is left of it.
  expect((await app.audioGenerator.access()).quota.remainingCount).toBe(9);
});

test('a guest takes what was made along into an account', async () => {
  const guestToken = await server.startGuest();
  const guest = server.as(guestToken);
  const { id } = await guest.app.audioGenerator.generate(ask('猫です。'));
  await finish(guest, id);
  const user = server.as(await server.signUp('merged@example.com'));
  expect(await user.app.mobile.guest.merge({ guestToken })).toEqual({ status: 'merged' });
  expect((await user.app.audioGenerator.history({})).items).toMatchObject([{ id, text: '猫です。' }]);
});

test('what the voice can not say fails, and costs nothing', async () => {
  const client = server.as(await server.startGuest());
  const { id } = await client.app.audioGenerator.generate(ask('Привет、元気？'));
  expect(await finish(client, id)).toMatchObject({ status: 'failed' });
  const comparison = await client.app.translationComparison.generate({
    ...ask('Привет、元気？'),
    language: 'en',
  });
  await vi.waitUntil(
    async () =>
      (await client.app.translationComparison.detail(comparison)).errorCode === 'AUDIO_TEXT_MISMATCH',
    { timeout: 60_000 },
  );
  expect((await client.app.audioGenerator.access()).quota.remainingCount).toBe(10);
  await expect(client.app.audioGenerator.generate(ask('…！'))).rejects.toMatchObject({
    message: 'TEXT_LIMIT',
  });
});

test('marks stand with the words around them', () => {
  const text = '「はい」、と「犬」が言った。';
  const places = placeWords(
    text,
    ['はい', 'と', '犬', 'が', '言った'].map((word) => ({ text: word })),
  );
  expect(places.map(({ start, end }) => text.slice(start, end))).toEqual([
    '「はい」、',
    'と',
    '「犬」',
    'が',
    '言った。',
  ]);
  expect(() => placeWords('犬とкот', [{ text: '犬' }, { text: 'と' }])).toThrow(ToolFailure);
});

/** A learner's database, and workers that end when the test says so. */
async function openJobs() {
  const { database, close } = await openTestDatabase();
  const output = { wordTimings: [], reading: '', durationMs: 1 };
  const finishers: (() => void)[] = [];
  const never = () => Promise.reject(new ToolFailure('UNUSED'));
  const workers: Workers = {
    audio: () => new Promise((resolve) => finishers.push(() => resolve({ output }))),
    sentence: never,
    comparison: never,
  };
  return { database, workers, finishers, close };
}

const input = { text: '猫', voiceId: 'hana' };

test('a request that is sent twice has one effect, one job runs at a time, and a stopped one goes on', async () => {
  const { database, workers, finishers, close } = await openJobs();
  const jobs = createToolJobs(database, workers);
  const start = (requestId: string, text = '猫') => jobs.start('audio', 'aki', requestId, { ...input, text });

  const [first, again] = await Promise.all([start('one'), start('one')]);
  expect(again.id).toBe(first.id);
  expect(finishers).toHaveLength(1);
  expect((await jobs.access('audio', 'aki')).activeId).toBe(first.id);
  await expect(start('one', '犬')).rejects.toMatchObject({ message: 'REQUEST_CONFLICT' });
  await expect(start('two')).rejects.toMatchObject({ message: 'GENERATION_ACTIVE' });

  const closed = jobs.close();
  finishers[0]?.();
  await closed;
  const next = createToolJobs(database, workers);
  await next.resume();
  expect(finishers).toHaveLength(2);
  finishers[1]?.();
  await vi.waitUntil(async () => (await next.find('audio', 'aki', first.id)).status === 'succeeded');
  expect(await next.access('audio', 'aki')).toMatchObject({ activeId: null, quota: { remainingCount: 9 } });

  for (let run = 2; run <= 10; run++) {
    await next.start('audio', 'aki', `run ${run}`, input);
    finishers.at(-1)?.();
    await vi.waitUntil(async () => (await next.access('audio', 'aki')).activeId === null);
  }
  await expect(next.start('audio', 'aki', 'run 11', input)).rejects.toMatchObject({
    message: 'DAILY_QUOTA_EXHAUSTED',
  });
  expect((await next.start('audio', 'aki', 'run 10', input)).status).toBe('succeeded');
  await next.close();
  await close();
});

test('an end that can not be written is written as soon as it can, and closing does not wait for it', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { database, workers, finishers, close } = await openJobs();
  const setPages = (count: number) => sql`PRAGMA max_page_count = ${sql.lit(count)}`.execute(database);
  const output = { wordTimings: [], reading: 'ねこ'.repeat(5_000), durationMs: 1 };
  workers.audio = () => new Promise((resolve) => finishers.push(() => resolve({ output })));

  const jobs = createToolJobs(database, workers);
  const { id } = await jobs.start('audio', 'aki', 'one', input);
  await setPages(1);
  finishers[0]?.();
  await vi.waitUntil(() => log.mock.calls.length > 0);
  expect((await jobs.find('audio', 'aki', id)).status).toBe('running');
  await setPages(1_000_000);
  vi.runAllTimers();
  await vi.waitUntil(async () => (await jobs.access('audio', 'aki')).activeId === null);
  expect((await jobs.find('audio', 'aki', id)).output).toEqual(output);

  await jobs.start('audio', 'aki', 'two', input);
  await setPages(1);
  finishers[1]?.();
  await vi.waitUntil(() => log.mock.calls.length > 1);
  await jobs.close();
  await close();
  vi.runAllTimers();
  expect(log).toHaveBeenCalledTimes(2);
  log.mockRestore();
  vi.useRealTimers();
});
