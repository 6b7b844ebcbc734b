/*
 * Tells whether a text field is in the middle of a composition, by a flag that the browser's
 * composition events set and the returned function reads.
 */
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import type { TextChange } from './text-composition';

export function useTextComposition(
  field: RefObject<TextInput | null>,
  onEnd: (text: string) => void,
): () => TextChange {
  const composing = useRef(false);
  const latest = useRef(onEnd);
  useEffect(() => {
    // Renewed after each render, so that listeners bound once per field still call the newest
    // `onEnd`.
    latest.current = onEnd;
  });

  useEffect(() => {
    const input: unknown = field.current;
    if (!(input instanceof HTMLInputElement)) return;
    const begin = () => {
      composing.current = true;
    };
    const end = () => {
      // Falls before `onEnd` runs, so asking from within it already gives 'change'.
      composing.current = false;
      latest.current(input.value);
    };
    input.addEventListener('compositionstart', begin);
    input.addEventListener('compositionend', end);
    return () => {
      input.removeEventListener('compositionstart', begin);
      input.removeEventListener('compositionend', end);
    };
  }, [field]);

  return useCallback(() => (composing.current ? 'compose' : 'change'), []);
}
