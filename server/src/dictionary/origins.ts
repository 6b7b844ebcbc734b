import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { readOutline } from '../content/outline';
import { readTranslations, type Translations } from '../content/translations';
import { DICTIONARY_FOLDER } from './word-list';

let origins: Promise<ReadonlyMap<string, Translations>> | undefined;

/** Where expressions come from, by their usual spelling; read once for the life of the process. */
export function loadOrigins(): Promise<ReadonlyMap<string, Translations>> {
  origins ??= readOrigins();
  return origins;
}

async function readOrigins(): Promise<ReadonlyMap<string, Translations>> {
  const [, ...sections] = readOutline(await readFile(join(DICTIONARY_FOLDER, 'origins.txt'), 'utf8'));
  return new Map(sections.map(({ heading, blocks }) => [heading, readTranslations(blocks[0] ?? [])]));
}
