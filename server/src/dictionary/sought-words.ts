import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PrimaryLanguageCode } from '@wendle/common';
import { fromCells } from '../content/translations';
import { toBare } from './search-index';
import { DICTIONARY_FOLDER } from './word-list';

let words: Map<string, string[]> | undefined;

/**
 * The words that people look up by a text which their meaning doesn't say: 結婚 is marriage, and found by "to marry",
 * since Japanese says it with する.
 */
export function wordsSoughtAs(text: string, language: PrimaryLanguageCode): readonly string[] {
  words ??= readWords();
  return words.get(`${language} ${toBare(text)}`) ?? [];
}

function readWords(): Map<string, string[]> {
  const found = new Map<string, string[]>();
  const lines = readFileSync(join(DICTIONARY_FOLDER, 'search-words.tsv'), 'utf8').trimEnd().split('\n');
  for (const line of lines) {
    const [written = '', ...cells] = line.split('\t');
    for (const [language, texts] of Object.entries(fromCells(cells))) {
      for (const text of texts.split('; ').filter(Boolean)) {
        const key = `${language} ${toBare(text)}`;
        found.set(key, [...(found.get(key) ?? []), written]);
      }
    }
  }
  return found;
}
