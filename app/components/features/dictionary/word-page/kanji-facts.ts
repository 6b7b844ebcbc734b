import type { PrimaryLanguageCode } from '@wendle/common';
import type { KanjiInfo } from '@wendle/common/contract';
import type { Messages } from '@/i18n';

const SHOWN_MEANINGS = 3;

/** A kanji's first meanings in the learner's language, else in English. */
export function formatKanjiMeanings(info: KanjiInfo, language: PrimaryLanguageCode): string {
  const own = {
    en: info.meanings,
    zh: info.meaningsZh,
    'zh-Hant': info.meaningsZhHant,
    ko: info.meaningsKo,
    fr: info.meaningsFr,
    es: info.meaningsEs,
  }[language];
  const isOwn = own !== undefined && own.length > 0;
  const separator = isOwn && (language === 'zh' || language === 'zh-Hant') ? '、' : ', ';
  return (isOwn ? own : (info.meanings ?? [])).slice(0, SHOWN_MEANINGS).join(separator);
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
