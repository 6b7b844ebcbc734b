import { readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { toHiragana } from '@wendle/common';

export const DICTIONARY_FOLDER = fileURLToPath(new URL('../../content/dictionary', import.meta.url));

/** One reading of a word, with what it then means. */
export interface ListedWord {
  /** Its common spellings, the usual one first. */
  forms: readonly [string, ...string[]];
  rareForms: readonly string[];
  reading: string;
  /** The beat after which the voice falls, 0 when it never does. */
  accent: number | null;
  /** Which five hundred of the newspapers' words it belongs to, counted from 1. */
  band: number | null;
  /** JMdict's marks for the part of speech, with blanks between. */
  tags: string;
  /** The main sense first, each with its glosses; see `sensesOf`. */
  definition: string;
}

export async function readWordList(): Promise<ListedWord[]> {
  const [file, accents] = await Promise.all([
    readFile(join(DICTIONARY_FOLDER, 'words.tsv'), 'utf8'),
    readAccents(),
  ]);
  // Few words are among them, and most need no look at their reading.
  const spellings = new Set(Array.from(accents.keys(), (key) => key.slice(0, key.indexOf('\t'))));
  const accentOf = ({ forms: [written], reading }: ListedWord) =>
    accents.get(`${written}\t${reading}`) ?? accents.get(`${written}\t${toHiragana(reading)}`);
  return parseWords(file).map((word) =>
    spellings.has(word.forms[0]) ? { ...word, accent: accentOf(word) ?? word.accent } : word,
  );
}

/** What the list lacks of the words that people write in kana. */
export const readRareWords = (): ListedWord[] =>
  parseWords(readFileSync(join(DICTIONARY_FOLDER, 'rare-words.tsv'), 'utf8'));

function parseWords(file: string): ListedWord[] {
  const lines = file.trimEnd().split('\n');
  return lines.map((line) => {
    const [spellings = '', reading, accent, band, tags = '', definition = ''] = line.split('\t');
    const [common = '', rare] = spellings.split('|');
    const [usual = '', ...others] = common.split(' ');
    return {
      forms: [usual, ...others],
      rareForms: rare ? rare.split(' ') : [],
      reading: reading || usual,
      accent: accent ? Number(accent) : null,
      band: band ? Number(band) : null,
      tags,
      definition,
    };
  });
}

/** What we know better than the list, by spelling and reading. */
export async function readAccents(): Promise<Map<string, number>> {
  const lines = (await readFile(join(DICTIONARY_FOLDER, 'accents.tsv'), 'utf8')).trimEnd().split('\n');
  return new Map(
    lines.map((line) => {
      const end = line.lastIndexOf('\t');
      return [line.slice(0, end), Number(line.slice(end + 1))];
    }),
  );
}

/** Cut up only when somebody reads it: most of the list is never looked at. */
export const sensesOf = (definition: string): string[][] =>
  definition.split(' | ').map((glosses) => glosses.split('; '));
