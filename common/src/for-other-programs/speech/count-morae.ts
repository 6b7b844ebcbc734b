/** The beats in which a kana text is spoken. A kanji counts as one. */
export function countMorae(text: string): number {
  return text.match(/(?![ゃゅょぁぃぅぇぉゎャュョァィゥェォヮ])[\p{L}\p{N}]/gu)?.length ?? 0;
}
