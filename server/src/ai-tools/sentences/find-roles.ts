import { isKanaOnly } from '@wendle/common';
import type { Dictionary } from '../../dictionary/dictionary';
import { isSameWord } from '../../dictionary/entry';
import { spellingsOf } from '../../dictionary/word-examples';
import type { Role } from './arrange-words';
import type { Episode } from './episodes';
import type { Lexicon } from './lexicon';

/** A picked word with all that can be said with it. */
export interface KnownWord {
  roles: readonly Role[];
  episodes: readonly Episode[];
}

export function findWord(lexicon: Lexicon, dictionary: Dictionary, text: string): KnownWord {
  // ねこ is met as 猫, but たばこ as it is.
  const written = isKanaOnly(text) ? (dictionary.find(text)?.written ?? text) : text;
  return {
    roles: findRoles(lexicon, dictionary, written),
    episodes: lexicon.episodes.get(written) ?? [],
  };
}

/** What the lexicon knows a word as. It is written as it was picked, whatever the lexicon's spelling. */
function findRoles(lexicon: Lexicon, dictionary: Dictionary, text: string): Role[] {
  if (ME.includes(text)) return [{ kind: 'me', word: text }];
  const entry = dictionary.find(text);
  // Looking up the whole lexicon would take half a second.
  const spellings = new Set(spellingsOf(dictionary, text));
  const isWord = ({ word }: { word: string }) => {
    if (word === text) return true;
    const known = spellings.has(word) ? dictionary.find(word) : null;
    return entry !== null && known !== null && isSameWord(known, entry);
  };
  const as = <Item extends { word: string }>(item: Item): Item => ({ ...item, word: text });
  const { times, people, places, vehicles, things, adjectives, verbs } = lexicon;
  return [
    ...times.filter(isWord).map((item): Role => ({ kind: 'time', item: as(item) })),
    ...people.filter(isWord).map((item): Role => ({ kind: 'person', item: as(item) })),
    ...places.filter(isWord).map((item): Role => ({ kind: 'place', item: as(item) })),
    ...vehicles.filter(isWord).map((item): Role => ({ kind: 'vehicle', item: as(item) })),
    ...things.filter(isWord).map((item): Role => ({ kind: 'thing', item: as(item) })),
    ...adjectives.filter(isWord).map((item): Role => ({ kind: 'adjective', item: as(item) })),
    ...verbs.filter(isWord).map((item): Role => ({ kind: 'verb', item: respell(item, text) })),
  ];
}

const ME = ['私', 'わたし', '僕', 'ぼく'];

/** 点ける is picked as つける too. */
function respell(verb: Extract<Role, { kind: 'verb' }>['item'], text: string) {
  let ending = 0;
  while (
    verb.word.at(-1 - ending) === text.at(-1 - ending) &&
    ending < Math.min(verb.word.length, text.length)
  )
    ending++;
  const stem = verb.word.slice(0, verb.word.length - ending);
  return {
    ...verb,
    word: text,
    polite: text.slice(0, text.length - ending) + verb.polite.slice(stem.length),
  };
}
