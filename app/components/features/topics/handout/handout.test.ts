/*
 * Tests the handout options and the making of the file against an in-memory file store. The mocked
 * file module writes into `files`, and `steps` lets a test decide what the server call and the
 * download do. Before each test both are reset to a render that succeeds and a download with
 * default content.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { createTopicHandoutFile, handoutFileName } from './handout-file';
import {
  defaultTopicHandoutPaper,
  type TopicHandoutOptions,
  topicHandoutError,
  topicHandoutInput,
  topicHandoutKey,
} from './handout-options';

/**
 * Vitest moves `vi.mock` calls above the imports, so what their factories use has to be hoisted as
 * well.
 */
const files = vi.hoisted(() => new Map<string, string>());
const steps = vi.hoisted(() => ({ render: vi.fn(), download: vi.fn() }));

vi.mock('@/lib/mobile-rpc', () => ({
  mobileRpc: { app: { mobile: { topicHandout: { render: steps.render } } } },
  resolveApiUrl: (path: string) => `https://wendle.example${path}`,
  authorizedMediaHeaders: async () => ({ Authorization: 'Bearer token' }),
}));
vi.mock('@/platform/files', () => ({
  cacheFiles: {
    async download(...call: [url: string, path: string]) {
      // Only null or undefined gives the default content. An empty string stays empty, which the
      // test of the empty file relies on.
      files.set(call[1], (await steps.download(...call)) ?? '%PDF');
    },
    // The length of the stored text stands for the file size, and a missing file counts as 0.
    sizeOf: async (path: string) => files.get(path)?.length ?? 0,
    addressOf: async (path: string) => (files.has(path) ? `file:///${path}` : null),
    remove: async (path: string) => files.delete(path),
  },
}));

const options: TopicHandoutOptions = {
  ...{ version: 'bilingual', band: 'n4', words: [], secondLanguage: null },
  ...{ pictures: true, exercises: true, answerKey: true, paper: 'a4' },
};
const input = topicHandoutInput('weather', 'ko', options);

beforeEach(() => {
  files.clear();
  steps.render.mockReset();
  steps.download.mockReset();
  steps.render.mockResolvedValue({ fileName: 'weather.pdf', path: '/handouts/1', remainingToday: 4 });
});

it.each([
  ['ca', 'letter'],
  ['GB', 'a4'],
  [null, 'a4'],
] as const)('starts in %s with the paper %s', (region, paper) => {
  expect(defaultTopicHandoutPaper(region)).toBe(paper);
});

it('asks for chosen words or for a band, and for no answers without exercises', () => {
  // Ten more than the 80 words that the request may hold, to show that the rest is cut off.
  const texts = Array.from({ length: 90 }, (_, index) => `語${index}`);
  const chosen = topicHandoutInput('weather', 'ko', {
    ...options,
    ...{ words: texts, secondLanguage: 'ko', exercises: false },
  });
  expect(chosen).toMatchObject({ band: 'all', words: texts.slice(0, 80), answerKey: false });
  expect(chosen).not.toHaveProperty('secondLanguage');
  expect(input).toMatchObject({ band: 'n4', words: [], answerKey: true });
});

it('knows the same handout whatever the order of its words', () => {
  const keyOf = (...words: string[]) =>
    topicHandoutKey(topicHandoutInput('weather', 'ko', { ...options, words }));
  expect(keyOf('雨', '雪')).toBe(keyOf('雪', '雨'));
  expect(keyOf('雨', '雪')).not.toBe(keyOf('雨'));
});

// In the fourth case the control characters go first, which leaves "...hidden.pdf", and then the
// leading dots. In the last one only ".." remains after the slash, which is stripped to nothing
// and gives the default name.
it.each([
  ['weather.pdf', 'weather.pdf'],
  ['../../settings', 'settings'],
  ['a\\..\\b.pdf', 'b.pdf'],
  ['..\u0000.hidden\n.pdf', 'hidden.pdf'],
  ['folder/..', 'handout.pdf'],
])('keeps the file %j in its folder, as %s', (told, name) => {
  expect(handoutFileName(told)).toBe(name);
});

it('fetches what the server made', async () => {
  const file = await createTopicHandoutFile(input, new AbortController().signal);
  expect(file).toMatchObject({ name: 'weather.pdf', remainingToday: 4 });
  expect([...files.keys()]).toEqual([expect.stringMatching(/^topic-handouts\/\d+\/weather\.pdf$/)]);
});

it.each(['render', 'download'] as const)(
  'leaves no file behind when the sheet closes during the %s',
  async (step) => {
    const controller = new AbortController();
    // Fetches the default answer before the next statement may replace the mock that gives it.
    const answer = await steps.render();
    // The step aborts but still succeeds, so the code under test has to notice the abort by
    // itself. After the render it must stop before downloading; after the download the file is
    // already stored and must be removed.
    steps[step].mockImplementation(async () => {
      controller.abort();
      return step === 'render' ? answer : '%PDF';
    });
    await expect(createTopicHandoutFile(input, controller.signal)).rejects.toMatchObject({
      name: 'AbortError',
    });
    expect(files.size).toBe(0);
  },
);

it('takes an empty file for a failure, and tells the limit of the day from others', async () => {
  steps.download.mockResolvedValue('');
  await expect(createTopicHandoutFile(input, new AbortController().signal)).rejects.toThrow(
    'Empty handout PDF',
  );
  // The three failures stand for the limit told by status, the limit told by message, and any
  // other error.
  expect(
    [{ status: 429 }, new Error('TOPIC_HANDOUT_DAILY_LIMIT'), new Error('Empty')].map(topicHandoutError),
  ).toEqual(['limit', 'limit', 'failed']);
});
