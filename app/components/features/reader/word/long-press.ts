/** How long a press on a word is held until it is one on the whole paragraph. */
export const READER_LONG_PRESS_MS = 350;
