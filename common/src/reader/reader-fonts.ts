/** "system" is the device's own font. */
export const READER_FONT_IDS = [
  'system',
  'klee-one',
  'biz-udgothic',
  'biz-udmincho',
  'zen-maru-gothic',
  'm-plus-rounded-1c',
  'shippori-mincho',
] as const;

/**
 * Follows the list, so a new id there widens this type too.
 */
export type ReaderFontId = (typeof READER_FONT_IDS)[number];

export const DEFAULT_READER_FONT_ID: ReaderFontId = 'system';
