import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

test('a post is found by its text, its category and its words, in the languages that it has', async () => {
  const { app } = server.as();
  const slugs = async (
    input: Omit<Parameters<typeof app.blog.list>[0], 'locale'>,
    locale: 'en' | 'es' | 'ko' = 'en',
  ) => (await app.blog.list({ locale, ...input }))?.entries.map(({ slug }) => slug);
  expect(await slugs({ query: 'PLUM  rain' })).toEqual(['rain-has-many-names']);
  expect(await slugs({ category: 'study-tips' })).toEqual(['read-before-you-are-ready']);
  expect(await slugs({ query: 'plum rain', category: 'study-tips' })).toEqual([]);
  expect(await slugs({}, 'es')).toEqual(['rain-has-many-names']);
  expect(await app.blog.page({ locale: 'ko', slug: 'rain-has-many-names' })).toBeNull();
  expect(await app.blog.related({ locale: 'en', vocabulary: '梅雨' })).toEqual([
    { slug: 'rain-has-many-names', title: expect.any(String) },
  ]);
});

test('a post has its blocks, its neighbours and its questions', async () => {
  const page = await server.as().app.blog.page({ locale: 'en', slug: 'rain-has-many-names' });
  expect(page?.navigation.previous?.slug).toBe('read-before-you-are-ready');
  expect(page?.post.questions).toEqual([
    { question: expect.stringContaining('baiu'), answer: expect.stringContaining('梅雨前線') },
  ]);
  const blocks = page?.post.body.content ?? [];
  expect([...new Set(blocks.map(({ type }) => type))]).toEqual([
    'paragraph',
    'heading',
    'exampleSentence',
    'table',
    'blockquote',
  ]);
  expect(blocks.find(({ type }) => type === 'exampleSentence')).toMatchObject({
    attrs: {
      highlightTerms: ['小雨'],
      tokens: expect.arrayContaining([expect.objectContaining({ surface: '傘' })]),
    },
  });
});

test('a user counts once a day as a reader, and a guest each time', async () => {
  const slug = 'rain-has-many-names';
  const user = server.as(await server.signUp('reader@example.com'));
  expect(await user.app.blog.recordRead({ slug })).toEqual({ recorded: true, readCount: 1 });
  expect(await user.app.blog.recordRead({ slug })).toEqual({ recorded: false, readCount: 1 });
  await server.as().app.blog.recordRead({ slug });
  expect(await server.as().app.blog.recordRead({ slug })).toEqual({ recorded: true, readCount: 3 });
});
