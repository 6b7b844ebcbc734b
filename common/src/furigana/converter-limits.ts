/** The longest text that the furigana converter takes, in UTF-16 units. */
export const FURIGANA_CONVERTER_MAX_LENGTH = 2000;
