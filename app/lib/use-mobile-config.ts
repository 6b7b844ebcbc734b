import { useQuery } from '@tanstack/react-query';
import { mobileRpc } from './mobile-rpc';

const STALE_MS = 60_000;

/** What the server says of the app itself: its versions, and what it can be asked for. */
export const useMobileConfig = () =>
  useQuery({
    queryKey: ['mobile-config'],
    queryFn: ({ signal }) => mobileRpc.app.mobile.config(undefined, { signal }),
    staleTime: STALE_MS,
    gcTime: Number.POSITIVE_INFINITY,
    refetchOnWindowFocus: true,
  });
