import type { StoredJapaneseToken } from '@wendle/common';
import { withoutVoice } from '../dictionary/character-readings';
import type { AccentOf } from './accent-phrases';
import { cutNumber, startsWithNumber } from './numbers';
import { isSuffix } from './suffix-accents';

/**
 * A long number rises and falls with each of its parts, and a compound whose accent nobody listed falls where its parts
 * let it. All parts stand where the whole stands.
 */
export function cutToken(token: StoredJapaneseToken, accentOf: AccentOf): StoredJapaneseToken[] {
  const { surface, reading, pos, posDetail: [detail = '', kind = ''] = [] } = token;
  if (!/^(名詞|副詞)$/.test(pos) || !reading || accentOf(surface, reading) !== null) return [token];
  if (detail === '数') return cutNumber(reading).map((part) => ({ ...token, reading: part }));
  const expression = cutExpression(token, accentOf);
  const isWord = pos === '副詞' || detail === '接尾' || kind === '人名' || isOneWord(surface);
  if (expression || isWord) return expression ?? [token];
  // 外務省 ends in a suffix, 川崎 and バッター don't, but 上野公園 has two words.
  const isName = detail === '固有名詞' && kind !== '組織';
  const shortest = isName || surface.endsWith('ー') ? 2 : 1;
  return cutCompound(token, accentOf, shortest) ?? [token];
}

/** さんま isn't さん and ま, nor 茶会 a 会 for 茶. But 三人 has two words. */
const isOneWord = (surface: string): boolean =>
  /^([ぁ-ゖー]+|\p{Script=Han}{2})$/u.test(surface) && !startsWithNumber(surface);

/** だれでも and いかがですか are a word and what leans on it. */
function cutExpression(token: StoredJapaneseToken, accentOf: AccentOf): StoredJapaneseToken[] | null {
  const { surface, reading } = token;
  const [, word = '', copula = '', particle = ''] = /^(.+?)(です)?(でも|も|か)?$/.exec(surface) ?? [];
  const said = reading.slice(0, reading.length - surface.length + word.length);
  if (word === surface || accentOf(word, said) === null) return null;
  return [
    { ...token, surface: word, lemma: word, reading: said },
    { ...token, surface: copula, lemma: copula, reading: copula, pos: '助動詞', posDetail: [] },
    { ...token, surface: particle, lemma: particle, reading: particle, pos: '助詞', posDetail: [] },
  ].filter(({ surface }) => surface);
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
    // A single character is a suffix, as in 技術者, and so are the さん of 大家さん and the 付き of 家具付き.
    const detail = last.length === 1 || isSuffix(last) ? '接尾' : '一般';
    const posDetail = startsWithNumber(first) ? [detail, '助数詞'] : [detail];
    for (let place = reading.length - 1; place > 0; place--) {
      const [before, behind] = [reading.slice(0, place), reading.slice(place)];
      // The 会社 of 旅行会社 is がいしゃ.
      const alone = withoutVoice(behind.slice(0, 1)) + behind.slice(1);
      if (!isWord(first, before)) continue;
      if (detail === '一般' && !isWord(last, behind) && !isWord(last, alone)) continue;
      return [
        // お葬式 is as flat as 葬式.
        { ...token, surface: first, reading: before, ...(/^[おご]$/.test(first) && { pos: '接頭詞' }) },
        { ...token, surface: last, reading: behind, posDetail },
      ];
    }
  }
  return null;
}
