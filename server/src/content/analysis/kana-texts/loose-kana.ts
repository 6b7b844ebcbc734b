import type { IpadicFeatures } from 'kuromoji';
import type { KanaWords } from './kana-words';

/** Whether the analyser may have cut up a word in kana that it knows in kanji alone. */
export const hasLooseKana = (words: readonly IpadicFeatures[], known: KanaWords): boolean =>
  words.some((word, index) => isLoose(word, words[index + 1]) || isCut(words.slice(index, index + 4), known));

/** くるま before を is no くるむ, and か before べ no question. */
function isLoose(word: IpadicFeatures, next: IpadicFeatures | undefined): boolean {
  const { surface_form: surface, pos, pos_detail_1: detail, conjugated_form: form, word_type: type } = word;
  if (!/^[ぁ-ゖー]+$/.test(surface)) return false;
  const after = next?.surface_form ?? '';
  if (pos === '動詞') {
    const isStem = /^(?:未然|連用|仮定)/.test(form);
    return detail === '自立' && (/^[^しい]$/.test(surface) || (isStem && /^[をのがは]$/.test(after)));
  }
  return (
    type === 'UNKNOWN' ||
    /^(?:接頭詞|感動詞|フィラー|副詞|形容詞)$/.test(pos) ||
    (pos === '名詞' && detail !== '非自立') ||
    (/終助詞/.test(detail) && /^[ぁ-ゖ]/.test(after))
  );
}

/** Whether the pieces begin with a noun that learners know: きょう|しつ. */
function isCut(pieces: readonly IpadicFeatures[], { bySound }: KanaWords): boolean {
  let sound = '';
  for (const { surface_form: surface } of pieces) {
    if (!/^[ぁ-ゖ]+$/.test(surface)) return false;
    const isFirst = sound === '';
    sound += surface;
    const found = !isFirst && sound.length > 2 ? bySound.get(sound) : undefined;
    if (found?.some(({ features }) => features.pos === '名詞')) return true;
  }
  return false;
}
