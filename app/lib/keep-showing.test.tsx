import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useKeepShowing } from './keep-showing';

test('what the device kept stays when the server cannot be reached, and gives way to its answer', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  let online = false;
  const readKept = () => 'yesterday';
  const { result } = renderHook(
    () =>
      useKeepShowing(
        useQuery({
          queryKey: ['plan'],
          queryFn: () => (online ? Promise.resolve('today') : Promise.reject(new Error('offline'))),
          placeholderData: readKept,
        }),
        readKept,
      ),
    { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
  );
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current).toMatchObject({ data: 'yesterday', isPlaceholderData: true });

  online = true;
  result.current.refetch();
  await waitFor(() => expect(result.current).toMatchObject({ data: 'today', isPlaceholderData: false }));
});
