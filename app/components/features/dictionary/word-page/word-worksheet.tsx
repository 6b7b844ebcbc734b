import type { VocabularyDetail } from '@wendle/common/contract';
import { VocabularyWorksheetSheet } from '../../worksheet/vocabulary-worksheet-sheet';

interface WordWorksheetProps {
  detail: VocabularyDetail;
  visible: boolean;
  onClose: () => void;
}

/** Stands beside the page's layout, so that it stays open when a turned phone changes that. */
export const WordWorksheet = ({ detail, ...sheet }: WordWorksheetProps) => (
  <VocabularyWorksheetSheet
    {...sheet}
    words={[{ text: detail.written, reading: detail.reading, definition: detail.definitionEn }]}
  />
);
