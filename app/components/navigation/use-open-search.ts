/*
 * Returns a stable callback that pushes the search route.
 */
import { useRouter } from 'expo-router';
import { useCallback } from 'react';

export function useOpenSearch(): () => void {
  const { push } = useRouter();
  return useCallback(() => push('/search'), [push]);
}
