import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { getJlptLevelSlug, isKanjiCharacter, type JlptLevel, seededRandom } from '@wendle/common';
import type { Dictionary } from '../dictionary/dictionary';
import type { Entry } from '../dictionary/entry';
import { learnedAt } from '../dictionary/word-detail';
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

const MOST_PEERS = 13;

/**
 * What learners are taught of the word's level, the words around it first: these are often of its field, as 猫 is beside
 * 犬. A word that isn't taught itself has its place beside one with its character.
 */
export async function findPeers(dictionary: Dictionary, { written, ...entry }: Entry): Promise<Entry[]> {
  const { level } = learnedAt(entry);
  if (!level) return [];
  const ordered = await taughtAt(dictionary, level);
  const characters = Array.from(written).filter(isKanjiCharacter);
  const own = ordered.findIndex((peer) => peer.written === written);
  const akin = ordered.findIndex((peer) => characters.some((character) => peer.written.includes(character)));
  const anywhere = Math.floor(seededRandom(written)() * ordered.length);
  const place = [own, akin, anywhere].find((index) => index !== -1) ?? 0;
  const distanceTo = (peer: Entry) => Math.abs(ordered.indexOf(peer) - place);
  const start = Math.max(0, place - Math.floor(MOST_PEERS / 2));
  return ordered.slice(start, start + MOST_PEERS).sort((a, b) => distanceTo(a) - distanceTo(b));
}

const taught = new WeakMap<Dictionary, Map<JlptLevel, Promise<Entry[]>>>();

function taughtAt(dictionary: Dictionary, level: JlptLevel): Promise<Entry[]> {
  const levels = taught.get(dictionary) ?? new Map<JlptLevel, Promise<Entry[]>>();
  taught.set(dictionary, levels);
  const known =
    levels.get(level) ??
    inLearningOrder(
      level,
      // 名 is taught as a word at N4, and known as a character since N5: beside others of N4 it would look misplaced.
      dictionary.ofLevel(level).filter((entry) => entry.isTaught && learnedAt(entry).level === level),
    );
  levels.set(level, known);
  return known;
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
