import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

test('a post is found by its text, its category and its words, in the language that is asked for', async () => {
  const { app } = server.as();
  const slugs = async (
    input: Omit<Parameters<typeof app.blog.list>[0], 'locale'>,
    locale: 'en' | 'es' | 'ko' = 'en',
  ) => (await app.blog.list({ locale, ...input }))?.entries.map(({ slug }) => slug);
  expect(await slugs({ query: 'PLUM  rain' })).toEqual(['rain-has-many-names']);
  expect(await slugs({ category: 'literature' })).toEqual(['the-sound-of-water']);
  expect(await slugs({ query: 'plum rain', category: 'study-tips' })).toEqual([]);
  expect(await slugs({ query: 'ciruelas' }, 'es')).toEqual(['rain-has-many-names']);
  expect(await slugs({ query: 'ciruelas' })).toEqual([]);
  expect(await app.blog.page({ locale: 'ko', slug: 'no-such-post' })).toBeNull();
  expect(await app.blog.related({ locale: 'en', vocabulary: '梅雨' })).toEqual([
    { slug: 'rain-has-many-names', title: expect.any(String) },
  ]);
});

test('a post has its blocks, its neighbours and its questions', async () => {
  const page = await server.as().app.blog.page({ locale: 'en', slug: 'the-sound-of-water' });
  expect(page?.navigation.previous?.slug).toBe('rain-has-many-names');
  expect(page?.post.questions[0]).toEqual({
    question: expect.stringContaining('kawazu'),
    answer: expect.stringContaining('kaeru'),
  });
  const blocks = page?.post.body.content ?? [];
  expect(blocks.find(({ type }) => type === 'exampleSentence')).toMatchObject({
    attrs: {
      highlightTerms: ['鳴いています'],
      tokens: expect.arrayContaining([expect.objectContaining({ surface: '蛙', reading: 'かえる' })]),
    },
  });
});

test('the pictures and videos of a post are there', async () => {
  const page = await server.as().app.blog.page({ locale: 'en', slug: 'the-sound-of-water' });
  const media = (page?.post.body.content ?? []).flatMap((block) =>
    block.type === 'video' || block.type === 'figure' ? [block.attrs.src] : [],
  );
  const types = await Promise.all(media.map(async (src) => (await fetch(src)).headers.get('content-type')));
  expect(types).toEqual(['video/mp4', 'image/webp']);
});

test('a user counts once a day as a reader, and a guest each time', async () => {
  const slug = 'rain-has-many-names';
  const user = server.as(await server.signUp('reader@example.com'));
  expect(await user.app.blog.recordRead({ slug })).toEqual({ recorded: true, readCount: 1 });
  expect(await user.app.blog.recordRead({ slug })).toEqual({ recorded: false, readCount: 1 });
  await server.as().app.blog.recordRead({ slug });
  expect(await server.as().app.blog.recordRead({ slug })).toEqual({ recorded: true, readCount: 3 });
});
