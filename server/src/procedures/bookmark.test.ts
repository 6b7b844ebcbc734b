import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const word = (text: string) => ({ text, reading: '', definitionEn: '', contextDefinitionEn: '' });

test('articles are saved and let go by their learner alone, the latest first', async () => {
  const { app } = server.as(await server.signUp('saver@example.com'));
  const { items } = await app.article.list({ limit: 3 });
  const ids = items.map(({ article }) => article.id);
  for (const articleId of ids)
    expect(await app.bookmark.toggleArticle({ articleId })).toEqual({ bookmarked: true });
  expect(await app.bookmark.toggleArticle({ articleId: ids[0] ?? '' })).toEqual({ bookmarked: false });

  const page = await app.bookmark.listArticles({ limit: 1, language: 'es' });
  expect(page).toMatchObject({
    totalPages: 2,
    items: [{ articleId: ids[2], titlePrimary: items[2]?.versions[0] && expect.any(String) }],
  });
  expect((await app.article.detail({ slug: ids[1] ?? '' })).isBookmarked).toBe(true);

  const stranger = server.as(await server.signUp('stranger@example.com'));
  expect((await stranger.app.bookmark.listArticles({})).items).toEqual([]);
  await expect(app.bookmark.toggleArticle({ articleId: 'no-such-story' })).rejects.toMatchObject({
    code: 'NOT_FOUND',
  });
});

test('a saved word is known by its text, and shows in the article where it stands', async () => {
  const { app } = server.as(await server.signUp('words@example.com'));
  const { items } = await app.article.list({ limit: 1 });
  const slug = items[0]?.versions[0]?.slug ?? '';
  const key = (await app.article.detail({ slug })).keyVocabulary[0];
  if (!key) throw new Error('The article needs a key word');

  await app.bookmark.toggleVocabulary(word('宇宙船'));
  await app.bookmark.toggleVocabulary({
    ...word(key.displayText),
    reading: key.reading,
    articleVersionId: slug,
  });
  const saved = await app.bookmark.listVocabulary({});
  expect(saved).toMatchObject({ total: 2, page: 1, totalPages: 1 });
  expect(saved.items[0]).toMatchObject({
    text: key.displayText,
    reading: key.reading,
    articleSlug: slug,
    reviewStatus: 'new',
  });

  const detail = await app.article.detail({ slug });
  expect(detail.bookmarkedVocabulary).toEqual([key.displayText]);
  expect(detail.keyVocabulary[0]?.isBookmarked).toBe(true);
  expect((await app.learning.sidebar({})).reviewStats.dueCount).toBe(2);

  await app.bookmark.toggleVocabulary({ ...word('ふぁるも'), definitionEn: 'as saved' });
  const [unknown, known] = (await app.bookmark.listVocabulary({})).items;
  expect(unknown?.definitionEn).toBe('as saved');
  expect(known?.definitionEn).not.toBe('');
  await app.bookmark.toggleVocabulary(word('ふぁるも'));

  expect(await app.bookmark.toggleVocabulary(word(key.displayText))).toEqual({ bookmarked: false });
  expect((await app.bookmark.listVocabulary({})).items.map(({ text }) => text)).toEqual(['宇宙船']);
});

test('a saved word is read as it is by itself, and stays the word that it was', async () => {
  const { app } = server.as(await server.signUp('readings@example.com'));
  const inText = { ...word(''), readingSource: 'context' } as const;
  const { sourceVocabularyId } = await app.vocabulary.lookup({ text: 'かえる' });
  await app.bookmark.toggleVocabulary({ ...inText, text: '分', reading: 'ぷん' });
  await app.bookmark.toggleVocabulary({ ...inText, text: '健', reading: 'けん' });
  await app.bookmark.toggleVocabulary({ ...word('割る'), reading: 'われる' });
  await app.bookmark.toggleVocabulary({
    ...word('かえる'),
    reading: 'かえる',
    sourceVocabularyId: sourceVocabularyId ?? undefined,
  });
  const slug = 'red-umbrella-n5';
  const segment = (await app.article.detail({ slug })).segments.find(({ textJa }) => textJa.includes('一本'));
  const place = { slug, segmentId: segment?.id, start: segment?.textJa.indexOf('本') };
  const { text, reading, definitionEn } = await app.article.lookup({ ...place, text: '本' });
  await app.bookmark.toggleVocabulary({ ...inText, text, reading, definitionEn });
  const played = await app.vocabulary.lookup({ text: '弾ける', reading: 'ひける' });
  await app.bookmark.toggleVocabulary({
    ...inText,
    text: '弾ける',
    reading: 'ひける',
    sourceVocabularyId: played.sourceVocabularyId ?? undefined,
  });
  const { items } = await app.bookmark.listVocabulary({});
  expect(new Map(items.map(({ text, reading }) => [text, reading]))).toEqual(
    new Map([
      ['かえる', 'かえる'],
      ['割る', 'わる'],
      ['健', 'けん'],
      ['分', 'ふん'],
      ['本', 'ほん'],
      ['弾ける', 'ひける'],
    ]),
  );
  expect(items.find(({ text }) => text === '弾ける')?.definitionEn).toContain('to play');
  expect(items.find(({ text }) => text === '本')?.definitionEn).toBe(definitionEn);
  expect(items.find(({ text }) => text === 'かえる')?.definitionEn).toContain('to go home');
});
