import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { ContractInputs } from '@wendle/common/contract';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { loadContent } from '../content/load-content';
import { openDatabase } from '../database/open-database';
import { startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const [story] = (await loadContent()).stories;
const version = story?.versions[0];
if (!version) throw new Error('The library is empty');

test("a guest's answers go over to the user, who keeps their own, and the guest is gone", async () => {
  const guestToken = await server.startGuest();
  const answers = version.exercises.map(({ id, correctOptionId }) => ({
    exerciseId: id,
    selectedOptionId: correctOptionId,
  }));
  const quiz = { articleVersionId: version.slug, localDate: '2026-03-01' };
  await server.as(guestToken).app.article.submitQuiz({ ...quiz, answers });

  const { app } = server.as(await server.signUp('was-guest@example.com'));
  const [first] = version.exercises;
  const wrong = first?.options.find(({ id }) => id !== first.correctOptionId);
  if (!first || !wrong) throw new Error('The quiz needs a wrong option');
  await app.article.submitQuiz({ ...quiz, answers: [{ exerciseId: first.id, selectedOptionId: wrong.id }] });

  expect(await app.mobile.guest.merge({ guestToken })).toEqual({ status: 'merged' });
  const detail = await app.article.detail({ slug: version.slug });
  expect(detail.progress?.quiz).toBe(true);
  expect(detail.exercises.map(({ latestAttempt }) => latestAttempt?.isCorrect)).toEqual(
    version.exercises.map((exercise) => exercise !== first),
  );

  const other = await server.signUp('no-guest@example.com');
  for (const token of [guestToken, other, 'no\ntoken']) {
    expect(await app.mobile.guest.merge({ guestToken: token })).toEqual({ status: 'guest_not_found' });
  }
  expect((await server.as(other).app.user.getProfile()).email).toBe('no-guest@example.com');
});

test('what a guest has read without an account counts for the user, on its own day and without reading time', async () => {
  const { app } = server.as(await server.signUp('read-before@example.com'));
  await app.user.updateProfile({ articleReadingLevel: 'N4' });
  const { stories } = await loadContent();
  const atBothLevels = stories.filter(({ versions }) =>
    ['N5', 'N4'].every((level) => versions.some(({ jlptLevel }) => jlptLevel === level)),
  );
  const [first, second] = atBothLevels.map(({ id }) => id);
  if (!first || !second) throw new Error('The library needs two stories, each at N5 and N4');
  const reads = [
    { articleId: first, localDate: '2026-03-01', level: 'N5' as const },
    { articleId: 'gone', localDate: '2026-03-02' },
    { articleId: second, localDate: '2026-03-02' },
  ];
  const historyAfter = async (...told: ContractInputs['app']['mobile']['guest']['adoptReading'][]) => {
    for (const input of told) await app.mobile.guest.adoptReading(input);
    const { items } = await app.learning.history({});
    return items.map(({ slug, completedAt }) => [slug, completedAt]);
  };
  // Without its level, the text that was read could be the one that the account knows.
  const withoutLevel = reads.map(({ articleId, localDate }) => ({ articleId, localDate }));
  const history = [
    [`${second}-n4`, '2026-03-02'],
    [`${first}-n5`, '2026-03-01'],
  ];
  expect(await historyAfter({ reads }, { reads: withoutLevel, level: 'N4' })).toEqual(history);
  const other = { articleId: first, localDate: '2026-03-03', level: 'N4' as const };
  const again = { ...other, localDate: '2026-03-04' };
  expect(await historyAfter({ reads: [...reads, other, again] })).toEqual([
    [`${first}-n4`, '2026-03-03'],
    ...history,
  ]);
  const { stats, streak } = await app.learning.sidebar({ localDate: '2026-03-04' });
  expect([stats.articlesRead, stats.minutesRead, streak.current]).toEqual([3, 0, 4]);
  const { days } = await app.learning.weekly({ localDate: '2026-03-04', weekStartsOn: 1 });
  expect(days.map(({ articlesRead }) => articlesRead)).toEqual([1, 1, 1, 0, 0, 0, 0]);
});

test("a device's reminders belong to its latest owner and end with the session", async () => {
  const preferences = {
    dailyReminder: true,
    streakReminder: true,
    reviewDue: true,
    newArticles: false,
    weeklyReport: false,
  };
  const registration = {
    pushToken: 'device-1',
    platform: 'android' as const,
    locale: 'en' as const,
    uiLocale: 'en',
    preferences: { ...preferences, reminderTime: '19:30' },
  };
  const database = openDatabase(server.dataFolder);
  const owners = () =>
    database.selectFrom('pushToken').innerJoin('user', 'user.id', 'userId').select('email').execute();

  const first = await server.signUp('first@example.com');
  const second = await server.signUp('second@example.com');
  await server.as(first).app.mobile.push.register(registration);
  expect(await server.as(second).app.mobile.push.register(registration)).toEqual({ serverFollowup: false });
  await server.as(first).app.mobile.push.unregister({ pushToken: 'device-1' });
  expect(await owners()).toEqual([{ email: 'second@example.com' }]);
  await server.authenticate('sign-out', {}, second);
  expect(await owners()).toEqual([]);
  await database.destroy();
});

test('an app update can be tried while the server runs', async () => {
  const { app } = server.as();
  expect(await app.mobile.config()).toMatchObject({ minSupportedVersion: '0.0.0', features: {} });
  await writeFile(join(server.dataFolder, 'mobile-config.json'), '{"minSupportedVersion": "2.0.0"}');
  expect(await app.mobile.config()).toMatchObject({ minSupportedVersion: '2.0.0', features: {} });
});
