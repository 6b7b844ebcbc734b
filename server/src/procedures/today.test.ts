import type { TodayPlan } from '@wendle/common/contract';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { addDays } from '../learning/local-day';
import { type Client, startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const today = new Date().toISOString().slice(0, 10);
const typesOf = ({ tasks }: TodayPlan) => tasks.map(({ type, status }) => `${type} ${status}`);

interface Place {
  articleId: string;
  articleVersionId: string;
  localDate: string;
}

const visit = ({ app }: Client, place: Place, activeSeconds = 900, reachedEnd = true) =>
  app.learning.recordReadingSummary({
    ...place,
    activeSeconds,
    progressRatio: reachedEnd ? 1 : 0.5,
    reachedEnd,
    lookupCount: 2,
    distinctLookups: 1,
  });

async function hearAndAnswer({ app }: Client, place: Place) {
  await app.learning.recordAudio(place);
  const { exercises } = await app.article.detail({ slug: place.articleVersionId });
  const answers = exercises.map(({ id, options: [option] }) => ({
    exerciseId: id,
    selectedOptionId: option?.id ?? '',
  }));
  await app.article.submitQuiz({ ...place, answers });
}

test("a day's tasks stay, are done one by one, and follow a new level", async () => {
  const planner = server.as(await server.signUp('planner@example.com'));
  const { app } = planner;
  const ask = () => app.today.get({ localDate: today, language: 'fr' });

  const first = await ask();
  expect(typesOf(first)).toEqual(['today_article open', 'set_level open', 'learn_new_words open']);
  expect(first).toMatchObject({
    progress: { articlesCompleted: 0, reviewsCleared: null, met: false, tasksDone: 0, tasksTotal: 3 },
    streak: { current: 0, checkedInToday: false },
  });
  expect(first.streak.week).toHaveLength(7);
  expect(first.streak.week.map(({ date }) => date)).toContain(today);

  await app.jlptTest.submitBatch({
    round: 3,
    probeLevel: 'N3',
    levelResults: [{ probeLevel: 'N3', known: 20, total: 20 }],
    responses: [{ vocabularyId: 'unknown', known: true }],
  });
  expect(await ask()).toMatchObject({
    tasks: [{ target: { jlptLevel: 'N3' } }, { status: 'done' }, { params: { level: 'N3' } }],
  });

  await app.user.updateProfile({ articleReadingLevel: 'N4' });
  const second = await ask();
  expect(typesOf(second)).toEqual(['today_article open', 'set_level done', 'learn_new_words open']);
  const article = second.tasks.find((task) => task.type === 'today_article');
  expect(article).toMatchObject({ target: { jlptLevel: 'N4' }, reasonCode: 'current_level' });
  if (!article) return;

  const { articleId, versionId } = article.target;
  const place = { articleId, articleVersionId: versionId, localDate: today };
  await visit(planner, place);
  const third = await ask();
  expect(typesOf(third)).toEqual(['continue_reading open', 'set_level done', 'learn_new_words open']);
  expect(third.tasks[0]?.params).toEqual({ remaining: ['audio', 'quiz'] });

  await hearAndAnswer(planner, place);
  const fourth = await ask();
  expect(typesOf(fourth)).toEqual(['today_article done', 'set_level done', 'learn_new_words open']);
  expect(fourth).toMatchObject({
    progress: { articlesCompleted: 1, met: true },
    streak: { current: 1, checkedInToday: true },
  });
  await expect(app.today.get({ localDate: '2026-02-30' })).rejects.toMatchObject({
    message: 'Invalid local date',
  });
});

test('the queue goes on where the plan ends, without its articles, to the last one', async () => {
  const { app } = server.as(await server.signUp('queue@example.com'));
  const { queue, tasks } = await app.today.get({ localDate: today });
  const planned = tasks.flatMap((task) =>
    'target' in task && 'articleId' in task.target ? [task.target.articleId] : [],
  );
  const seen = queue.items.map(({ articleId }) => articleId);
  for (let page = queue; !page.exhausted; ) {
    page = await app.today.nextArticles({ localDate: today, cursor: page.nextCursor ?? undefined, limit: 1 });
    seen.push(...page.items.map(({ articleId }) => articleId));
  }
  const { items } = await app.article.list({ jlptLevel: 'N5', limit: 50 });
  expect([...planned, ...seen].sort()).toEqual(items.map(({ article }) => article.id).sort());
});

test('whoever has read everything up to the next level reads again, one article after the other, and still reaches the goal', async () => {
  const reader = server.as(await server.signUp('all-read@example.com'));
  const { app } = reader;
  await app.user.updateProfile({ articleReadingLevel: 'N5' });
  const yesterday = addDays(today, -1);
  const { items, hasMore } = await app.article.list({ limit: 50 });
  expect(hasMore).toBe(false);
  for (const { article, versions } of items) {
    for (const { id: articleVersionId, jlptLevel } of versions) {
      if (jlptLevel !== 'N5' && jlptLevel !== 'N4') continue;
      const place = { articleId: article.id, articleVersionId, localDate: yesterday };
      await visit(reader, place);
      await hearAndAnswer(reader, place);
    }
  }
  const ask = async () => {
    const plan = await app.today.get({ localDate: today });
    const article = plan.tasks.find((task) => task.type === 'today_article');
    return { ...plan, article };
  };
  const { article, progress, queue } = await ask();
  expect([article?.status, article?.target.jlptLevel, progress.met]).toEqual(['open', 'N5', false]);
  expect(queue.items.length).toBeGreaterThan(0);

  const { articleId = '', versionId = '' } = article?.target ?? {};
  for (let beat = 0; beat < 20; beat++) {
    const place = { articleId, articleVersionId: versionId, localDate: today };
    await app.learning.recordReading({ ...place, seconds: 15 });
  }
  const later = await ask();
  expect([later.article?.target.versionId, later.article?.status]).toEqual([versionId, 'done']);
  expect(later.progress).toMatchObject({ articlesCompleted: 1, met: true });
});

test('a finished text counts again on a day on which its end was reached in a third of the time of a first read', async () => {
  const reader = server.as(await server.signUp('again@example.com'));
  const { items } = await reader.app.article.list({ jlptLevel: 'N5', limit: 1 });
  const articleId = items[0]?.article.id ?? '';
  const text = { articleId, articleVersionId: `${articleId}-n5` };
  const countsOn = async (localDate: string, ...visits: [activeSeconds: number, reachedEnd: boolean][]) => {
    for (const [activeSeconds, reachedEnd] of visits)
      await visit(reader, { ...text, localDate }, activeSeconds, reachedEnd);
    const { progress, streak } = await reader.app.today.get({ localDate });
    const { activityHeatmap } = await reader.app.learning.sidebar({ localDate });
    const { days } = await reader.app.learning.weekly({ localDate, weekStartsOn: 1 });
    const articlesRead = days.find(({ date }) => date === localDate)?.articlesRead;
    expect([activityHeatmap.at(-1)?.articlesCompleted, articlesRead]).toEqual(
      Array(2).fill(progress.articlesCompleted),
    );
    return [progress.articlesCompleted, streak.checkedInToday];
  };

  expect(await countsOn('2026-03-01', [42, true])).toEqual([0, false]);
  await hearAndAnswer(reader, { ...text, localDate: '2026-03-02' });
  expect(await countsOn('2026-03-02', [90, true], [42, true])).toEqual([1, true]);
  expect(await countsOn('2026-03-03', [9, true])).toEqual([0, false]);
  expect(await countsOn('2026-03-04', [42, false])).toEqual([0, false]);
  expect(await countsOn('2026-03-05', [9, true], [11, false])).toEqual([1, true]);
  // What was read before it was finished stays as it was.
  expect(await countsOn('2026-03-01')).toEqual([0, false]);
});

test('a text that was read and never heard counts for the week each time that it is read', async () => {
  const reader = server.as(await server.signUp('silent@example.com'));
  const text = { articleId: 'bakery-cat', articleVersionId: 'bakery-cat-n5' };
  for (const localDate of ['2026-03-02', '2026-03-02', '2026-03-04'])
    await visit(reader, { ...text, localDate });
  const { days, allTime } = await reader.app.learning.weekly({ localDate: '2026-03-04', weekStartsOn: 1 });
  expect(days.map(({ articlesRead }) => articlesRead)).toEqual([1, 0, 1, 0, 0, 0, 0]);
  expect(allTime).toMatchObject({ articlesRead: 1, activeDays: 2 });
});

test('a suggested level stands in for the task of setting one, which comes back when it is declined', async () => {
  const reader = server.as(await server.signUp('no-level@example.com'));
  const { items } = await reader.app.article.list({ jlptLevel: 'N5', limit: 3 });
  for (const { article } of items)
    await visit(reader, { articleId: article.id, articleVersionId: `${article.id}-n5`, localDate: today });
  const ask = async () => {
    const { tasks, progress, levelSuggestion } = await reader.app.today.get({ localDate: today });
    return { levelSuggestion, types: tasks.map(({ type }) => type), total: progress.tasksTotal };
  };
  const types = ['continue_reading', 'today_article', 'set_level', 'learn_new_words'];
  const { levelSuggestion, ...offered } = await ask();
  expect(levelSuggestion?.kind).toBe('confirm_inferred');
  expect(offered).toEqual({ types, total: 3 });
  if (!levelSuggestion) return;

  const { kind, to, dismissKey } = levelSuggestion;
  const event = 'level_event_dismissed';
  await reader.app.today.track({ event, localDate: today, surface: 'today_tab', kind, to, dismissKey });
  expect(await ask()).toEqual({ types, total: 4 });
});

test('who reads on meets every unread article once, before any of them counts as read', async () => {
  const { app } = server.as(await server.signUp('on-and-on@example.com'));
  const { items } = await app.article.list({ jlptLevel: 'N5', limit: 50 });
  const read: string[] = [];
  let currentArticleId = items[1]?.article.id;
  while (currentArticleId && !read.includes(currentArticleId)) {
    read.push(currentArticleId);
    const next = await app.today.nextArticles({ localDate: today, limit: 1, currentArticleId });
    currentArticleId = next.items[0]?.articleId;
  }
  expect(read.sort()).toEqual(items.map(({ article }) => article.id).sort());
});
