import type { PrimaryLanguageCode } from '@wendle/common';
import type { KanjiInfo } from '@wendle/common/contract';
import type { Messages } from '@/i18n';

/** How meanings are joined: as senses of their own, or as one list. */
export type KanjiMeaningStyle = 'semicolon' | 'list';

const SHOWN_MEANINGS = 3;

/** A kanji's meanings in the language, else in English. */
export function localizedKanjiMeanings(
  info: KanjiInfo | null | undefined,
  language: PrimaryLanguageCode,
): readonly string[] {
  const own = ownMeanings(info, language);
  return own.length > 0 ? own : ownMeanings(info, 'en');
}

export const hasLocalizedKanjiMeanings = (
  info: KanjiInfo | null | undefined,
  language: PrimaryLanguageCode,
): boolean => ownMeanings(info, language).length > 0;

export function kanjiMeaningSeparator(language: PrimaryLanguageCode, style: KanjiMeaningStyle): string {
  const isChinese = language === 'zh' || language === 'zh-Hant';
  if (style === 'list') return isChinese ? '、' : ', ';
  return isChinese ? '；' : '; ';
}

/** A kanji's first meanings in a line, joined as the language that they are in does it. */
export function formatKanjiMeanings(
  info: KanjiInfo | null | undefined,
  language: PrimaryLanguageCode,
  { limit = SHOWN_MEANINGS, style = 'semicolon' }: { limit?: number; style?: KanjiMeaningStyle } = {},
): string {
  const shown = hasLocalizedKanjiMeanings(info, language) ? language : 'en';
  return localizedKanjiMeanings(info, language).slice(0, limit).join(kanjiMeaningSeparator(shown, style));
}

function ownMeanings(info: KanjiInfo | null | undefined, language: PrimaryLanguageCode): readonly string[] {
  if (!info) return [];
  const { meanings, meaningsZh, meaningsZhHant, meaningsKo, meaningsFr, meaningsEs } = info;
  const lists: Partial<Record<PrimaryLanguageCode, string[]>> = {
    en: meanings,
    zh: meaningsZh,
    'zh-Hant': meaningsZhHant,
    ko: meaningsKo,
    fr: meaningsFr,
    es: meaningsEs,
  };
  return lists[language] ?? [];
}

/** A kun reading as dictionaries note it: "-" where other kana attach, "." before the okurigana. */
export function splitKunReading(noted: string) {
  const [stem = '', ...okurigana] = noted.replace(/^-|-$/g, '').split('.');
  return {
    prefix: noted.startsWith('-') ? '〜' : '',
    stem,
    okurigana: okurigana.join(''),
    suffix: noted.endsWith('-') ? '〜' : '',
  };
}

/** Pupils learn grades 1 to 6 at elementary school and 8 at secondary school; the others are for names. */
export function kanjiGradeText(grade: number, messages: Messages): string {
  const text = messages.vocabulary.detail.kanji;
  if (grade <= 6) return text.gradeElementary(grade);
  return grade === 8 ? text.gradeSecondary : text.gradeJinmeiyo;
}
