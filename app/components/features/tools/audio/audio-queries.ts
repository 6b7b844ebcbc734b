/*
 * Asks the server what the account may still have read aloud, and waits until there is a user id.
 */
import { useQuery } from '@tanstack/react-query';
import { mobileRpc } from '@/lib/mobile-rpc';

/**
 * Invalidating this prefix also reaches the access query, whose key begins with it.
 */
export const audioGeneratorKey = (userId: string | undefined) => ['audio-generator', userId] as const;

/** What the account may still have read aloud today. */
export function useAudioAccess(userId: string | undefined) {
  return useQuery({
    queryKey: [...audioGeneratorKey(userId), 'access'],
    queryFn: ({ signal }) => mobileRpc.app.audioGenerator.access(undefined, { signal }),
    enabled: userId !== undefined,
  });
}
