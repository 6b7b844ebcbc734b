/*
 * Checks that reading corrections are laid over analysed tokens, undone, carried to an edited text
 * and read back. A small helper takes the analyser's place, so each case spells out its own words
 * and readings. The first test feeds the corrected tokens back in, since undoing relies on the
 * analysed reading kept in them.
 */
import { describe, expect, it } from 'vitest';
import type { StoredJapaneseToken } from '../../tokens/stored-token-schema';
import {
  applyTokenReadingOverrides,
  carryTokenReadingOverrides,
  tokenReadingOverrides,
} from './reading-overrides';

/** Tokens of a text given word by word, each with the reading after its colon. */
function analyse(words: string): StoredJapaneseToken[] {
  // Offsets leave out the separating spaces, so in the first sample は starts at 2 and 市場 at 3.
  let start = 0;
  return words.split(' ').map((word) => {
    const [surface = '', reading = surface] = word.split(':');
    const token = { surface, start, reading, pos: '名詞' };
    start += surface.length;
    return token;
  });
}

describe('reading corrections', () => {
  const analysed = analyse('今日:きょう は 市場:しじょう');

  it('keep the analyser’s reading beside the corrected one, and let go of it when they agree again', () => {
    const corrected = applyTokenReadingOverrides(analysed, [
      { start: 0, surface: '今日', reading: ' コンニチ ', source: 'llm' },
      { start: 3, surface: '市場', reading: 'いちば' },
      { start: 2, surface: 'が', reading: 'が' },
    ]);
    expect(corrected.tokens).toMatchObject([
      { reading: 'こんにち', readingSource: 'llm', analyzedReading: 'きょう' },
      { reading: 'は' },
      { reading: 'いちば', readingSource: 'editor', analyzedReading: 'しじょう' },
    ]);
    // The word at 2 is は, not が, so that correction changes nothing and comes back.
    expect(corrected.unmatched).toEqual([{ start: 2, surface: 'が', reading: 'が' }]);

    const restored = applyTokenReadingOverrides(corrected.tokens, [
      { start: 0, surface: '今日', reading: 'きょう', source: 'editor' },
      { start: 3, surface: '市場', reading: 'しじょう' },
    ]);
    expect(restored.tokens).toEqual(analysed);
  });

  it('follow their word through an edit, and are dropped where it can’t be told apart', () => {
    const old = applyTokenReadingOverrides(analyse('市場:しじょう と 市場:しじょう'), [
      { start: 3, surface: '市場', reading: 'いちば' },
    ]).tokens;
    const readings = (words: string) =>
      carryTokenReadingOverrides(old, analyse(words)).map((token) => token.reading);
    // 市場 moves from 0 and 3 to 2 and 5; both texts have it twice, so the correction of the second
    // goes from 3 to 5.
    expect(readings('あの 市場:しじょう と 市場:しじょう')).toEqual(['あの', 'しじょう', 'と', 'いちば']);
    // One 市場 is left of two, and it doesn't start at 3, so the correction is dropped.
    expect(readings('あの 市場:しじょう')).toEqual(['あの', 'しじょう']);
    expect(tokenReadingOverrides(old)).toEqual([
      { start: 3, surface: '市場', reading: 'いちば', source: 'editor' },
    ]);
  });
});
