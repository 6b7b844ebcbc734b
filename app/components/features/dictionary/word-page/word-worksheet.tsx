import type { PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { VocabularyWorksheetSheet } from '../../worksheet/vocabulary-worksheet-sheet';
import { definitionsFor } from './definitions-for';

interface WordWorksheetProps {
  detail: VocabularyDetail;
  language: PrimaryLanguageCode;
  visible: boolean;
  onClose: () => void;
}

const PRINTED_MEANINGS = 3;

/** Stands beside the page's layout, so that it stays open when a turned phone changes that. */
export const WordWorksheet = ({ detail, language, ...sheet }: WordWorksheetProps) => (
  <VocabularyWorksheetSheet
    {...sheet}
    words={[{ text: detail.written, reading: detail.reading, definition: mainMeanings(detail, language) }]}
  />
);

function mainMeanings({ pronunciations, reading }: VocabularyDetail, language: PrimaryLanguageCode): string {
  const shown = pronunciations.find((pronunciation) => pronunciation.reading === reading);
  return shown ? definitionsFor(shown, language).slice(0, PRINTED_MEANINGS).join('; ') : '';
}
