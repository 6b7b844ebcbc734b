import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestServer, type TestServer } from '../testing/start-test-server';

/** A seventh language that learners can choose, and that nothing is written in yet. */
vi.mock('../../../common/src/languages', async (importOriginal) => {
  const original = await importOriginal<typeof import('../../../common/src/languages')>();
  const codes: readonly string[] = [...original.PRIMARY_LANGUAGE_CODES, 'de'];
  return {
    ...original,
    PRIMARY_LANGUAGE_CODES: codes,
    isPrimaryLanguageCode: (value: unknown) => codes.includes(String(value)),
  };
});

const language = 'de' as 'en';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

test('in a language that comes later words answer in English, and sentences stand alone', async () => {
  const { app } = server.as(await server.signUp('learner@example.com'));
  await app.user.updateProfile({ primaryLanguage: language });
  const { version, segments, keyVocabulary, exercises } = await app.article.detail({
    slug: 'red-umbrella-n5',
    language,
  });
  expect([version.titleEn, segments[0]?.translationEn, exercises[0]?.promptEn]).toEqual(['', '', '']);
  expect(keyVocabulary[0]).toMatchObject({ definitionEn: 'umbrella', definitionLanguage: 'en' });

  const word = await app.vocabulary.detail({ text: '傘', language });
  expect(word?.definitionEn).toBe('umbrella');
  expect(word?.pronunciations[0]?.definitions).not.toHaveProperty(language);
  expect((await app.vocabulary.topics.detail({ slug: 'nature', language }))?.name).toBe('In nature');
  expect((await app.blog.list({ locale: language }))?.entries[0]?.locale).toBe('en');
});
