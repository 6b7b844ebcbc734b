import { isJlptLevel, type JlptLevel } from '@wendle/common';
import {
  TYPING_INPUT_METHODS,
  TYPING_MODES,
  type TypingInputMethod,
  type TypingMode,
} from '@wendle/common/typing-practice';
import { preferenceStore, type StoredRecord, usePreferences } from '@/lib/preference-store';

/** How the learner likes to practise typing, and the words that practice opens on. */
export interface TypingPreferences {
  readonly mode: TypingMode;
  /** What is told of a saved run: "romaji" with tiles, "system" with the keyboard. */
  readonly inputMethod: TypingInputMethod;
  readonly inputMode: TypingInputMode;
  readonly showReading: boolean;
  readonly showMeaning: boolean;
  readonly showKeyboard: boolean;
  /** Kanji must be typed as kanji. */
  readonly strictKanji: boolean;
  readonly shuffle: boolean;
  readonly level: JlptLevel;
  readonly group: number;
}

export type TypingInputMode = (typeof MOBILE_TYPING_INPUT_MODES)[number];

export const MOBILE_TYPING_INPUT_MODES = ['tiles', 'keyboard'] as const;

export const DEFAULT_TYPING_PREFERENCES: TypingPreferences = {
  mode: 'kana',
  inputMethod: 'romaji',
  inputMode: 'tiles',
  showReading: true,
  showMeaning: true,
  showKeyboard: false,
  strictKanji: false,
  shuffle: false,
  level: 'N5',
  group: 1,
};

export const typingPreferences = preferenceStore<TypingPreferences>({
  key: 'wendle.mobile.typing-preferences.v1',
  defaults: DEFAULT_TYPING_PREFERENCES,
  parse: parseTypingPreferences,
});

export const useTypingPreferences = (): TypingPreferences => usePreferences(typingPreferences);

/** The input mode with the method that belongs to it. */
export const typingInput = (
  inputMode: TypingInputMode,
): Pick<TypingPreferences, 'inputMode' | 'inputMethod'> => ({
  inputMode,
  inputMethod: inputMode === 'tiles' ? 'romaji' : 'system',
});

export function parseTypingPreferences(stored: StoredRecord): TypingPreferences {
  const defaults = DEFAULT_TYPING_PREFERENCES;
  const oneOf = <Value>(values: readonly Value[], value: unknown, otherwise: Value) =>
    values.find((allowed) => allowed === value) ?? otherwise;
  const flag = (value: unknown, otherwise: boolean) => (typeof value === 'boolean' ? value : otherwise);
  const { mode, level, group } = stored;
  return {
    mode: mode === 'text' ? defaults.mode : oneOf(TYPING_MODES, mode, defaults.mode),
    inputMethod: oneOf(TYPING_INPUT_METHODS, stored.inputMethod, defaults.inputMethod),
    inputMode: oneOf(MOBILE_TYPING_INPUT_MODES, stored.inputMode, defaults.inputMode),
    showReading: flag(stored.showReading, defaults.showReading),
    showMeaning: flag(stored.showMeaning, defaults.showMeaning),
    showKeyboard: flag(stored.showKeyboard, defaults.showKeyboard),
    strictKanji: flag(stored.strictKanji, defaults.strictKanji),
    shuffle: flag(stored.shuffle, defaults.shuffle),
    level: isJlptLevel(level) ? level : defaults.level,
    group: typeof group === 'number' && Number.isInteger(group) && group >= 1 ? group : defaults.group,
  };
}
