export const OPENING_MARKS = '（〔［｛〈《「『【〘〖‘“([';
export const CLOSING_MARKS = '、。，．・：；？！）〕］｝〉》」』】〙〗’”…ー～,.;:!?)]';

/**
 * The token indexes that stay on one line: an opening mark with what follows it, a closing mark with what
 * it follows.
 */
export function wrapGroups(tokens: readonly { readonly text: string }[]): number[][] {
  const groups: number[][] = [];
  let isPending = false;
  for (const [index, { text }] of tokens.entries()) {
    const group = groups.at(-1);
    const joins = isPending || isMadeOf(text, CLOSING_MARKS);
    if (group && joins) group.push(index);
    else groups.push([index]);
    isPending = isMadeOf(text, OPENING_MARKS);
  }
  return groups;
}

function isMadeOf(text: string, marks: string): boolean {
  return text !== '' && Array.from(text).every((character) => marks.includes(character));
}
