/** The page of typing practice on the product's web site. */
export const TYPING_PRACTICE_PATH = '/words/typing';

/** Words in one group of a word list. */
export const TYPING_GROUP_SIZE = 20;
/** Sentences in one group of a text. */
export const TYPING_TEXT_GROUP_SIZE = 10;
export const TYPING_WORDS_MAX = 60;
export const TYPING_SESSION_ITEMS_MAX = 200;

/** The largest figures that a saved run may hold. */
export const TYPING_COUNT_MAX = 1_000_000;
export const TYPING_CPM_MAX = 2000;

/** What is typed: readings, words as written, example sentences, or a text sentence by sentence. */
export const TYPING_MODES = ['kana', 'word', 'sentence', 'text'] as const;

export type TypingMode = (typeof TYPING_MODES)[number];

/** Romaji that the app turns into kana, or whatever the device's own Japanese input produces. */
export const TYPING_INPUT_METHODS = ['romaji', 'system'] as const;

export type TypingInputMethod = (typeof TYPING_INPUT_METHODS)[number];

export const typingInputMethodFor = (mode: TypingMode, preferred: TypingInputMethod): TypingInputMethod =>
  mode === 'word' ? 'system' : preferred;
