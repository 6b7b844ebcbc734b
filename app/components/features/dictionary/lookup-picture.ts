import { toHiragana } from '@wendle/common';
import type { VocabularyDetail, WordImage } from '@wendle/common/contract';

/** The picture of a word as it is read here. Another reading may show quite another thing. */
export function lookupPicture(detail: VocabularyDetail | undefined, reading: string): WordImage | null {
  const pronunciations = detail?.pronunciations ?? [];
  const asked = toHiragana(reading);
  const read = asked && pronunciations.find((item) => toHiragana(item.reading) === asked);
  if (read) return read.image;
  if (asked && pronunciations.length > 1) return null;
  return pronunciations.find(({ image }) => image)?.image ?? null;
}
