import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

export type TextChange =
  /** It stands as it was typed. */
  | 'change'
  /** The keyboard may still replace it, and tells when that ends. */
  | 'compose'
  /** The keyboard may still replace it, and tells nothing. */
  | 'draft';

/** Says of what a text field has just taken how it stands, and calls `onEnd` when a composed text has come to its end. */
export const useTextComposition = (
  _field: RefObject<TextInput | null>,
  _onEnd: (text: string) => void,
): (() => TextChange) => untold;

const untold = () => 'draft' as const;
