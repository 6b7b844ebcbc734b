import { PRIMARY_LANGUAGE_CODES, type PrimaryLanguageCode } from '@wendle/common';
import type { PhrasePair } from '../ai-tools/comparison/aligned-translation';
import { ContentError } from './content-error';
import { readOutline, type SourceLine } from './outline';
import type { Translations } from './translations';

/** Which words say the same in a text and in its translation, for each language that somebody has looked at. */
export type TextLinks = Partial<Record<PrimaryLanguageCode, PhrasePair[]>>;

export interface LinkedText {
  textJa: string;
  translation: Translations;
}

/** Reads a file of links: a heading names a text, the first line cuts it, and each language says the cuts in order. */
export function readTextLinks(
  source: string,
  texts: ReadonlyMap<string, LinkedText>,
): [textJa: string, links: TextLinks][] {
  return readOutline(source)
    .filter(({ heading }) => heading !== '')
    .map(({ heading, line, blocks: [lines = []] }) => {
      const text = texts.get(heading);
      if (!text) throw new ContentError(line, `there is no text "${heading}"`);
      const [cuts, ...languages] = lines;
      if (!cuts?.text.startsWith('ja: '))
        throw new ContentError(line, 'the first line here begins with "ja:"');
      const chunks = cellsOf(cuts);
      return [text.textJa, Object.fromEntries(languages.map((said) => readLanguage(said, chunks, text)))];
    });
}

const cellsOf = ({ text }: SourceLine) =>
  text
    .slice(text.indexOf(':') + 1)
    .split('|')
    .map((cell) => cell.trim());

/** "-" says nothing, "^" belongs to the cut before, and "~" parts what other words stand between. */
function readLanguage(
  said: SourceLine,
  chunks: readonly string[],
  { textJa, translation }: LinkedText,
): [PrimaryLanguageCode, PhrasePair[]] {
  const { text, line } = said;
  const language = PRIMARY_LANGUAGE_CODES.find((code) => text.startsWith(`${code}:`));
  if (!language)
    throw new ContentError(line, `a line here begins with one of: ${PRIMARY_LANGUAGE_CODES.join(', ')}`);
  const phrases = cellsOf(said);
  if (phrases.length !== chunks.length) {
    throw new ContentError(line, `${phrases.length} phrases for ${chunks.length} cuts`);
  }
  const pairs: PhrasePair[] = [];
  let end = 0;
  for (const [index, phrase] of phrases.entries()) {
    const chunk = chunks[index] ?? '';
    const start = textJa.indexOf(chunk, end);
    if (start < 0) throw new ContentError(line, `"${chunk}" isn't in the text`);
    const last = pairs.at(-1);
    const before = textJa.slice(end, start);
    end = start + chunk.length;
    if (phrase === '^' && last) {
      last.source += before + chunk;
      continue;
    }
    const target = phrase === '-' ? [] : phrase.split('~');
    const missing = target.find((piece) => !translation[language].includes(piece));
    if (missing !== undefined) throw new ContentError(line, `"${missing}" isn't in the translation`);
    pairs.push({ source: chunk, target });
  }
  return [language, pairs];
}
