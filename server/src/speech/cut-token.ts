import type { StoredJapaneseToken } from '@wendle/common';
import { withoutVoice } from '../dictionary/character-readings';
import type { AccentOf } from './accent-phrases';
import { cutNumber } from './numbers';

/**
 * A long number rises and falls with each of its parts, and a compound whose accent nobody listed falls where its parts
 * let it. All parts stand where the whole stands.
 */
export function cutToken(token: StoredJapaneseToken, accentOf: AccentOf): StoredJapaneseToken[] {
  const { surface, reading, pos, posDetail: [detail = '', kind = ''] = [] } = token;
  if (pos !== '名詞' || !reading || accentOf(surface, reading) !== null) return [token];
  if (detail === '数') return cutNumber(reading).map((part) => ({ ...token, reading: part }));
  // さんま isn't さん and ま.
  if (detail === '接尾' || kind === '人名' || /^[ぁ-ゖー]+$/.test(surface)) return [token];
  // 外務省 ends in a suffix, 川崎 and バッター don't, but 上野公園 has two words.
  const isName = detail === '固有名詞' && kind !== '組織';
  const shortest = isName || surface.endsWith('ー') ? 2 : 1;
  return cutCompound(token, accentOf, shortest) ?? [token];
}

/** `shortest`: how many characters its last part has at least. */
function cutCompound(
  token: StoredJapaneseToken,
  accentOf: AccentOf,
  shortest: number,
): StoredJapaneseToken[] | null {
  const { surface, reading } = token;
  const isWord = (written: string, read: string) => accentOf(written, read) !== null;
  for (let end = surface.length - shortest; end > 0; end--) {
    const [first, last] = [surface.slice(0, end), surface.slice(end)];
    // A single character is a suffix, as in 技術者.
    const detail = last.length === 1 ? '接尾' : '一般';
    for (let place = reading.length - 1; place > 0; place--) {
      const [before, behind] = [reading.slice(0, place), reading.slice(place)];
      // The 会社 of 旅行会社 is がいしゃ.
      const alone = withoutVoice(behind.slice(0, 1)) + behind.slice(1);
      if (!isWord(first, before)) continue;
      if (detail === '一般' && !isWord(last, behind) && !isWord(last, alone)) continue;
      return [
        { ...token, surface: first, reading: before },
        { ...token, surface: last, reading: behind, posDetail: [detail] },
      ];
    }
  }
  return null;
}
