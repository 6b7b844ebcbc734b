import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ArticleDetail } from '@wendle/common/contract';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { appToast } from '@/components/shared/toast/app-toast';
import { toastPresenter } from '@/components/shared/toast/toast-presenter';
import { achievementSeenStore } from '@/lib/achievement-seen-store';
import { setCurrentUserId } from '@/lib/current-user';
import { useArticleCelebration } from './use-article-celebration';

const { list } = vi.hoisted(() => ({ list: vi.fn() }));
vi.mock('@/lib/mobile-rpc', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  mobileRpc: {
    app: { today: { get: () => Promise.reject(new Error('No plan')) }, achievements: { list } },
  },
}));

const detail = { version: { id: 'fox-n5' } } as ArticleDetail;
const TOAST = 'Achievement unlocked: Perfect score';
const answer = {
  items: [{ id: 'first_perfect_quiz', family: 'perfect_quizzes', unlocked: true, unlockedOn: null }],
};
let userCount = 0;

beforeEach(async () => {
  appToast.dismiss();
  const userId = `reader-${userCount++}`;
  setCurrentUserId(userId);
  await achievementSeenStore.set(userId, []);
});

function finishArticle(waits: boolean) {
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const props = (quiz: boolean, sheetOpen: boolean) => ({
    detail,
    progress: { read: true, audio: true, quiz },
    signedIn: true,
    savedWords: new Set<string>(),
    onNext: undefined,
    waits: sheetOpen,
  });
  const view = renderHook(useArticleCelebration, { wrapper, initialProps: props(false, waits) });
  view.rerender(props(true, waits));
  return { ...view, closeSheet: () => view.rerender(props(true, false)) };
}

const toastShown = () => toastPresenter.getShown()?.title;

test('what was achieved stands in the celebration, and is told once', async () => {
  list.mockResolvedValue(answer);
  const { result, closeSheet, unmount } = finishArticle(true);
  await waitFor(() => expect(list).toHaveBeenCalled());
  expect(result.current.content).toBeNull();
  closeSheet();
  await waitFor(() => expect(result.current.content?.badges).toMatchObject([{ label: 'Perfect score' }]));
  unmount();
  expect(toastShown()).toBeUndefined();
});

test('a reader who leaves before the celebration shows hears of it all the same', async () => {
  let arrive = (_list: object) => {};
  list.mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  const leftEarly = finishArticle(false);
  leftEarly.unmount();
  await act(async () => arrive(answer));
  await waitFor(() => expect(toastShown()).toBe(TOAST));
});

test('nor is it lost beneath a sheet', async () => {
  list.mockResolvedValue(answer);
  const write = vi.spyOn(achievementSeenStore, 'set');
  const { unmount } = finishArticle(true);
  await waitFor(() => expect(write).toHaveBeenCalled());
  await act(async () => {});
  unmount();
  expect(toastShown()).toBe(TOAST);
});
