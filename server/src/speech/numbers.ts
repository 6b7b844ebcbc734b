import { toMorae } from './morae';

/** にせんにじゅうろく is said as にせん, にじゅう and ろく, but じゅうろく and にひゃくまん are one each. */
export const cutNumber = (reading: string): string[] =>
  reading.split(
    /(?<=まん|おく|[せぜ]ん|[ひびぴ]ゃく|(?:に|さん|よん|ご|ろく|なな|はち|きゅう)じゅう|てん|の|じ(?!ゅ))(?!まん|おく|$)/,
  );

/** Where such a part falls: most do at their end. */
export function numberAccent(reading: string): number {
  if (/^(さん|よん|きゅう)(じゅう|[ひび]ゃく)$|^(にじゅう|じゅうさん|じゅうご)$/.test(reading)) return 1;
  const length = toMorae(reading).length;
  // な↓な, く↓じ, さんじゅ↓っぷん
  if (/[なじ]$/.test(reading)) return length - 1;
  return /[ふぷ]ん$/.test(reading) ? length - 2 : length;
}

export const startsWithNumber = (text: string): boolean => /^[何数半一二三四五六七八九十百千万\d]/.test(text);
