/*
 * Counts the kanji in the Japanese lines of the stories and examples and returns them beside fixed
 * runs of letters, marks and kana. The folders are read anew at each call, so the kanji's order
 * follows the texts.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { rootFolder } from './run';

/** Letters, marks and kana, then the kanji of our own texts, the most frequent first. */
export function commonCharacters(): { alphabets: string[]; kanji: string[] } {
  const counts = new Map<string, number>();
  const text = japaneseLines().join('');
  for (const [character] of text.matchAll(/\p{Script=Han}/gu)) {
    counts.set(character, (counts.get(character) ?? 0) + 1);
  }
  // Kanji with equal counts stay in the order in which the texts first show them, since the map
  // keeps its order of insertion and the sort is stable.
  return {
    alphabets: [
      ...charactersBetween(' ', '~'),
      ...'―‘’“”…',
      ...charactersBetween('\u3000', 'ヿ'),
      ...charactersBetween('！', '？'),
      '～',
    ],
    kanji: [...counts].sort(([, a], [, b]) => b - a).map(([character]) => character),
  };
}

function japaneseLines(): string[] {
  return ['stories', 'examples'].flatMap((name) => {
    const folder = join(rootFolder, 'server/content', name);
    return readdirSync(folder).flatMap((file) =>
      readFileSync(join(folder, file), 'utf8')
        .split('\n')
        .filter((line) => line.startsWith('ja: ')),
    );
  });
}

/**
 * Both ends belong to the run: ' ' to '~' gives 126 - 32 + 1 = 95 characters.
 */
function charactersBetween(first: string, last: string): string[] {
  const start = first.charCodeAt(0);
  return Array.from({ length: last.charCodeAt(0) - start + 1 }, (_, index) =>
    String.fromCharCode(start + index),
  );
}
