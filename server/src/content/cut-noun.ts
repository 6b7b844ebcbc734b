import type { StoredJapaneseToken } from '@wendle/common';
import type { KnownReadings } from './known-compounds';
import type { Cut } from './tokens';

/** The analyser takes 木の下 for a family and お待ち for a noun of its own, which no dictionary explains. */
export function cutNoun(
  token: StoredJapaneseToken,
  cut: Cut,
  { taught, listed, rare }: KnownReadings,
): StoredJapaneseToken[] {
  const { surface, start, pos } = token;
  if (pos !== '名詞' || taught.has(surface) || listed.has(surface) || rare.has(surface)) return [token];

  const [, owner = '', owned = ''] = /^(.+)の(.+)$/.exec(surface) ?? [];
  const [ownerReading] = taught.get(owner) ?? [];
  const [ownedReading] = taught.get(owned) ?? [];
  if (ownerReading && ownedReading) {
    const noun = { pos: '名詞', posDetail: ['一般'] };
    return [
      { surface: owner, start, reading: ownerReading, ...noun },
      { surface: 'の', start: start + owner.length, reading: 'の', pos: '助詞', posDetail: ['連体化'] },
      { surface: owned, start: start + owner.length + 1, reading: ownedReading, ...noun },
    ];
  }

  const [, polite = ''] = /^お(?!越し)(\p{Script=Han}.*\p{Script=Hiragana}|かけ|つけ)$/u.exec(surface) ?? [];
  const [word] = polite ? cut(`${polite}ください`, start + 1) : [];
  return word?.surface === polite && /^(?:動詞|形容詞)$/.test(word.pos)
    ? [{ surface: 'お', start, reading: 'お', pos: '接頭詞', posDetail: ['名詞接続'] }, word]
    : [token];
}
