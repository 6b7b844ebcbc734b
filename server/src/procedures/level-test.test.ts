import type { JlptLevel } from '@wendle/common';
import type { ContractAnswers } from '@wendle/common/contract';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Dictionary, loadDictionary } from '../dictionary/dictionary';
import { type Client, startTestServer, type TestServer } from '../testing/start-test-server';

type Batch = ContractAnswers['app']['jlptTest']['start'];

let server: TestServer;
let dictionary: Dictionary;
beforeAll(async () => {
  server = await startTestServer();
  dictionary = await loadDictionary();
});
afterAll(() => server.stop());

const levelOf = (vocabularyId: string) => dictionary.findById(vocabularyId)?.level ?? 'none';

function countLevels({ words }: Batch): Partial<Record<string, number>> {
  const counts: Partial<Record<string, number>> = {};
  for (const { vocabularyId } of words) {
    counts[levelOf(vocabularyId)] = (counts[levelOf(vocabularyId)] ?? 0) + 1;
  }
  return counts;
}

/** Takes the test as the app does, sending each batch twice, as after a lost answer. */
async function takeTest({ app }: Client, knownLevels: readonly JlptLevel[]) {
  const batches = [await app.jlptTest.start()];
  const shown: string[] = [];
  let levelResults: { probeLevel: JlptLevel; known: number; total: number }[] = [];
  for (const { round, probeLevel, words } of batches) {
    const ids = words.map(({ vocabularyId }) => vocabularyId);
    const responses = ids.map((vocabularyId) => ({
      vocabularyId,
      known: knownLevels.some((level) => level === levelOf(vocabularyId)),
    }));
    // Neither a word answered twice nor one that no dictionary has may count.
    const stray = [...ids.slice(0, 9), ...shown.slice(0, 9), 'unknown'].map((vocabularyId) => ({
      vocabularyId,
      known: true,
    }));
    const submission = {
      round,
      probeLevel,
      excludeVocabularyIds: shown,
      levelResults,
      responses: [...responses, ...stray],
    };
    const answer = await app.jlptTest.submitBatch(submission);
    expect(await app.jlptTest.submitBatch(submission)).toEqual(answer);
    shown.push(...ids);
    if (answer.status === 'completed') {
      expect(new Set(shown).size).toBe(120);
      return { batches, result: answer };
    }
    batches.push(answer.batch);
    levelResults = answer.levelResults;
  }
  throw new Error('The test never ended');
}

test('finds the level of a learner who knows N5 to N3, and starts from it the next time', async () => {
  const client = server.as(await server.signUp('knows-n3@example.com'));
  const { batches, result } = await takeTest(client, ['N5', 'N4', 'N3']);
  expect(batches.map(({ round, probeLevel }) => `${round} ${probeLevel}`)).toEqual(['1 N5', '2 N3', '3 N3']);
  expect(batches.map(countLevels)).toEqual([
    { N5: 13, N4: 10, N3: 9, N2: 8 },
    { N5: 4, N4: 4, N3: 12, N2: 11, N1: 9 },
    { N5: 4, N4: 4, N3: 12, N2: 11, N1: 9 },
  ]);
  expect(result).toEqual({
    status: 'completed',
    assessedLevel: 'N3',
    abilityBand: 'intermediate',
    estimatedVocabulary: 3_200,
  });
  expect(await client.app.user.getProfile()).toMatchObject({
    assessedJlptLevel: 'N3',
    articleReadingLevel: null,
  });

  expect(countLevels(await client.app.jlptTest.start())).toEqual({ N4: 6, N3: 13, N2: 11, N1: 10 });
  await client.app.user.updateProfile({ articleReadingLevel: 'N4' });
  expect(await client.app.jlptTest.start()).toMatchObject({ round: 1, probeLevel: 'N4' });
});

test('a learner who knows nothing stays at N5 and keeps the reading level', async () => {
  const client = server.as(await server.signUp('knows-nothing@example.com'));
  await client.app.user.updateProfile({ articleReadingLevel: 'N1' });
  const { batches, result } = await takeTest(client, []);
  expect(batches.map(({ probeLevel }) => probeLevel)).toEqual(['N1', 'N3', 'N4']);
  expect(result).toMatchObject({ assessedLevel: 'N5', abilityBand: 'beginner', estimatedVocabulary: 0 });
  expect(await client.app.user.getProfile()).toMatchObject({
    assessedJlptLevel: 'N5',
    articleReadingLevel: 'N1',
  });
  await expect(server.as().app.jlptTest.start()).rejects.toMatchObject({ code: 'UNAUTHORIZED' });
});
