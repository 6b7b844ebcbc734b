import { isSameKanaReading } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';

/** The entry as one of its further readings has it. The entry's own reading leaves it as it is. */
export function withPreferredReading(
  detail: VocabularyDetail,
  reading: string | undefined,
): { detail: VocabularyDetail; preferred: boolean } {
  const chosen =
    reading &&
    detail.pronunciations.find((pronunciation) => isSameKanaReading(pronunciation.reading, reading));
  if (!chosen || isEntryReading(detail, chosen.reading)) return { detail, preferred: false };
  const others = detail.pronunciations.filter((pronunciation) => pronunciation !== chosen);
  return {
    detail: {
      ...detail,
      reading: chosen.reading,
      definitionEn: chosen.definitionEn || detail.definitionEn,
      // The recording says the entry's own reading.
      audioUrl: null,
      // So do the readings of its characters.
      characterParts: detail.characterParts.map((part) => ({ ...part, reading: '' })),
      pronunciations: [
        { ...chosen, isDefault: true },
        ...others.map((pronunciation) => ({ ...pronunciation, isDefault: false })),
      ],
    },
    preferred: true,
  };
}

export const isEntryReading = (detail: Pick<VocabularyDetail, 'reading'>, reading: string): boolean =>
  isSameKanaReading(reading, detail.reading);
