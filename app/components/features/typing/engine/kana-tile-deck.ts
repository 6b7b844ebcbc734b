/*
 * Turns a kana reading into a shuffled board of tiles, one for each mora with wrong ones among
 * them, and judges the taps on it. The reading is split first; look-alikes of its morae and then a
 * fixed list of kana fill the board up to the wanted number. Duplicates are found by comparing
 * hiragana, while the added tiles are put in the script of the reading. The shuffles depend on the
 * seed, by default the reading itself, so a reading gets the same board again.
 */
import { isKanaCharacter, toHiragana, toKatakana } from '@wendle/common';
import { distractorsForMora } from './kana-distractors';
import { seededShuffle } from './seeded-shuffle';
import { checkTileTap, type TileTapResult } from './tile-tap';

export interface KanaTile {
  readonly id: string;
  readonly text: string;
}

export interface KanaTileDeck {
  /** The answer, as it stands in the reading. */
  readonly morae: readonly string[];
  /** As they lie on the board: the morae among others. */
  readonly tiles: readonly KanaTile[];
}

interface KanaTileOptions {
  minTiles?: number;
  maxTiles?: number;
  seed?: string;
}

/** They join the mora before them; っ and ー are morae of their own. */
const SMALL_KANA = 'ゃゅょぁぃぅぇぉゎャュョァィゥェォヮ';
const FALLBACK_KANA = Array.from('あいうえおかきくけこさしすたちつてとなにのはまらるんっ');

export function splitIntoMorae(text: string): string[] {
  const morae: string[] = [];
  for (const character of text) {
    if (!isKanaCharacter(character)) continue;
    const last = morae.at(-1);
    // A small kana at the very beginning has no mora to join and becomes one itself; きゃっと gives
    // きゃ, っ and と.
    if (last !== undefined && SMALL_KANA.includes(character)) morae[morae.length - 1] = last + character;
    else morae.push(character);
  }
  return morae;
}

export function buildKanaTileDeck(
  reading: string,
  { minTiles = 8, maxTiles = 12, seed = reading }: KanaTileOptions = {},
): KanaTileDeck {
  const morae = splitIntoMorae(reading);
  const count = morae.length;
  // With the defaults 3 morae want 8 tiles, 6 want 10 and 10 want 12; from 12 morae on it is two
  // more than the morae, to leave room for wrong ones.
  const wanted = count >= maxTiles ? count + 2 : Math.min(maxTiles, Math.max(minTiles, count + 4));
  const inScript = isKatakanaReading(reading) ? toKatakana : (kana: string) => kana;
  const used = new Set(morae.map(toHiragana));

  const candidates = new Set(
    morae.flatMap((mora) => distractorsForMora(toHiragana(mora))).filter((kana) => !used.has(kana)),
  );
  const offered = [...candidates];
  if (inScript === toKatakana && !used.has('ー') && !candidates.has('ー')) offered.unshift('ー');
  if (count >= 2 && !used.has('っ') && !candidates.has('っ')) offered.push('っ');

  const texts = [...morae];
  for (const kana of [
    ...seededShuffle(offered, `${seed}:cand`),
    ...seededShuffle(FALLBACK_KANA, `${seed}:fb`),
  ]) {
    if (texts.length >= wanted) break;
    if (used.has(kana)) continue;
    used.add(kana);
    texts.push(inScript(kana));
  }
  // The ids are given before the shuffle, and a mora that comes twice has two tiles with an id
  // each.
  const tiles = texts.map((text, index) => ({ id: `t${index}`, text }));
  return { morae, tiles: seededShuffle(tiles, `${seed}:board`) };
}

/** Hiragana and katakana of one sound are the same here. */
export const checkKanaTileTap = (
  { morae, tiles }: KanaTileDeck,
  selectedIds: readonly string[],
  tappedId: string,
): TileTapResult => checkTileTap(morae, tiles, selectedIds, tappedId, toHiragana);

/** At least half of it, not counting ー. */
function isKatakanaReading(reading: string): boolean {
  const kana = Array.from(reading).filter((character) => isKanaCharacter(character) && character !== 'ー');
  const katakana = kana.filter((character) => /\p{Script=Katakana}/u.test(character));
  return kana.length > 0 && katakana.length * 2 >= kana.length;
}
