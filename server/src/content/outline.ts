import { ContentError } from './content-error';

/** A part of a content file: a heading, and below it blocks of lines with blank lines between them. */
export interface Section {
  /** How many "#" stand before the heading; 0 for what comes before the first one. */
  depth: number;
  heading: string;
  line: number;
  blocks: SourceLine[][];
}

export interface SourceLine {
  text: string;
  line: number;
}

export function readOutline(source: string): [Section, ...Section[]] {
  const sections: [Section, ...Section[]] = [{ depth: 0, heading: '', line: 1, blocks: [] }];
  let section: Section = sections[0];
  let block: SourceLine[] | null = null;
  for (const [index, raw] of source.split(/\r?\n/).entries()) {
    const text = raw.trim();
    const line = index + 1;
    const [, marks, heading] = /^(#+)\s+(.+)$/.exec(text) ?? [];
    if (marks && heading) {
      section = { depth: marks.length, heading, line, blocks: [] };
      sections.push(section);
      block = null;
    } else if (text === '') {
      block = null;
    } else if (block) {
      block.push({ text, line });
    } else {
      block = [{ text, line }];
      section.blocks.push(block);
    }
  }
  return sections;
}

/** Reads a block of `name: value` lines that holds each of the names once, but for optional ones, and nothing else. */
export function readFields<Name extends string>(
  block: readonly SourceLine[],
  names: readonly Name[],
  optional: readonly Name[] = [],
): Record<Name, SourceLine> {
  const fields: Partial<Record<Name, SourceLine>> = {};
  for (const { text, line } of block) {
    const colon = text.indexOf(':');
    const name = names.find((known) => known === text.slice(0, colon));
    const value = text.slice(colon + 1).trim();
    if (!name) throw new ContentError(line, `a line here begins with one of: ${names.join(', ')}`);
    if (fields[name]) throw new ContentError(line, `"${name}" stands here twice`);
    if (value === '') throw new ContentError(line, `"${name}" is empty`);
    fields[name] = { text: value, line };
  }
  const line = block[0]?.line ?? 1;
  for (const name of optional) fields[name] ??= { text: '', line };
  const missing = names.filter((name) => !fields[name]);
  if (missing.length > 0) throw new ContentError(line, `missing here: ${missing.join(', ')}`);
  return fields as Record<Name, SourceLine>;
}

/** Cuts a line at its bars; every cell holds something. */
export function readCells({ text, line }: SourceLine): string[] {
  const cells = text.split('|').map((cell) => cell.trim());
  if (cells.includes('')) throw new ContentError(line, 'nothing stands between two bars');
  return cells;
}
