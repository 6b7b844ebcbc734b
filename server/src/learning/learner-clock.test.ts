import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestServer, type TestServer } from '../testing/start-test-server';
import { clockIn } from './learner-clock';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(async () => {
  vi.useRealTimers();
  await server.stop();
});

test.each([
  ['Asia/Tokyo', '2026-03-10', '2026-03-09T15:00:00.000Z'],
  ['Asia/Kathmandu', '2026-03-10', '2026-03-09T18:15:00.000Z'],
  ['America/Los_Angeles', '2026-03-09', '2026-03-09T07:00:00.000Z'],
  ['Pacific/Kiritimati', '2026-03-10', '2026-03-09T10:00:00.000Z'],
  // The clocks go forward at midnight.
  ['America/Santiago', '2026-09-06', '2026-09-06T04:00:00.000Z'],
])('in %s the day %s begins at %s', (timeZone, day, moment) => {
  const clock = clockIn(timeZone);
  expect(clock.startOf(day)).toBe(moment);
  expect(clock.dayOf(new Date(Date.parse(moment) - 1).toISOString()) < day).toBe(true);
});

test("a word stands under the learner's own day, also for calls that don't tell the time zone", async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-03-09T23:00:00Z') });
  const { app } = server.as(await server.signUp('tokyo@example.com'));
  await app.today.get({ localDate: '2026-03-10', timeZone: 'Asia/Tokyo' });
  await app.learning.weekly({ localDate: '2026-03-10', timeZone: 'Nowhere/Special', weekStartsOn: 1 });
  await app.bookmark.toggleVocabulary({
    text: '傘',
    reading: 'かさ',
    definitionEn: '',
    contextDefinitionEn: '',
  });
  const today = { date: '2026-03-10', wordsSaved: 1 };
  expect((await app.learning.sidebar({})).activityHeatmap.at(-1)).toMatchObject(today);

  vi.setSystemTime('2026-03-10T18:00:00Z');
  await app.today.get({ localDate: '2026-03-10', timeZone: 'Europe/London' });
  expect((await app.learning.sidebar({})).activityHeatmap.at(-1)).toMatchObject(today);
});

test('a streak goes on over the day that a flight over the date line leaves out', async () => {
  const { app } = server.as(await server.signUp('auckland@example.com'));
  const readIn = async (timeZone: string, now: string, localDate: string) => {
    vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(now) });
    const text = { articleId: 'bakery-cat', articleVersionId: 'bakery-cat-n5', localDate };
    for (let part = 0; part < 4; part++) await app.learning.recordReading({ ...text, seconds: 15 });
    return (await app.today.get({ localDate, timeZone })).streak.current;
  };
  expect(await readIn('America/Los_Angeles', '2026-03-09T01:00:00Z', '2026-03-08')).toBe(1);
  expect(await readIn('Pacific/Auckland', '2026-03-09T20:00:00Z', '2026-03-10')).toBe(2);
});
