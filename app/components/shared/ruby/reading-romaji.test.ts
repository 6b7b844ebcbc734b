import { expect, test } from 'vitest';
import { readingToRomaji } from './reading-romaji';

test.each([
  ['ファイル', 'fairu'],
  ['ヴァイオリン', 'vaiorin'],
  ['らーめん', 'raamen'],
  ['ソファー', 'sofaa'],
  ['パーティー', 'paatii'],
  ['チェック', 'chekku'],
  ['がっこう', 'gakkou'],
])('%s is read %s', (reading, romaji) => {
  expect(readingToRomaji(reading)).toBe(romaji);
});
