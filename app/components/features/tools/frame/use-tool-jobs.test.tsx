import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { AiJob, AiJobStatus } from '@wendle/common/contract';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { useToolJobs } from './use-tool-jobs';

/** Keeps jobs as the server does, one run for each request. */
function fakeServer() {
  const jobs = new Map<string, AiJob>();
  const requests = new Map<string, string>();
  let losesAnswer = false;
  const lost = () => new TypeError('Failed to fetch');
  const add = (id: string, status: AiJobStatus = 'running') =>
    jobs.set(id, { id, status, createdAt: '2027-01-01T00:00:00.000Z' });
  return {
    jobs,
    requests,
    add,
    loseNextAnswer: () => {
      losesAnswer = true;
    },
    calls: {
      access: async () => ({
        enabled: true,
        activeId: [...jobs.values()].find(({ status }) => status === 'running')?.id ?? null,
        dailyLimit: 10,
        quota: { remainingCount: 10 - requests.size },
        resetsAt: '',
      }),
      async generate(_request: { text: string }, requestId: string) {
        const id = requests.get(requestId) ?? `job-${requests.size + 1}`;
        if (!requests.has(requestId)) add(id);
        requests.set(requestId, id);
        if (losesAnswer) {
          losesAnswer = false;
          throw lost();
        }
        return { id };
      },
      async detail(id: string) {
        const job = jobs.get(id);
        if (!job) throw Object.assign(new Error('NOT_FOUND'), { code: 'NOT_FOUND', status: 404 });
        return job;
      },
      history: async () => ({ items: [...jobs.values()] }),
      remove: async (id: string) => jobs.delete(id),
    },
  };
}

function renderJobs(server: ReturnType<typeof fakeServer>) {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const options = {
    key: ['tool', 'mio'] as const,
    calls: server.calls,
    failedText: () => 'failed',
    onLeave: () => {},
  };
  return renderHook(() => useToolJobs(options), { wrapper }).result;
}

const patient = { timeout: 5_000 };

test('a job whose answer got lost is found again: one run, its result on screen', async () => {
  const server = fakeServer();
  server.add('older', 'succeeded');
  const tool = renderJobs(server);
  await act(() => tool.current.open('older'));
  expect(tool.current.result?.id).toBe('older');

  server.loseNextAnswer();
  await act(() => tool.current.start({ text: '雨' }));
  await waitFor(() => expect(tool.current).toMatchObject({ currentId: 'job-1', busy: true }), patient);
  server.add('job-1', 'succeeded');
  await waitFor(() => expect(tool.current).toMatchObject({ result: { id: 'job-1' }, busy: false }), patient);
  expect(server.requests.size).toBe(1);
});

test('a running job that was left for an older one sets the tool free when it ends', async () => {
  const server = fakeServer();
  server.add('older', 'succeeded');
  const tool = renderJobs(server);
  await act(() => tool.current.start({ text: '雨' }));
  await act(() => tool.current.open('older'));
  expect(tool.current).toMatchObject({ currentId: 'older', busy: false });
  await waitFor(() => expect(tool.current.access.data?.activeId).toBe('job-1'));
  server.add('job-1', 'succeeded');
  await waitFor(() => expect(tool.current.access.data?.activeId).toBeNull(), patient);
  expect(tool.current.currentId).toBe('older');
});

test('a deleted job does not come back', async () => {
  const server = fakeServer();
  const tool = renderJobs(server);
  await act(() => tool.current.start({ text: '雨' }));
  await waitFor(() => expect(tool.current.access.data?.activeId).toBe('job-1'));
  await act(() => tool.current.remove('job-1'));
  expect(tool.current).toMatchObject({ currentId: null, busy: false });
  expect(tool.current.access.data?.activeId).toBeNull();
});

test('a record that opens late leaves what was chosen meanwhile', async () => {
  const server = fakeServer();
  server.add('slow', 'succeeded');
  const tool = renderJobs(server);
  await act(async () => {
    const opened = tool.current.open('slow');
    tool.current.touch();
    expect(await opened).toBeNull();
  });
  expect(tool.current.currentId).toBeNull();
});

test('a job that was left for good stays away while it runs, and the next one is shown', async () => {
  const server = fakeServer();
  const tool = renderJobs(server);
  await act(() => tool.current.start({ text: '雨' }));
  await waitFor(() => expect(tool.current.access.data?.activeId).toBe('job-1'));
  act(() => tool.current.leave());
  await act(() => tool.current.access.refetch());
  expect(tool.current).toMatchObject({ currentId: null, busy: false });

  server.add('job-1', 'succeeded');
  await act(() => tool.current.start({ text: '雨' }));
  expect(tool.current.currentId).toBe('job-2');
});
