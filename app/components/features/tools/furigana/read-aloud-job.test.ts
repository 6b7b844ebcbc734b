import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createReadAloudJob, READ_ALOUD_TIMEOUT_MS } from './read-aloud-job';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const lost = new TypeError('Failed to fetch');
const refused = Object.assign(new Error('GENERATION_ACTIVE'), { code: 'CONFLICT', status: 409 });

function serverWith({ generate = [], status = [] }: { generate?: Error[]; status?: (Error | string)[] }) {
  const requests: string[] = [];
  const asked: string[] = [];
  const job = createReadAloudJob({
    async generate(requestId) {
      requests.push(requestId);
      const error = generate.shift();
      if (error) throw error;
      return { id: `job of ${requestId}` };
    },
    async status(id) {
      asked.push(id);
      const answer = status.shift() ?? 'running';
      if (typeof answer !== 'string') throw answer;
      return { status: answer, audioUrl: answer === 'succeeded' ? '/sound.mp3' : undefined };
    },
  });
  /** What the caller gets, with the waits between the questions skipped. */
  const ask = async () => {
    const answer = job().catch((error: Error) => error.message);
    await vi.advanceTimersByTimeAsync(READ_ALOUD_TIMEOUT_MS + 5_000);
    return answer;
  };
  return { job, ask, requests, asked };
}

test('whoever asks again while the sound is made waits for the same one, through a lost connection', async () => {
  const { job, ask, requests } = serverWith({ status: ['running', lost, 'succeeded'] });
  const first = job();
  expect(await ask()).toBe('/sound.mp3');
  expect(await first).toBe('/sound.mp3');
  expect(requests).toHaveLength(1);
});

test('a request without an answer is sent again as it was, a refused one is made anew', async () => {
  const { ask, requests } = serverWith({ generate: [lost, refused], status: ['succeeded'] });
  expect(await ask()).toBe(lost.message);
  expect(await ask()).toBe(refused.message);
  expect(await ask()).toBe('/sound.mp3');
  const [unanswered, again, anew] = requests;
  expect(again).toBe(unanswered);
  expect(anew).not.toBe(again);
});

test('a job that takes too long is awaited again, a failed one is not', async () => {
  const { ask, requests, asked } = serverWith({});
  expect(await ask()).toBe('TIMEOUT');
  expect(await ask()).toBe('TIMEOUT');
  expect(requests).toHaveLength(1);
  expect(new Set(asked).size).toBe(1);

  const failing = serverWith({ status: ['failed', 'succeeded'] });
  expect(await failing.ask()).toBe('FAILED');
  expect(await failing.ask()).toBe('/sound.mp3');
  expect(new Set(failing.requests).size).toBe(2);
});
