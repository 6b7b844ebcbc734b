import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { StoredJapaneseToken } from '@wendle/common';
import { tokenizeJapanese } from './analysis/tokenize-japanese';
import { ContentError } from './content-error';
import { parseMarkedText, ReadingMarkError } from './marked-text';
import type { SourceLine } from './outline';

/**
 * The tokens of one content file's texts, kept in a file of their own. They belong to the content: a
 * start needs no analyser, and whoever reviews a text sees each reading that learners will see.
 */
export interface TokenBook {
  /** The text without its reading marks, and its tokens; new texts are analysed. */
  read(line: SourceLine): Promise<{ text: string; tokens: StoredJapaneseToken[] }>;
  /** Writes the file when texts have come or gone since it was opened. */
  close(): Promise<void>;
}

export async function openTokenBook(path: string): Promise<TokenBook> {
  const kept = await readEntries(path);
  const used = new Map<string, Entry[]>();
  return {
    async read({ text: source, line }) {
      try {
        const { text, readings } = parseMarkedText(source);
        const entries =
          used.get(source) ?? kept.get(source) ?? (await tokenizeJapanese(text, readings)).map(toEntry);
        used.set(source, entries);
        return { text, tokens: toTokens(entries) };
      } catch (error) {
        throw error instanceof ReadingMarkError ? new ContentError(line, error.message) : error;
      }
    },
    async close() {
      const isCurrent = used.size === kept.size && [...used.keys()].every((text) => kept.has(text));
      if (!isCurrent) await writeEntries(path, used);
    },
  };
}

/** The tokens of the texts in a book, if there is one. Few are asked for: each is parsed when it is. Null for others. */
export async function readKeptTokens(path: string): Promise<(text: string) => StoredJapaneseToken[] | null> {
  const lines = (await readFile(path, 'utf8').catch(() => '')).split('\n');
  const kept = new Map(
    lines.flatMap((line) => {
      const [, text, entries] = /^"(.+?)": (\[.*\]),?$/.exec(line) ?? [];
      return text && entries ? [[text, entries]] : [];
    }),
  );
  return (text) => {
    const entries = kept.get(text);
    return entries ? toTokens(JSON.parse(entries) as Entry[]) : null;
  };
}

/** surface, reading, part of speech with its details, dictionary form, conjugation, the analyser's reading */
type Entry = string[];

function toEntry(token: StoredJapaneseToken): Entry {
  const entry = [
    token.surface,
    token.reading,
    [token.pos, ...(token.posDetail ?? [])].join(' '),
    token.lemma ?? '',
    token.conjugationType ? `${token.conjugationType} ${token.conjugationForm ?? ''}` : '',
    token.analyzedReading ?? '',
  ];
  while (entry.at(-1) === '') entry.pop();
  return entry;
}

function toTokens(entries: readonly Entry[]): StoredJapaneseToken[] {
  let start = 0;
  return entries.map(([surface = '', reading = '', speech = '', lemma, conjugation, analyzedReading]) => {
    const [pos = '', ...posDetail] = speech.split(' ');
    const [conjugationType, conjugationForm] = conjugation?.split(' ') ?? [];
    const token: StoredJapaneseToken = {
      surface,
      start,
      reading,
      ...(lemma && { lemma }),
      pos,
      ...(posDetail.length > 0 && { posDetail }),
      ...(conjugationType && { conjugationType }),
      ...(conjugationForm && { conjugationForm }),
      ...(analyzedReading && { readingSource: 'editor', analyzedReading }),
    };
    start += surface.length;
    return token;
  });
}

async function readEntries(path: string): Promise<Map<string, Entry[]>> {
  try {
    return new Map(Object.entries(JSON.parse(await readFile(path, 'utf8')) as Record<string, Entry[]>));
  } catch {
    return new Map();
  }
}

/** One line a text, so that a changed text is a changed line. */
async function writeEntries(path: string, texts: ReadonlyMap<string, Entry[]>): Promise<void> {
  const lines = [...texts].map(([text, entries]) => `${JSON.stringify(text)}: ${JSON.stringify(entries)}`);
  const unfinished = `${path}.${process.pid}`;
  await mkdir(dirname(path), { recursive: true });
  await writeFile(unfinished, `{\n${lines.join(',\n')}\n}\n`);
  await rename(unfinished, path);
}
