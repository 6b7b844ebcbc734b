import type { JlptLevel } from '@wendle/common';
import { useEffect, useRef } from 'react';

/** "all" takes the level away again. */
export type LibraryLevelRequest = JlptLevel | 'all';

type Handler = (request: LibraryLevelRequest) => void;

const handlers = new Set<Handler>();
let held: LibraryLevelRequest | null = null;

/** Asks the library for the texts of a level. Held until there is a library to hear it. */
export function requestLibraryLevel(request: LibraryLevelRequest): void {
  if (handlers.size === 0) held = request;
  for (const handler of [...handlers]) handler(request);
}

export function useLibraryLevelRequests(handler: Handler): void {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    const listener: Handler = (request) => latest.current(request);
    handlers.add(listener);
    if (held !== null) {
      const request = held;
      held = null;
      listener(request);
    }
    return () => {
      handlers.delete(listener);
    };
  }, []);
}
