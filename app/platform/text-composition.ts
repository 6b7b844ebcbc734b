import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/**
 * Tells whether a text field shows characters that its keyboard may still replace, and when that ends. Android
 * doesn't say.
 */
export const useTextComposition = (
  _field: RefObject<TextInput | null>,
  _onEnd: (text: string) => void,
): (() => boolean) => neverComposing;

const neverComposing = () => false;
