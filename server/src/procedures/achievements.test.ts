import type { AchievementId } from '@wendle/common';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { type Content, loadContent } from '../content/load-content';
import { type Client, startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
let content: Content;
beforeAll(async () => {
  server = await startTestServer();
  content = await loadContent();
});
afterAll(() => server.stop());
afterEach(() => {
  vi.useRealTimers();
});

/** It is the next day already where these learners are. */
const timeZone = 'Asia/Tokyo';
const setTime = (now: string) => vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(now) });

async function signUp(name: string): Promise<Client['app']> {
  return server.as(await server.signUp(`${name}@example.com`)).app;
}

async function listBy(app: Client['app'], localDate: string) {
  const list = await app.achievements.list({ localDate, timeZone, include: ['level_up'] });
  expect(list.total).toBe(17);
  const unlocked = list.items.filter((item) => item.unlocked);
  expect(list.unlockedCount).toBe(unlocked.length);
  return {
    unlocked: Object.fromEntries(unlocked.map(({ id, unlockedOn }) => [id, unlockedOn])),
    countOf: (id: AchievementId) => list.items.find((item) => item.id === id)?.value,
  };
}

async function reviewOnce(app: Client['app'], action: 'remembered' | 'dont_know') {
  const start = await app.learning.review.start({});
  if (start.status !== 'started') throw new Error('There was nothing to ask');
  const { sessionId } = start;
  const { questions } = await app.learning.review.questions({ sessionId });
  const submit = (questionId = '') => app.learning.review.submit({ sessionId, questionId, action });
  return { questions, submit };
}

test('a review counts once its last word is answered, for ever and on the day of that', async () => {
  setTime('2026-03-09T20:00:00Z');
  const app = await signUp('reviewer');
  await app.today.get({ localDate: '2026-03-10', timeZone });
  for (const text of ['猫', '犬']) {
    await app.bookmark.toggleVocabulary({ text, reading: '', definitionEn: '', contextDefinitionEn: '' });
  }
  const { questions, submit } = await reviewOnce(app, 'remembered');
  await submit(questions[0]?.id);
  expect((await listBy(app, '2026-03-10')).unlocked).toEqual({});
  await submit(questions[1]?.id);
  const { unlocked, countOf } = await listBy(app, '2026-03-10');
  expect(unlocked).toEqual({ first_review: '2026-03-10' });

  const { stats } = await app.learning.sidebar({ localDate: '2026-03-10' });
  expect([countOf('words_saved_50'), countOf('words_mastered_100')]).toEqual([
    stats.wordsSaved,
    stats.wordsMastered,
  ]);
  expect(stats).toMatchObject({ wordsSaved: 2, wordsMastered: 2 });

  // Old rounds are dropped as a new one begins.
  setTime('2026-03-20T20:00:00Z');
  await app.bookmark.toggleVocabulary({
    text: '鳥',
    reading: '',
    definitionEn: '',
    contextDefinitionEn: '',
  });
  await reviewOnce(app, 'dont_know');
  expect((await listBy(app, '2026-03-21')).unlocked).toEqual({ first_review: '2026-03-10' });
});

test('articles, whole right quizzes, the test and a rise of the level each have the day on which they came', async () => {
  const app = await signUp('reader');
  const story = content.stories[0];
  const version = story?.versions[0];
  if (!story || !version) throw new Error('There is no story');
  const ids = { articleId: story.id, articleVersionId: version.slug };
  let progress = { read: false };
  while (!progress.read) {
    progress = await app.learning.recordReading({ ...ids, seconds: 15, localDate: '2026-03-10' });
  }
  const rightAnswers = version.exercises.map(({ id, correctOptionId }) => ({
    exerciseId: id,
    selectedOptionId: correctOptionId,
  }));
  const answer = (answers: typeof rightAnswers, localDate: string) =>
    app.article.submitQuiz({ articleVersionId: version.slug, answers, localDate });
  await answer(rightAnswers.slice(1), '2026-03-11');
  expect((await listBy(app, '2026-03-11')).unlocked).toEqual({ first_article: '2026-03-10' });
  await answer(rightAnswers, '2026-03-12');

  setTime('2026-03-12T16:00:00Z');
  await app.user.updateProfile({ articleReadingLevel: 'N4', levelChangeSource: 'manual' });
  await app.user.updateProfile({ articleReadingLevel: 'N5', levelChangeSource: 'suggestion' });
  expect((await listBy(app, '2026-03-13')).unlocked).not.toHaveProperty('first_level_up');
  await app.user.updateProfile({ articleReadingLevel: 'N4', levelChangeSource: 'suggestion' });
  const levelResults = (['N5', 'N4', 'N3'] as const).map((probeLevel) => ({
    probeLevel,
    known: 20,
    total: 20,
  }));
  const result = await app.jlptTest.submitBatch({
    round: 3,
    probeLevel: 'N3',
    levelResults,
    responses: [{ vocabularyId: 'unknown', known: true }],
  });
  expect(result).toMatchObject({ assessedLevel: 'N3' });

  expect((await listBy(app, '2026-03-13')).unlocked).toEqual({
    first_article: '2026-03-10',
    first_perfect_quiz: '2026-03-12',
    jlpt_n4: '2026-03-13',
    jlpt_n3: '2026-03-13',
    first_level_up: '2026-03-13',
  });
});

test('what was earned stays, with its first day', async () => {
  setTime('2026-03-10T12:00:00Z');
  const app = await signUp('collector');
  await app.learning.weekly({ localDate: '2026-03-10', timeZone: 'UTC', weekStartsOn: 1 });
  const takeTest = (probeLevel: 'N2' | 'N5') =>
    app.jlptTest.submitBatch({
      round: 3,
      probeLevel,
      levelResults: [{ probeLevel, known: 20, total: 20 }],
      responses: [{ vocabularyId: 'unknown', known: true }],
    });
  await takeTest('N2');
  const { words } = await app.vocabulary.topics.detail({ slug: 'family' });
  const texts = words.map(({ text }) => text);
  const { added } = await app.vocabulary.topics.bookmarkAll({ slug: 'family' });
  expect(added.length).toBeGreaterThanOrEqual(50);

  setTime('2026-03-20T12:00:00Z');
  await takeTest('N5');
  await app.vocabulary.topics.unbookmarkWords({ slug: 'family', words: texts });
  const { unlocked, countOf } = await listBy(app, '2026-03-20');
  expect(unlocked).toEqual({
    words_saved_50: '2026-03-10',
    jlpt_n4: '2026-03-10',
    jlpt_n3: '2026-03-10',
    jlpt_n2: '2026-03-10',
  });
  expect(countOf('words_saved_50')).toBe(0);
});
