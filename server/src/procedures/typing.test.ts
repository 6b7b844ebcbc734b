import { isKanaOnly, storedTokensMatchText } from '@wendle/common';
import type { TypingDeckItem, TypingSessionSave } from '@wendle/common/typing-practice';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestServer, type TestServer } from '../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const textsOf = ({ items }: { items: TypingDeckItem[] }) => items.map(({ text }) => text);

test('anyone types word lists and stories in groups, and handed-over words in their order', async () => {
  const { app } = server.as();
  const first = await app.typing.deck({ source: { type: 'jlpt', level: 'N5', group: 1 }, language: 'ko' });
  expect(first.items).toHaveLength(20);
  expect(first.items.every(({ reading, definition }) => isKanaOnly(reading) && definition)).toBe(true);
  const last = await app.typing.deck({ source: { type: 'jlpt', level: 'N5', group: first.groupCount } });
  expect(last.items.length).toBeGreaterThan(0);
  expect(textsOf(last).filter((text) => textsOf(first).includes(text))).toEqual([]);

  const words = ['宇宙船', '猫', '猫', 'ふぁるも'];
  const handed = await app.typing.deck({ source: { type: 'words', words } });
  expect(handed.items).toMatchObject([
    { text: '宇宙船', reading: 'うちゅうせん', definition: 'spaceship' },
    { text: '猫', reading: 'ねこ', jlptLevel: 'N5', example: { textJa: expect.stringContaining('猫') } },
    { text: 'ふぁるも', vocabularyId: null, definition: '' },
  ]);

  const source = { type: 'article', versionId: 'bakery-cat-n5', group: 1 } as const;
  const text = await app.typing.deck({ source: { ...source, content: 'text' }, language: 'fr' });
  expect(text.items).toHaveLength(10);
  expect(text.items.every((item) => storedTokensMatchText(item.tokens ?? [], item.text))).toBe(true);
  expect(text.items[0]).toMatchObject({ text: '駅の前に、小さいパン屋があります。', definition: /gare/ });
});

test("a learner's own decks need the learner", async () => {
  const recordId = '5f0c9a52-7f0e-4b43-9f6c-1b5f3f1d2a77';
  const sources = [
    { type: 'bookmarks', group: 1 },
    { type: 'mistakes' },
    { type: 'sentence', recordId },
  ] as const;
  for (const token of [undefined, await server.startGuest()]) {
    for (const source of sources) {
      await expect(server.as(token).app.typing.deck({ source })).rejects.toMatchObject({
        code: 'UNAUTHORIZED',
      });
    }
  }
  const { app } = server.as(await server.signUp('typist@example.com'));
  await expect(app.typing.deck({ source: sources[2] })).rejects.toMatchObject({
    code: 'NOT_FOUND',
    message: 'This sentence is no longer available.',
  });
});

test('words that go wrong are kept until they are typed without an error', async () => {
  const { app } = server.as(await server.signUp('mistakes@example.com'));
  await app.bookmark.toggleVocabulary({
    text: '宇宙船',
    reading: '',
    definitionEn: '',
    contextDefinitionEn: '',
  });
  const deck = await app.typing.deck({ source: { type: 'words', words: ['猫', '犬', '宇宙船'] } });
  const readMistakes = async () => textsOf(await app.typing.deck({ source: { type: 'mistakes' } })).sort();
  const save = (mode: TypingSessionSave['mode'], errors: number[], title = 'Animals') =>
    app.typing.saveSession({
      source: { type: 'jlpt', level: 'N5', group: 1 },
      title,
      mode,
      inputMethod: 'romaji',
      startedAt: 1,
      durationMs: 1,
      charsTyped: 1,
      keystrokes: 1,
      errors: 1,
      cpm: 120,
      accuracy: 0.5,
      maxCombo: 1,
      completed: true,
      items: deck.items.map(({ vocabularyId, text, example }, index) => ({
        vocabularyId: mode === 'text' ? null : vocabularyId,
        text: mode === 'kana' ? text : (example?.textJa ?? text),
        errors: errors[index] ?? 0,
        durationMs: 1,
        skipped: false,
      })),
    });

  await save('kana', [2, 0, 1]);
  expect(await readMistakes()).toEqual(['宇宙船', '猫']);
  await save('sentence', [0, 1, 1]);
  expect(await readMistakes()).toEqual(['宇宙船', '犬']);
  await save('text', [1, 1, 1], 'A story');
  await save('text', [1, 1, 1], 'A story');
  expect(await readMistakes()).toEqual(['宇宙船', '犬']);
  // A mistake alone makes no word of the learner's book, but it can be reviewed as one.
  const { review } = await app.learning.vocabulary.overview({});
  expect(review).toMatchObject([
    { progress: { totalCount: 1, dueCount: 1 } },
    { progress: { totalCount: 1 } },
    { source: { type: 'mistakes' }, progress: { totalCount: 2, dueCount: 2 } },
  ]);

  const recent = await app.typing.recent({ limit: 2 });
  expect(recent).toMatchObject([
    { title: 'A story', mode: 'text', cpm: 120, accuracy: 0.5 },
    { title: 'Animals', mode: 'sentence' },
  ]);
});
