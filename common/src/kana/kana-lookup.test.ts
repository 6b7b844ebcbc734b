/*
 * Pins the chart's size and order, and the lookups, notes and shape comparisons built on it. Most
 * cases go through one helper that turns a kana into its entry, since rows, neighbours and notes
 * take an entry and not a text. The shape functions take plain text and need no chart.
 */
import { describe, expect, it } from 'vitest';
import { KANA_ENTRIES, type KanaEntry } from './kana-chart';
import { adjacentKana, findKanaEntry, kanaEntriesFor, kanaInScript, kanaRow } from './kana-lookup';
import { kanaNoteKeys } from './kana-notes';
import { kanaComposition, kanaVoicing, similarKana } from './kana-shapes';

function entryOf(kana: string): KanaEntry {
  const entry = findKanaEntry(kana);
  if (!entry) throw new Error(`${kana} is missing`);
  return entry;
}

describe('kana chart', () => {
  it('holds every kana once, and its counterparts point at each other', () => {
    expect(new Set(KANA_ENTRIES.map((entry) => entry.kana)).size).toBe(233);
    expect(kanaEntriesFor('hiragana')).toHaveLength(105);
    expect(kanaEntriesFor('katakana')).toHaveLength(128);
    for (const { kana, counterpart } of KANA_ENTRIES) {
      if (counterpart) expect(entryOf(counterpart).counterpart).toBe(kana);
    }
  });

  it('finds a kana however it is typed', () => {
    // Trimming and NFC join か and the combining mark into the single character that keys the map.
    expect(findKanaEntry(' か\u3099 ')?.romaji).toBe('ga');
    expect(findKanaEntry('ヴ')?.group).toBe('extended');
    expect(findKanaEntry('ゔ')).toBeNull();
    expect(kanaInScript('きゃ', 'katakana')?.kana).toBe('キャ');
    // The search compares hiragana only, so a katakana text finds no cell even when katakana is
    // asked for.
    expect(kanaInScript('キャ', 'katakana')).toBeNull();
  });

  it('spells a row in the script of its entry and leaves out the gaps', () => {
    expect(kanaRow(entryOf('ヲ'))).toEqual({ group: 'basic', head: 'ワ', members: ['ワ', 'ヲ'] });
    expect(kanaRow(entryOf('ゆ'))?.members).toEqual(['や', 'ゆ', 'よ']);
    for (const kana of ['ファ', 'っ', 'ー']) expect(kanaRow(entryOf(kana))).toBeNull();
  });

  it.each([
    ['あ', null, 'い'],
    ['ん', 'を', 'が'],
    ['ぴょ', 'ぴゅ', 'っ'],
    ['っ', 'ぴょ', null],
    ['ファ', 'ピョ', 'フィ'],
    ['ー', 'ッ', null],
  ])('%s stands between %s and %s', (kana, previous, next) => {
    const neighbours = adjacentKana(entryOf(kana));
    expect([neighbours.previous?.kana ?? null, neighbours.next?.kana ?? null]).toEqual([previous, next]);
  });

  // ハ has no note while ヲ has one: the particle notes は and へ compare the entry itself, the others
  // mostly its hiragana sound. りゃ lacks "r" because that note is kept to the basic group.
  it.each([
    ['は', 'ha'],
    ['ハ', ''],
    ['ヲ', 'wo'],
    ['フ', 'fu'],
    ['ラ', 'r'],
    ['りゃ', 'yoon'],
    ['ヅ', 'jiZu'],
    ['ッ', 'sokuon'],
    ['ー', 'choon'],
    ['ウォ', 'extended'],
  ])('%s has the notes "%s"', (kana, keys) => {
    expect(kanaNoteKeys(entryOf(kana)).join(' ')).toBe(keys);
  });
});

describe('kana shapes', () => {
  it('compares a voiced kana by the shape under its mark', () => {
    expect(similarKana('め')).toEqual(['あ', 'お', 'ぬ']);
    // Both が and its base か count as the shape searched for, so か leads to its group but is left
    // out of the answer.
    expect(similarKana('が')).toEqual(['カ', '力']);
    expect(similarKana('ロ')).toEqual(['コ', 'ユ', '口']);
  });

  it('takes a kana apart', () => {
    expect(kanaVoicing('ぱ')).toEqual({ base: 'は', mark: '゜' });
    expect(kanaVoicing('きゃ')).toBeNull();
    expect(kanaComposition('ファ')).toEqual({ base: 'フ', addition: 'ァ' });
    // ヴ is one character after NFC, so its parts come from the voicing mark; ファ above is already
    // two characters.
    expect(kanaComposition('ヴ')).toEqual({ base: 'ウ', addition: '゛' });
    expect(kanaComposition('か')).toBeNull();
  });
});
