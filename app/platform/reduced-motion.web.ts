/*
 * Reads the browser's media query directly, so the value is right from the first render, and
 * components render again when it changes.
 */
import { useSyncExternalStore } from 'react';

const query = window.matchMedia('(prefers-reduced-motion: reduce)');

export const isMotionReduced = (): boolean => query.matches;

export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, isMotionReduced);

function subscribe(listener: () => void): () => void {
  query.addEventListener('change', listener);
  return () => query.removeEventListener('change', listener);
}
