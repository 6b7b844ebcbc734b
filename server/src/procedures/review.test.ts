import { hasKanji, isKanaOnly, storedTokensMatchText } from '@wendle/common';
import type { ReviewQuestion, ReviewStart } from '@wendle/common/contract';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { type Client, startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());
afterEach(() => {
  vi.useRealTimers();
});

const word = (text: string, told = {}) => ({
  text,
  reading: '',
  definitionEn: '',
  contextDefinitionEn: '',
  ...told,
});

async function signUp(name: string): Promise<Client['app']> {
  return server.as(await server.signUp(`${name}@example.com`)).app;
}

async function saveWords(app: Client['app'], ...texts: string[]) {
  for (const text of texts) await app.bookmark.toggleVocabulary(word(text));
}

function started(start: ReviewStart) {
  if (start.status !== 'started') throw new Error('There was nothing to ask');
  return start;
}

const rightOption = ({ options, definition }: ReviewQuestion) =>
  options.find((option) => option.definition === definition)?.id;
const wrongOptions = ({ options, definition }: ReviewQuestion) =>
  options.filter((option) => option.definition !== definition).map(({ id }) => id);

test('a question has three meanings in one language, a kana reading, and a sentence that its tokens tile', async () => {
  const app = await signUp('questions');
  await app.user.updateProfile({ primaryLanguage: 'fr' });
  await saveWords(app, '猫', '食べる', '大きい', 'きれい', '宇宙船');
  await app.bookmark.toggleVocabulary(word('ふぁるも'));
  await app.bookmark.toggleVocabulary(word('ふぁるもる', { definitionEn: 'faire le falmo' }));
  expect(await app.learning.review.getSettings()).toMatchObject({ dueCount: 6, totalCount: 7 });

  const { sessionId, total } = started(await app.learning.review.start({}));
  const { questions } = await app.learning.review.questions({ sessionId });
  expect(questions.map(({ wordText }) => wordText).sort()).toEqual(
    ['猫', '食べる', '大きい', 'きれい', '宇宙船', 'ふぁるもる'].sort(),
  );
  expect(total).toBe(6);
  for (const question of questions) {
    expect(new Set(question.options.map(({ definition }) => definition)).size).toBe(3);
    expect(rightOption(question)).toBeDefined();
    expect(isKanaOnly(question.reading)).toBe(true);
    expect(question.options.some(({ definition }) => hasKanji(definition))).toBe(false);
    const { example } = question;
    if (example) expect(storedTokensMatchText(example.tokens ?? [], example.textJa)).toBe(true);
  }
  const meanings = Object.fromEntries(questions.map(({ wordText, definition }) => [wordText, definition]));
  expect(meanings).toMatchObject({ 猫: 'chat', ふぁるもる: 'faire le falmo' });
  expect(questions.filter(({ example }) => example).length).toBeGreaterThanOrEqual(4);
});

test('an answer that comes again gets what the first one got, and counts once', async () => {
  const app = await signUp('again');
  await saveWords(app, '猫', '犬', '鳥');
  const { sessionId, question } = started(await app.learning.review.start({ mode: 'order' }));
  const [wrong = '', otherWrong] = wrongOptions(question);
  const answer = (selectedOptionId?: string) =>
    app.learning.review.submit({ sessionId, questionId: question.id, action: 'answer', selectedOptionId });

  const ruledOut = { status: 'wrong', disabledOptionIds: [wrong] };
  expect([await answer(wrong), await answer(wrong)]).toEqual([ruledOut, ruledOut]);
  const revealed = {
    status: 'resolved',
    outcome: 'revealed_after_two_mistakes',
    correctOptionId: rightOption(question),
    correctDefinition: question.definition,
  };
  expect([await answer(otherWrong), await answer(rightOption(question))]).toEqual([revealed, revealed]);

  const next = await app.learning.review.next({ sessionId });
  expect(next).toMatchObject({ status: 'question', total: 3, question: { position: 2 } });
  expect(await app.learning.review.next({ sessionId })).toEqual(next);

  const { questions } = await app.learning.review.questions({ sessionId });
  const [, second, third] = questions.map(({ id }) => id);
  const practise = (questionId = '', mistakes = 0) =>
    app.learning.review.submit({ sessionId, questionId, action: 'practice', mistakes, revealed: false });
  expect(await Promise.all([practise(third), practise(second, 1), practise(third, 5)])).toMatchObject([
    { outcome: 'correct' },
    { outcome: 'correct_after_retry' },
    { outcome: 'correct' },
  ]);
  const result = { total: 3, accuracy: 33, firstTryCorrect: 1, retryCorrect: 1, forgot: 1, mastered: 0 };
  for (const _ of [1, 2]) {
    expect(await app.learning.review.next({ sessionId })).toEqual({ status: 'completed', result });
  }
  const { items } = await app.bookmark.listVocabulary({});
  expect(items.map(({ memoryLevel }) => memoryLevel).sort()).toEqual([0, 0, 1]);
  expect(await app.learning.review.getSettings()).toMatchObject({ mode: 'order', batchSize: 10 });
});

test("nobody touches another learner's rounds and words, and only a round that is gone is not found", async () => {
  const app = await signUp('owner');
  await saveWords(app, '猫');
  const stranger = await signUp('burglar');
  await saveWords(stranger, '猫');
  expect(await stranger.bookmark.toggleVocabulary(word('猫'))).toEqual({ bookmarked: false });
  const { sessionId, question } = started(await app.learning.review.start({}));
  const [saved] = (await app.bookmark.listVocabulary({})).items;
  const submission = { sessionId, questionId: question.id, action: 'remembered' as const };

  for (const call of [
    () => stranger.learning.review.questions({ sessionId }),
    () => stranger.learning.review.next({ sessionId }),
    () => stranger.learning.review.submit(submission),
    () => stranger.learning.review.resetWord({ vocabularyBookmarkId: saved?.id ?? '' }),
  ]) {
    await expect(call()).rejects.toMatchObject({ code: 'NOT_FOUND' });
  }
  await expect(
    app.learning.review.submit({
      sessionId,
      questionId: question.id,
      action: 'answer',
      selectedOptionId: '9',
    }),
  ).rejects.toMatchObject({ code: 'UNPROCESSABLE_CONTENT' });

  expect(await app.learning.review.submit(submission)).toMatchObject({ outcome: 'mastered' });
  expect(await app.learning.review.start({})).toEqual({
    status: 'empty',
    dueCount: 0,
    totalCount: 1,
    nextReviewAt: null,
  });
  await app.learning.review.resetWord({ vocabularyBookmarkId: saved?.id ?? '' });
  expect(await app.learning.review.getSettings()).toMatchObject({ dueCount: 1 });

  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 25 * 60 * 60 * 1000 });
  await expect(app.learning.review.next({ sessionId })).rejects.toMatchObject({ code: 'NOT_FOUND' });
});

test('what went wrong is asked first, then what has been due longest, and no word is learned twice', async () => {
  const setDay = (day: number) =>
    vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(`2026-03-0${day}T12:00:00Z`) });
  setDay(2);
  const app = await signUp('order');
  const ask = async () => {
    const { sessionId } = started(await app.learning.review.start({}));
    const { questions } = await app.learning.review.questions({ sessionId });
    return {
      words: questions.map(({ wordText }) => wordText),
      answer: (text: string, mistakes = 0) => {
        const questionId = questions.find(({ wordText }) => wordText === text)?.id ?? '';
        return app.learning.review.submit({ sessionId, questionId, action: 'practice', mistakes });
      },
    };
  };
  await saveWords(app, '猫', '犬', '鳥');
  const first = await ask();
  await first.answer('猫');
  await first.answer('犬');
  setDay(3);
  await (await ask()).answer('猫');
  await (await ask()).answer('犬', 1);
  await saveWords(app, '魚');
  await (await ask()).answer('魚');
  const { nextReviewAt } = await app.learning.review.getSettings();
  expect(nextReviewAt).toBe('2026-03-04T00:00:00.000Z');
  // Let go by a slip.
  await saveWords(app, '魚', '魚');
  expect(await app.learning.review.getSettings()).toMatchObject({ dueCount: 1, nextReviewAt });

  setDay(6);
  await saveWords(app, '花');
  expect((await ask()).words).toEqual(['犬', '鳥', '魚', '花', '猫']);
  const { days, allTime } = await app.learning.weekly({ localDate: '2026-03-06', weekStartsOn: 1 });
  expect(days.map(({ wordsLearned }) => wordsLearned)).toEqual([2, 1, 0, 0, 0, 0, 0]);
  // These are days with reading.
  expect(allTime.activeDays).toBe(0);
});

test('a mastered word that is saved again is asked again, and right once it is mastered', async () => {
  const app = await signUp('once-more');
  await saveWords(app, '猫');
  const answer = async (action: 'remembered' | 'practice') => {
    const { sessionId, question } = started(await app.learning.review.start({}));
    await app.learning.review.submit({ sessionId, questionId: question.id, action });
    return app.learning.review.getSettings();
  };
  expect(await answer('remembered')).toMatchObject({ dueCount: 0, nextReviewAt: null });
  await saveWords(app, '猫', '猫');
  expect(await app.learning.review.getSettings()).toMatchObject({ dueCount: 1 });
  // Removed again before it was asked, it is as it was.
  await saveWords(app, '猫');
  expect((await app.learning.sidebar({})).stats.wordsMastered).toBe(1);
  await saveWords(app, '猫');
  expect(await answer('practice')).toMatchObject({ dueCount: 0, nextReviewAt: null });
});

test('words that are known stay so when their topic is saved, and when that is undone', async () => {
  const app = await signUp('too-easy');
  const learn = await app.learning.review.start({ kind: 'learn', source: { type: 'topic', slug: 'food' } });
  const { sessionId, total } = started(learn);
  const { questions } = await app.learning.review.questions({ sessionId });
  for (const { id } of questions)
    await app.learning.review.submit({ sessionId, questionId: id, action: 'remembered' });
  const countDue = async () => {
    const { dueCount } = await app.learning.review.getSettings();
    const { stats } = await app.learning.sidebar({});
    return { dueCount, mastered: stats.wordsMastered };
  };
  const texts = questions.map(({ wordText }) => wordText);
  for (const _ of [1, 2]) {
    await app.vocabulary.topics.bookmarkAll({ slug: 'food', band: 'all', words: texts });
    expect(await countDue()).toEqual({ dueCount: 0, mastered: total });
    await app.vocabulary.topics.unbookmarkWords({ slug: 'food', words: texts });
    expect(await countDue()).toEqual({ dueCount: 0, mastered: total });
  }
});

test('the collections tell what is new, learned and due, and a learn round takes what is new', async () => {
  const app = await signUp('collections');
  const slug = 'bakery-cat-n5';
  const { keyVocabulary } = await app.article.detail({ slug });
  const source = { type: 'article' as const, versionId: slug };
  const readCard = async () => {
    const { learn } = await app.learning.vocabulary.overview({ articleVersionId: slug });
    return learn.find((card) => card.source.type === 'article');
  };
  const total = keyVocabulary.length;
  expect(await readCard()).toMatchObject({
    source,
    jlptLevel: 'N5',
    title: 'パン屋の白い猫',
    progress: { totalCount: total, learnedCount: 0, newCount: total },
  });

  const { sessionId, question } = started(
    await app.learning.review.start({ kind: 'learn', source, count: 50, mode: 'choice' }),
  );
  expect(question.wordText).toBe(keyVocabulary[0]?.displayText);
  await app.learning.review.submit({ sessionId, questionId: question.id, action: 'dont_know' });
  expect(await readCard()).toMatchObject({ progress: { learnedCount: 1, newCount: total - 1, dueCount: 0 } });
  await app.learning.review.updateSettings({ batchSize: 10, mode: 'dictation' });
  const second = started(await app.learning.review.start({ kind: 'learn', source, count: 50 }));
  expect(second).toMatchObject({
    mode: 'choice',
    total: total - 1,
    question: { wordText: keyVocabulary[1]?.displayText },
  });
  expect(await app.learning.review.getSettings()).toMatchObject({ mode: 'dictation' });

  await saveWords(app, '宇宙船');
  // The word of the list is in review, too, but nobody saved it.
  expect(await app.learning.review.getSettings()).toMatchObject({ totalCount: 2, savedCount: 1 });
  const { dueCount, learn, review } = await app.learning.vocabulary.overview({ topicSlug: 'food' });
  expect(learn.map((card) => card.source.type)).toEqual([...Array(5).fill('jlpt'), 'topic']);
  expect(learn.every(({ progress }) => progress.totalCount > 60)).toBe(true);
  expect(dueCount).toBe(1);
  expect(review).toMatchObject([
    { source: { type: 'all' }, progress: { totalCount: 2, learnedCount: 1, dueCount: 1 } },
    { source: { type: 'bookmarks' }, progress: { totalCount: 1, learnedCount: 0, dueCount: 1 } },
    { source: { type: 'mistakes' }, progress: { totalCount: 1, learnedCount: 1, dueCount: 0 } },
  ]);
});

test('a word of a list is known by its other spellings, but not by those that are words of their own', async () => {
  const app = await signUp('spellings');
  const readCard = async () => (await app.learning.vocabulary.overview({})).learn[0];
  const empty = await readCard();
  // 早い may be written 速い, too.
  await saveWords(app, '子ども', '速い');
  expect(await readCard()).toEqual({ ...empty, progress: { ...empty?.progress, dueCount: 2 } });
});

test("each word comes back on its day, and each day's tasks can be finished", {
  timeout: 60_000,
}, async () => {
  const timeZone = 'Asia/Tokyo';
  const setClock = (day: number, time: string) =>
    vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(`2026-03-0${day}T${time}:00+09:00`) });
  setClock(1, '07:00');
  const app = await signUp('week');
  await app.user.updateProfile({ articleReadingLevel: 'N5' });
  const readWordTask = async (day: number) => {
    const { tasks } = await app.today.get({ localDate: `2026-03-0${day}`, timeZone });
    return tasks.find((task) => task.type === 'review_due' || task.type === 'learn_new_words');
  };

  const asked: string[] = [];
  for (const day of [1, 2, 3, 4, 5, 6, 7, 8]) {
    setClock(day, '08:00');
    const target = (await readWordTask(day))?.target;
    setClock(day, '21:00');
    const { sessionId, total } = started(
      await app.learning.review.start(
        target?.kind === 'learn' ? { kind: 'learn', source: target.source, count: 10 } : { count: 20 },
      ),
    );
    asked.push(`${target?.kind} ${total}`);
    const { questions } = await app.learning.review.questions({ sessionId });
    for (const { id } of questions) {
      await app.learning.review.submit({ sessionId, questionId: id, action: 'practice', mistakes: 0 });
    }
    expect([day, (await readWordTask(day))?.status]).toEqual([day, 'done']);
  }
  // New words come back after a day, then after three; on the seventh day two lots of them meet.
  expect(asked).toEqual([
    'learn 10',
    'review 10',
    'learn 10',
    'review 10',
    'review 10',
    'learn 10',
    'review 20',
    'learn 10',
  ]);
});
