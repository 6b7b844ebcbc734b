import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { getJlptLevelSlug, type JlptLevel, seededRandom } from '@wendle/common';
import type { Entry } from '../dictionary/entry';
import { DICTIONARY_FOLDER } from '../dictionary/word-list';

/** Beginners first learn what they need every day. From N3 on the most used words come first. */
const ORDERED_BY_HAND: readonly JlptLevel[] = ['N5', 'N4'];

const places = new Map<JlptLevel, Promise<ReadonlyMap<string, number>>>();

/** The words of a level in the order in which they are learned. What the order doesn't name comes last. */
export async function inLearningOrder(level: JlptLevel, entries: readonly Entry[]): Promise<Entry[]> {
  const order = await orderOf(level);
  // Words come in the order of their readings: a round of the equally common ones would sound all alike. Each draws a
  // place by itself, so that a new word in the dictionary moves no other to a group that somebody has learned.
  const placeOf = ({ written, rank }: Entry) =>
    order ? (order.get(written) ?? order.size) : rank + seededRandom(`${level} ${written}`)();
  const placed = entries.map((entry) => ({ entry, place: placeOf(entry) }));
  return placed.sort((a, b) => a.place - b.place).map(({ entry }) => entry);
}

/** Where each of the level's words stands, if that was ordered by hand. */
export async function orderOf(level: JlptLevel): Promise<ReadonlyMap<string, number> | null> {
  if (!ORDERED_BY_HAND.includes(level)) return null;
  const known = places.get(level) ?? readPlaces(level);
  places.set(level, known);
  return known;
}

async function readPlaces(level: JlptLevel): Promise<ReadonlyMap<string, number>> {
  const path = join(DICTIONARY_FOLDER, 'learning-order', `${getJlptLevelSlug(level)}.txt`);
  const words = (await readFile(path, 'utf8')).split(/\s+/).filter(Boolean);
  return new Map(words.map((word, place) => [word, place]));
}
