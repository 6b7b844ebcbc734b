import { afterAll, beforeAll, expect, test } from 'vitest';
import { loadContent } from '../content/load-content';
import { startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const { stories } = await loadContent();
const story = stories.find(({ versions }) => versions.length > 1);
const version = story?.versions[0];
const hardest = story?.versions.at(-1);
if (!story || !version || !hardest) throw new Error('The library needs a story at several levels');

const rightAnswers = version.exercises.map((exercise) => ({
  exerciseId: exercise.id,
  selectedOptionId: exercise.correctOptionId,
}));

test('the list pages through every story that a filter lets through, once', async () => {
  const { app } = server.as();
  const seen: string[] = [];
  for (let page = 1; ; page++) {
    const { items, hasMore } = await app.article.list({ page, limit: 2.5 });
    seen.push(...items.map((item) => item.article.id));
    if (!hasMore) break;
  }
  expect(seen).toEqual(stories.map(({ id }) => id));

  const found = async (input: Parameters<typeof app.article.list>[0]) =>
    (await app.article.list({ limit: 50, ...input })).items.map((item) => item.article.id);
  expect(await found({ jlptLevel: 'N1' })).toEqual(
    stories
      .filter(({ versions }) => versions.some(({ jlptLevel }) => jlptLevel === 'N1'))
      .map(({ id }) => id),
  );
  expect(await found({ search: ` ${version.title.fr.toUpperCase()} `, language: 'fr' })).toContain(story.id);
  const searches = {
    'the-sleepy-customer': ['yes yes yes', 'はいはい'],
    'ice-cream-in-the-dark': ['ice-cr', 'icecream'],
    'the-notebook-under-the-counter': ['note book'],
  };
  for (const [id, texts] of Object.entries(searches)) {
    for (const search of texts) expect(await found({ search })).toEqual([id]);
  }
  // "Did Not Exist" has the letters of a note, too.
  expect(await found({ search: 'note' })).toEqual(['one-note-a-night', 'the-notebook-under-the-counter']);
  for (const search of ['no such title', '!!']) expect(await found({ search })).toEqual([]);
  expect(await found({ publishedDate: '2026-02-30' })).toEqual([]);
});

test('of a story with two versions, the one that was meant comes first', async () => {
  const token = await server.signUp('two-levels@example.com');
  const { app } = server.as(token);
  const id = 'five-minutes-fast';
  const listed = async (input: Parameters<typeof app.article.list>[0]) =>
    (await app.article.list({ limit: 50, ...input })).items
      .find(({ article }) => article.id === id)
      ?.versions.map(({ jlptLevel }) => jlptLevel);
  expect(await listed({})).toEqual(['N4', 'N2']);
  expect(await listed({ jlptLevel: 'N2' })).toEqual(['N2', 'N4']);
  expect(await listed({ search: '直さない時計' })).toEqual(['N2']);
  await app.user.updateProfile({ articleReadingLevel: 'N2' });
  expect(await listed({})).toEqual(['N2', 'N4']);

  for (const q of ['直さない時計', 'N2']) {
    const { items = [] } = (await app.search.overview({ q, limit: 12 })).groups.article ?? {};
    expect(items).toContainEqual({
      article: expect.objectContaining({ id }),
      versions: [expect.objectContaining({ jlptLevel: 'N2' }), expect.objectContaining({ jlptLevel: 'N4' })],
    });
  }
});

test("an article opens by its version, and by its story at the reader's own level", async () => {
  const token = await server.signUp('reader@example.com');
  await server.as(token).app.user.updateProfile({ articleReadingLevel: hardest.jlptLevel });
  const open = async (slug: string, as?: string) =>
    (await server.as(as).app.article.detail({ slug, language: 'ko' })).version;
  expect(await open(version.slug, token)).toMatchObject({ slug: version.slug, titleEn: version.title.ko });
  expect((await open(story.id)).slug).toBe(version.slug);
  expect((await open(story.id, token)).slug).toBe(hardest.slug);
  await expect(open('no-such-story')).rejects.toMatchObject({ code: 'NOT_FOUND' });
});

test('a quiz keeps the first answers, and only then tells the right ones', async () => {
  const guest = server.as(await server.startGuest());
  const before = await guest.app.article.detail({ slug: version.slug });
  expect(JSON.stringify(before.exercises)).not.toContain('correctOptionId');

  const [first, ...others] = rightAnswers;
  const wrong = version.exercises[0]?.options.find(({ id }) => id !== first?.selectedOptionId);
  if (!first || !wrong) throw new Error('The quiz needs a wrong option');
  const answers = [{ ...first, selectedOptionId: wrong.id }, ...others];
  const quiz = { articleVersionId: version.slug, localDate: '2026-03-01' };
  const { attempts } = await guest.app.article.submitQuiz({ ...quiz, answers });
  expect(attempts.map(({ isCorrect }) => isCorrect)).toEqual([false, ...others.map(() => true)]);
  expect(attempts[0]?.correctOptionId).toBe(first.selectedOptionId);
  expect((await guest.app.article.submitQuiz({ ...quiz, answers: rightAnswers })).attempts).toEqual(attempts);

  const after = await guest.app.article.detail({ slug: version.slug });
  expect(after.progress).toEqual({ read: false, audio: false, quiz: true });
  expect(after.exercises[0]?.latestAttempt).toMatchObject({ isCorrect: false, selectedOptionId: wrong.id });
  const stranger = await server.as(await server.startGuest()).app.article.detail({ slug: version.slug });
  expect(stranger.exercises[0]?.latestAttempt).toBeNull();

  await expect(server.as().app.article.submitQuiz({ ...quiz, answers })).rejects.toMatchObject({
    status: 401,
  });
  await expect(
    guest.app.article.submitQuiz({ articleVersionId: hardest.slug, answers: rightAnswers }),
  ).rejects.toMatchObject({ code: 'BAD_REQUEST' });
});

test('reading, listening and answering finish an article on the day of the last of them', async () => {
  const { app } = server.as(await server.signUp('finisher@example.com'));
  const ids = { articleId: story.id, articleVersionId: version.slug };
  const needed = Math.max(60, version.estimatedMinutes * 60 * 0.4);
  const read = (localDate: string) => app.learning.recordReading({ ...ids, seconds: 15, localDate });

  let seconds = 0;
  let progress = { read: false, audio: false, quiz: false };
  while (!progress.read) {
    progress = await read('2026-03-01');
    seconds += 15;
  }
  expect(seconds).toBe(Math.ceil(needed / 15) * 15);
  expect(
    (await app.article.list({ unreadOnly: true, jlptLevel: version.jlptLevel, limit: 50 })).items,
  ).not.toContainEqual(expect.objectContaining({ article: expect.objectContaining({ id: story.id }) }));

  await app.article.submitQuiz({
    articleVersionId: version.slug,
    answers: rightAnswers,
    localDate: '2026-03-01',
  });
  await app.learning.recordAudio({ ...ids, localDate: '2026-03-02' });
  await app.learning.recordAudio({ ...ids, localDate: '2026-03-03' });

  const { activityHeatmap, streak, stats } = await app.learning.sidebar({ localDate: '2026-03-02' });
  expect(activityHeatmap.slice(-2)).toEqual([
    { date: '2026-03-01', articlesRead: 1, articlesCompleted: 0, wordsReviewed: 0, wordsSaved: 0 },
    { date: '2026-03-02', articlesRead: 0, articlesCompleted: 1, wordsReviewed: 0, wordsSaved: 0 },
  ]);
  expect(streak).toEqual({ current: 2, checkedInToday: true });
  expect(stats).toMatchObject({ articlesRead: 1, daysLearn: 2 });
  expect(await app.learning.history({})).toMatchObject({
    items: [{ slug: version.slug, completedAt: '2026-03-01' }],
    totalPages: 1,
  });

  const oneArticle = { articlesRead: 1, wordsLearned: 0, minutes: version.estimatedMinutes };
  const weekly = await app.learning.weekly({ localDate: '2026-03-02', weekStartsOn: 1 });
  expect(weekly).toMatchObject({
    previousWeek: oneArticle,
    allTime: { ...oneArticle, since: '2026-03-01', activeDays: 2 },
  });
  expect(weekly.days.map(({ date }) => date)).toEqual([2, 3, 4, 5, 6, 7, 8].map((day) => `2026-03-0${day}`));
  await expect(read('2026-02-30')).rejects.toMatchObject({
    code: 'BAD_REQUEST',
    message: 'Invalid local date',
  });
});
