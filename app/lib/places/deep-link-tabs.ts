import { useEffect, useReducer } from 'react';
import { useAuthState } from '@/lib/auth-state';
import type { MainTabKey, MainTabRequest } from './main-tab-model';
import { requestMainTab } from './main-tab-requests';

const listeners = new Set<() => void>();
let waiting: MainTabRequest | null = null;

/** Keeps the tab that a link asks for until the main tab screen can take it; a later one replaces it. */
export function queueDeepLinkTab(request: MainTabRequest): void {
  waiting = request;
  setTimeout(() => {
    for (const listener of [...listeners]) listener();
  }, 0);
}

export function takeDeepLinkTab(): MainTabRequest | null {
  const taken = waiting;
  waiting = null;
  return taken;
}

/** The tab that the app opens with: a link shows no other page first. */
export const firstMainTab = (): MainTabKey => waiting?.tab ?? 'index';

export function subscribeDeepLinkTabs(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Hands the waiting request on once it is known who is signed in: that settles the article page first. */
export function useDeepLinkTabRequests(): void {
  const { status } = useAuthState();
  const [notified, notify] = useReducer((count: number) => count + 1, 0);
  useEffect(() => subscribeDeepLinkTabs(notify), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each notification looks at the slot again
  useEffect(() => {
    if (status === 'loading') return;
    const request = takeDeepLinkTab();
    if (request) requestMainTab(request);
  }, [status, notified]);
}
