import { useSyncExternalStore } from 'react';

/** Whether two fingers have made the page larger. One finger then moves it, and nothing in it. */
export const isPageEnlarged = (): boolean => (window.visualViewport?.scale ?? 1) > 1.01;

export const usePageEnlarged = (): boolean => useSyncExternalStore(subscribe, isPageEnlarged);

function subscribe(listener: () => void): () => void {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}
