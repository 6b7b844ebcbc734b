/*
 * Checks what the bookmark hook passes to the learning actions and what it tells the learner
 * afterwards. The actions and the toast are mocks, while the stores of saved marks are the real
 * ones, filled before each test.
 */
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { savedArticles, savedWords } from '@/components/features/learning/saved';
import { nextMoment } from '@/components/features/learning/saved-marks';
import { narratedArticle } from '../audio/testing/narrated-article';
import { useReaderBookmarks } from './use-reader-bookmarks';

/**
 * Hoisted, because the `vi.mock` factories are moved above the ordinary constants and need these
 * objects.
 */
const { learning, success } = vi.hoisted(() => ({
  learning: { toggleWordBookmark: vi.fn(), toggleArticleBookmark: vi.fn() },
  success: vi.fn(),
}));
vi.mock('@/components/features/learning/learning-state', () => ({ useLearningState: () => learning }));
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: { success } }));

const detail = narratedArticle();

beforeEach(() => {
  vi.clearAllMocks();
  // The word and the article both start as saved, so the first test expects `true`, the state on
  // screen, as the last argument.
  savedWords.take([['猫', true]], nextMoment());
  savedArticles.take([[detail.article.id, true]], nextMoment());
});

test('asks for the opposite of what the learner sees', async () => {
  const { result } = renderHook(() => useReaderBookmarks(detail));
  await act(async () => {
    await result.current.toggleWord('猫', { reading: 'ねこ' });
    await result.current.toggleArticle();
  });
  expect(learning.toggleWordBookmark).toHaveBeenCalledWith('猫', { reading: 'ねこ' }, true);
  expect(learning.toggleArticleBookmark).toHaveBeenCalledWith(detail.article.id, true);
});

test.each([
  [true, ['“犬” added to your words']],
  [false, ['“犬” removed from your words']],
  [null, []],
])('tells of a word that is saved: %s', async (answer, told) => {
  learning.toggleWordBookmark.mockResolvedValue(answer);
  const { result } = renderHook(() => useReaderBookmarks(detail));
  await act(() => result.current.toggleWord('犬', {}));
  // Flattening checks the texts and their number at once: one toast gives a list of one, and the
  // null answer must give an empty list.
  expect(success.mock.calls.flat()).toEqual(told);
});
