import { useEscapeKey } from './escape-key';

/**
 * In a browser Escape and Back ask. The toolkit would hand the key to the upper window alone, also while that
 * leaves.
 */
export function useCloseRequest(onRequest: () => unknown, visible: boolean): (() => void) | undefined {
  useEscapeKey(onRequest, visible);
  return undefined;
}
