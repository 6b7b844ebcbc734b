/** Cuts definition lines into senses at their semicolons, except inside brackets. */
export function splitDefinitionLines(lines: readonly string[]): string[] {
  // Drops the blank piece that a closing semicolon leaves: "吃；食用；" gives two senses.
  return lines.flatMap(splitLine).filter(Boolean);
}

function splitLine(line: string): string[] {
  const senses: string[] = [];
  // The innermost bracket's closer stands last. A closer that isn't awaited, as in "see 1); 2", is
  // plain text, and a bracket left open keeps the rest of its line whole.
  const awaitedClosers: string[] = [];
  let start = 0;
  for (let index = 0; index < line.length; index++) {
    const character = line.charAt(index);
    const closer = CLOSERS.get(character);
    if (closer) {
      awaitedClosers.push(closer);
    } else if (character === awaitedClosers.at(-1)) {
      awaitedClosers.pop();
    } else if (awaitedClosers.length === 0 && (character === ';' || character === '；')) {
      senses.push(line.slice(start, index).trim());
      start = index + 1;
    }
  }
  return [...senses, line.slice(start).trim()];
}

const CLOSERS: ReadonlyMap<string, string> = new Map([
  ['(', ')'],
  ['（', '）'],
  ['[', ']'],
  ['【', '】'],
  ['{', '}'],
]);
