/*
 * Follows a list of words as it grows, to make sure a picture already loaded doesn't vanish while
 * the longer list is being fetched. The test decides when each request is answered.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useWordImages } from './word-images';

/**
 * Vitest lifts vi.mock above the imports, so the mock it uses has to be created by vi.hoisted.
 */
const { forWords } = vi.hoisted(() => ({ forWords: vi.fn() }));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { vocabulary: { images: { forWords } } } } }));

test('the pictures of a list stay while those of its next words are asked for', async () => {
  // Replaced on each request, so calling it answers the latest one.
  let answer = () => {};
  forWords.mockImplementation(
    ({ words }: { words: { text: string }[] }) =>
      new Promise((resolve) => {
        answer = () => resolve(words.map(({ text }) => ({ text, reading: '', image: `picture of ${text}` })));
      }),
  );
  const client = new QueryClient();
  const { result, rerender } = renderHook(({ words }) => useWordImages(words), {
    initialProps: { words: [{ text: '猫' }] },
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  await act(async () => answer());
  await waitFor(() => expect(result.current.get('猫')).toBe('picture of 猫'));

  // The longer list has another query key, which causes a second request.
  rerender({ words: [{ text: '猫' }, { text: '犬' }] });
  await waitFor(() => expect(forWords).toHaveBeenCalledTimes(2));
  // Still unanswered: 猫 comes from the first list's answer, and 犬 has nothing yet.
  expect(result.current.get('猫')).toBe('picture of 猫');
  expect(result.current.get('犬')).toBeUndefined();
  await act(async () => answer());
  await waitFor(() => expect(result.current.get('犬')).toBe('picture of 犬'));
});
