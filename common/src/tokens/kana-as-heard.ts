/**
 * A token's kana as they are heard. Particles are わ, え and お, also within longer words: 実は, それはそうと, そこへ and
 * 気をつける.
 */
export function kanaAsHeard(token: {
  readonly surface: string;
  readonly reading: string;
  readonly pos: string;
}): string {
  const { surface, reading, pos } = token;
  const kana = (reading || surface).replaceAll('を', 'お');
  if (pos === '助詞' && /^[はへ]$/.test(surface)) return surface === 'は' ? 'わ' : 'え';
  if (pos === '動詞') return kana;
  // A noun may end in a true は, as 母 and いろは do, unless it is a phrase such as にしては. Who laughs says あはは.
  const endsInWa = /[^は]は$/.test(surface) && (pos !== '名詞' || /[にでとてれ]は$/.test(surface));
  return kana
    .replace(/^(と|で|それ|これ)は(?=.)/, surface.includes('は') ? '$1わ' : '$&')
    .replace(/は$/, endsInWa ? 'わ' : '$&')
    .replace(/へ$/, /[^へ]へ$/.test(surface) ? 'え' : '$&');
}
