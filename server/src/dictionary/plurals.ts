/**
 * The same noun in the other number, in English, French or Spanish. What these rules make of other words is no word,
 * and finds nothing.
 */
export const inSingular = (text: string): string[] =>
  inOtherNumber(
    text,
    ENDS.map(([one, many]) => [many, one]),
  );

export const inPlural = (text: string): string[] => inOtherNumber(text, ENDS);

type Change = readonly [end: string, instead: string];

const ENDS: readonly Change[] = [
  ['', 's'],
  ['', 'es'],
  ['', 'x'],
  ['y', 'ies'],
  ['f', 'ves'],
  ['fe', 'ves'],
  ['z', 'ces'],
  ['al', 'aux'],
  ['ail', 'aux'],
  ['man', 'men'],
  ['child', 'children'],
  ['person', 'people'],
  ['foot', 'feet'],
  ['tooth', 'teeth'],
  ['mouse', 'mice'],
  ['goose', 'geese'],
  ['œil', 'yeux'],
];

function inOtherNumber(text: string, changes: readonly Change[]): string[] {
  const words = text.split(' ');
  const found = changes.flatMap(([end, instead]) => {
    const changed = words.map((word) => changeEnd(word, end, instead));
    // "train stations", but "pommes de terre".
    return [[...words.slice(0, -1), ...changed.slice(-1)], changed].map((others) => others.join(' '));
  });
  return [...new Set(found)].filter((other) => other !== text);
}

/** "Bus" and "gas" are no plurals. */
const changeEnd = (word: string, end: string, instead: string): string => {
  const stem = word.slice(0, word.length - end.length);
  return word.endsWith(end) && stem.length >= (end.length > 2 ? 0 : 3) ? stem + instead : word;
};
