export const OPENING_MARKS = '（〔［｛〈《「『【〘〖‘“([';
export const CLOSING_MARKS = '、。，．・：；？！）〕］｝〉》」』】〙〗’”…ー～,.;:!?)]';

/** でした, でしょう and だろう are two tokens, of which the first ends no line. */
const COPULA_STEMS = ['でし', 'でしょ', 'だろ'];

/**
 * The token indexes that stay on one line: an opening mark, a small っ or a stem of です with what follows it,
 * a closing mark with what it follows.
 */
export function wrapGroups(tokens: readonly { readonly text: string }[]): number[][] {
  const groups: number[][] = [];
  let isPending = false;
  for (const [index, { text }] of tokens.entries()) {
    const group = groups.at(-1);
    if (group && (isPending || clingsToText(text))) group.push(index);
    else groups.push([index]);
    isPending = isOpeningMark(text) || /[っッ]$/.test(text) || COPULA_STEMS.includes(text);
  }
  return groups;
}

/** Whether a line would begin badly with the text: with a closing mark, a blank, a small kana or a long vowel. */
export function clingsToText(text: string): boolean {
  return isMadeOf(text, CLOSING_MARKS) || /^[\sぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶー]/.test(text);
}

export function isOpeningMark(text: string): boolean {
  return isMadeOf(text, OPENING_MARKS);
}

function isMadeOf(text: string, marks: string): boolean {
  return text !== '' && Array.from(text).every((character) => marks.includes(character));
}
