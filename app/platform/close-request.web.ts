import { useEffect, useRef } from 'react';
import { closeOnBack } from './close-on-back.web';
import { useEscapeKey } from './escape-key';

/**
 * In a browser Escape and Back ask. The toolkit would hand the key to the upper window alone, also while that
 * leaves.
 */
export function useCloseRequest(onRequest: () => unknown, visible: boolean): (() => void) | undefined {
  useEscapeKey(onRequest, visible);
  const latest = useRef(onRequest);
  useEffect(() => {
    latest.current = onRequest;
  });
  useEffect(() => (visible ? closeOnBack(() => latest.current()) : undefined), [visible]);
  return undefined;
}
