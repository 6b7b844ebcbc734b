/*
 * Runs the sentence builder against a started test server, as a signed-up user and as a guest.
 * Both tests share that server and go through one helper, which asks for a sentence, polls until
 * the work has ended and hands back the record. The first test then passes its sentence on to the
 * typing deck and the translation comparison, so its record has to exist before those calls.
 */
import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { type Client, startTestServer, type TestServer } from '../../testing/start-test-server';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

async function build(
  { app }: Client,
  words: string[],
  more: { previousId?: string; length?: 'paragraph' } = {},
) {
  const { id } = await app.sentenceBuilder.generate({
    words: words.map((text) => ({ text })),
    length: 'sentence',
    level: 'N5',
    language: 'en',
    requestId: randomUUID(),
    ...more,
  });
  // Waits for the end of the run, whatever it is: a failed record comes back too, and the second
  // test counts on that.
  await vi.waitUntil(async () => (await app.sentenceBuilder.detail({ id })).status !== 'running', {
    timeout: 60_000,
    interval: 50,
  });
  return app.sentenceBuilder.detail({ id });
}

test('a sentence holds every picked word, and another one is another', async () => {
  const client = server.as(await server.signUp('builder@example.com'));
  const words = ['友だち', '駅', '読む'];
  const first = await build(client, words);
  // The end is exclusive: 駅 is the character at 7, so it ends at 8. 読む is matched though the text
  // says 読み.
  expect(first.output).toMatchObject({
    text: '昨日、友だちと駅で本を読みました。',
    reading: 'きのう、ともだちとえきでほんをよみました。',
    translation: 'Yesterday I read a book with a friend at the station.',
    targets: [{ word: '友だち' }, { word: '駅', start: 7, end: 8 }, { word: '読む', reading: 'よむ' }],
  });
  expect(first.output?.tokens.map(({ text }) => text).join('')).toBe(first.output?.text);
  const texts = [first.output?.text];
  let previousId = first.id;
  // Three more runs, each naming the one before it, must differ from all earlier texts, not just
  // from the last.
  for (let count = 0; count < 3; count++) {
    const { id, output } = await build(client, words, { previousId });
    expect(texts).not.toContain(output?.text);
    texts.push(output?.text);
    previousId = id;
  }

  const deck = await client.app.typing.deck({
    source: { type: 'sentence', recordId: first.id },
    language: 'fr',
  });
  expect(deck.items).toMatchObject([
    { text: first.output?.text, definition: 'Hier, j’ai lu un livre avec un ami à la gare.' },
  ]);
  const { id } = await client.app.translationComparison.generate({
    text: first.output?.text ?? '',
    voiceId: 'ja_female_bv522_uranus_bigtts',
    language: 'es',
    requestId: randomUUID(),
  });
  // Unlike in build, a failed run isn't noticed here and waits until the timeout.
  await vi.waitUntil(
    async () => (await client.app.translationComparison.detail({ id })).status === 'succeeded',
    {
      timeout: 60_000,
    },
  );
  const { output } = await client.app.translationComparison.detail({ id });
  expect(output?.comparison.translation).toBe('Ayer leí un libro con un amigo en la estación.');
});

test('a word that nobody knows is named, and words that make no sentence cost nothing', async () => {
  const client = server.as(await server.startGuest());
  await expect(build(client, ['猫', 'ぬぽぽん'])).rejects.toMatchObject({
    message: 'SENTENCE_WORD_NOT_FOUND',
    data: { words: ['ぬぽぽん'] },
  });
  expect(await build(client, ['領海', '猫'])).toMatchObject({
    status: 'failed',
    errorCode: expect.stringMatching(/^SENTENCE_UNSUITABLE/),
  });
  expect((await client.app.sentenceBuilder.access()).quota.remainingCount).toBe(10);
});
