import { isSameKanaReading } from '@wendle/common';
import type { KnownWord } from './known-words';
import { groupPlaces, type SearchIndex, toBare } from './search-index';
import { soundKey, soundKeys } from './sound-key';
import { readRareWords, sensesOf } from './word-list';

interface RareWords {
  words: readonly KnownWord[];
  /** They are found by their whole sound, or by all that one of their glosses says. */
  index: SearchIndex;
}

let rareWords: RareWords | undefined;

/** Words that the list lacks and people write in kana: read when somebody first asks for one. */
export function openRareWords(): RareWords {
  rareWords ??= indexRareWords();
  return rareWords;
}

function indexRareWords(): RareWords {
  const words = readRareWords().map((word): KnownWord => Object.assign(word, { level: null, meaning: null }));
  const bySound = groupPlaces(words, ({ reading }) => soundKeys(reading));
  const byGloss = groupPlaces(words, ({ definition }) => sensesOf(definition).flat().map(toBare));
  const sounding = (looseSound: string) => bySound.get(looseSound) ?? [];
  return {
    words,
    index: {
      like: ({ looseSound }) => (looseSound ? [...sounding(looseSound)] : []),
      sounding,
      meaning: (asked) => byGloss.get(asked) ?? [],
      written: () => [],
    },
  };
}

/** コイン・ランドリー is also written in one. */
export function findRareKanaWord(text: string): [KnownWord, ...KnownWord[]] | null {
  const { words, index } = openRareWords();
  const sound = text.replaceAll('・', '');
  const [first, ...others] = index
    .sounding(soundKey(sound))
    .flatMap((place) => words[place] ?? [])
    .filter(({ reading }) => isSameKanaReading(reading, sound));
  return first ? [first, ...others] : null;
}
