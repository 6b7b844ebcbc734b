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

test.each<[string, [timeZone: string, time: string, reads?: false][], streak: number]>([
  [
    'goes on over the day that a flight to the east leaves out',
    [
      ['America/Los_Angeles', '03-08T20:00-07:00'],
      ['Asia/Tokyo', '03-10T20:00+09:00'],
    ],
    2,
  ],
  [
    'and with a stop on the way, a day before the app is opened again',
    [
      ['Europe/London', '03-08T18:00Z'],
      ['Asia/Singapore', '03-09T17:00+08:00', false],
      ['Australia/Sydney', '03-10T21:00+11:00'],
    ],
    2,
  ],
  [
    'and after a night far to the west',
    [
      ['Asia/Tokyo', '03-08T08:00+09:00'],
      ['America/Los_Angeles', '03-08T11:00-07:00', false],
      ['Asia/Tokyo', '03-10T16:00+09:00'],
    ],
    2,
  ],
  [
    'ends with a day that was missed on a short way',
    [
      ['Europe/Paris', '03-08T20:00+01:00'],
      ['Europe/Athens', '03-10T20:00+02:00'],
    ],
    1,
  ],
])('a streak %s', async (name, steps, streak) => {
  const { app } = server.as(await server.signUp(`${name.replace(/\W+/g, '-')}@example.com`));
  const text = { articleId: 'bakery-cat', articleVersionId: 'bakery-cat-n5' };
  let current = 0;
  for (const [timeZone, time, reads = true] of steps) {
    const localDate = `2026-${time.slice(0, 5)}`;
    vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(`2026-${time}`) });
    await app.today.get({ localDate, timeZone });
    for (let part = 0; reads && part < 4; part++)
      await app.learning.recordReading({ ...text, localDate, seconds: 15 });
    current = (await app.today.get({ localDate, timeZone })).streak.current;
  }
  expect(current).toBe(streak);
});

test('what was reviewed today is still done after a flight to the west', async () => {
  const { app } = server.as(await server.signUp('auckland@example.com'));
  const readTask = async (timeZone: string, time: string) => {
    vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(`2026-${time}`) });
    const { tasks } = await app.today.get({ localDate: `2026-${time.slice(0, 5)}`, timeZone });
    return tasks.find(({ type }) => type === 'review_due');
  };
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-03-12T08:00+13:00') });
  await app.bookmark.toggleVocabulary({
    text: '傘',
    reading: '',
    definitionEn: '',
    contextDefinitionEn: '',
  });
  expect(await readTask('Pacific/Auckland', '03-12T08:00+13:00')).toMatchObject({ params: { count: 1 } });
  const round = await app.learning.review.start({});
  if (round.status !== 'started') throw new Error('There was nothing to ask');
  const { sessionId, question } = round;
  await app.learning.review.submit({ sessionId, questionId: question.id, action: 'practice', mistakes: 0 });
  const done = { status: 'done', params: { reviewedToday: 1 } };
  expect(await readTask('Pacific/Auckland', '03-12T21:00+13:00')).toMatchObject(done);
  expect(await readTask('Pacific/Honolulu', '03-12T12:00-10:00')).toMatchObject(done);
});
