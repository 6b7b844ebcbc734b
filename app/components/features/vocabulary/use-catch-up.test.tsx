import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useCatchUp } from './use-catch-up';

test('asks once for each newer answer, also when the server fails', async () => {
  const client = new QueryClient();
  const ask = vi.fn().mockResolvedValueOnce('first').mockRejectedValue(new Error('down'));
  client.setQueryData(['settings'], 1, { updatedAt: 1 });
  const { result } = renderHook(
    () => {
      const settings = useQuery({ queryKey: ['settings'], queryFn: () => 0, enabled: false });
      const overview = useQuery({ queryKey: ['overview'], queryFn: ask, retry: false });
      useCatchUp(settings, overview);
      return overview;
    },
    { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
  );
  await waitFor(() => expect(result.current.data).toBe('first'));
  expect(ask).toHaveBeenCalledTimes(1);

  for (const requests of [2, 3]) {
    act(() => void client.setQueryData(['settings'], requests, { updatedAt: Date.now() + requests * 1000 }));
    await waitFor(() => expect(result.current.errorUpdateCount).toBe(requests - 1));
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(ask).toHaveBeenCalledTimes(requests);
    expect(result.current.data).toBe('first');
  }
});
