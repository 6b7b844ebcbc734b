/*
 * Passes requests straight to the handlers of mounted components and keeps none for later.
 */
import { useEffect, useRef } from 'react';
import type { MainTabRequest } from './main-tab-model';

type Handler = (request: MainTabRequest) => void;

const handlers = new Set<Handler>();

/** Switches the main tab screen from anywhere. Lost when that screen isn't there. */
export function requestMainTab(request: MainTabRequest): void {
  for (const handler of [...handlers]) handler(request);
}

export function useMainTabRequests(handler: Handler): void {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    // Looks up the handler when called, so a new one on each render needs no new subscription.
    const listener: Handler = (request) => latest.current(request);
    handlers.add(listener);
    return () => {
      handlers.delete(listener);
    };
  }, []);
}
