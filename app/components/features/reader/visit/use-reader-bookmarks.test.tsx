import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ArticleDetail } from '@wendle/common/contract';
import { beforeEach, expect, test, vi } from 'vitest';
import { narratedArticle } from '../audio/testing/narrated-article';
import { useReaderBookmarks } from './use-reader-bookmarks';

const { learning, success } = vi.hoisted(() => ({
  learning: {
    bookmarkedWords: ['雨'],
    bookmarkedArticleIds: [],
    toggleWordBookmark: vi.fn(),
    toggleArticleBookmark: vi.fn(),
  },
  success: vi.fn(),
}));
vi.mock('@/components/features/learning/learning-state', () => ({ useLearningState: () => learning }));
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: { success } }));

const article = (id = 'n4'): ArticleDetail => {
  const detail = narratedArticle();
  return { ...detail, version: { ...detail.version, id }, bookmarkedVocabulary: ['猫'], isBookmarked: true };
};

function open() {
  const client = new QueryClient();
  const hook = renderHook(({ detail }) => useReaderBookmarks(detail, 'cat-n4'), {
    initialProps: { detail: article() },
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  return { ...hook, client };
}

/** An answer that the test gives when it likes. */
function later(toggle: typeof learning.toggleWordBookmark) {
  let answer = (_saved: boolean | null) => {};
  toggle.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  return (saved: boolean | null) => act(async () => answer(saved));
}

beforeEach(() => vi.clearAllMocks());

test('a word changes at once, settles with the server, and its lookups in this article follow', async () => {
  const { result, client } = open();
  const lookups = [
    ['article-lookup', 'cat-n4', '猫', 's1', 0],
    ['article-lookup', 'dog-n4', '猫', 's1', 0],
  ];
  for (const queryKey of lookups) client.setQueryData(queryKey, { isBookmarked: true });
  expect([...result.current.savedWords]).toEqual(['雨', '猫']);

  const answer = later(learning.toggleWordBookmark);
  act(() => void result.current.toggleWord('猫', {}));
  expect(result.current.savedWords.has('猫')).toBe(false);
  await answer(false);
  expect(result.current.savedWords.has('猫')).toBe(false);
  expect(lookups.map((queryKey) => client.getQueryData(queryKey))).toEqual([
    { isBookmarked: false },
    { isBookmarked: true },
  ]);
  expect(success).toHaveBeenCalledWith('“猫” removed from your words');
});

test('what fails or needs a sign-in goes back without a word', async () => {
  const { result } = open();
  const answerWord = later(learning.toggleWordBookmark);
  const answerArticle = later(learning.toggleArticleBookmark);
  act(() => {
    result.current.toggleWord('犬', {});
    result.current.toggleArticle();
  });
  expect(result.current).toMatchObject({ articleSaved: false });
  await answerWord(null);
  await answerArticle(null);
  expect(result.current.savedWords.has('犬')).toBe(false);
  expect(result.current.articleSaved).toBe(true);
  expect(success).not.toHaveBeenCalled();
});

test('whoever opens the article again finds it as it was left', async () => {
  const { result, rerender, client } = open();
  for (const id of ['n4', 'n5']) client.setQueryData(['article-detail', id, 'en'], article(id));
  const answerArticle = later(learning.toggleArticleBookmark);
  const answerWord = later(learning.toggleWordBookmark);
  act(() => {
    result.current.toggleArticle();
    result.current.toggleWord('猫', {});
  });
  await answerArticle(false);
  await answerWord(false);
  const cached = client.getQueryData<ArticleDetail>(['article-detail', 'n5', 'en']) ?? article('n5');
  rerender({ detail: cached });
  expect(result.current.articleSaved).toBe(false);
  expect([...result.current.savedWords]).toEqual(['雨']);
});
