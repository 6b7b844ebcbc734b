import { useT } from '@/i18n';
import type { AnswerNotice } from '../engine/free-input';

export function useAnswerNotice(notice: AnswerNotice | null): string | null {
  const { convertToKanjiNotice, readingCorrectNotice } = useT().typing;
  if (!notice) return null;
  const text = notice.kind === 'convertToKanji' ? convertToKanjiNotice : readingCorrectNotice;
  return text(notice.written);
}
