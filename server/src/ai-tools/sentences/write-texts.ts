import {
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  type ContentLanguageCode,
  findTargetRanges,
  isContentLanguage,
  lockTargetReadings,
  type PrimaryLanguageCode,
  SENTENCE_BUILDER_MAX_CHARACTERS,
  type SentenceLength,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { Analyser } from '../../content/analysis/analyser';
import { wordsOf } from '../../content/key-words';
import { type Translations, translate } from '../../content/translations';
import type { Dictionary } from '../../dictionary/dictionary';
import {
  type AlignedTranslation,
  alignTranslation,
  type PhrasePair,
} from '../comparison/aligned-translation';
import { arrangeWords, type Role } from './arrange-words';
import { type Clause, translateClause, writeClause } from './clause';
import { closingOf } from './closings';
import { nounsOf } from './episodes';
import type { KnownWord } from './find-roles';
import type { Lexicon } from './lexicon';
import { type KeptTokens, readClause } from './read-clause';
import { tellStory } from './tell-story';

/** A text that was written for picked words, sentence by sentence. */
export interface WrittenSentence {
  text: string;
  translations: Translations;
  pairs: Record<ContentLanguageCode, readonly PhrasePair[]>;
  /** Those that the lexicon gave. */
  words: readonly string[];
  clauses: readonly Clause[];
}

/** Texts that hold all the words, the best first. Nothing is random: the same words give the same texts. */
export function* writeTexts(
  lexicon: Lexicon,
  words: readonly KnownWord[],
  length: SentenceLength,
): Generator<WrittenSentence[]> {
  const arranged = new Map<string, Clause[]>();
  const arrange = (group: readonly number[]): Clause[] => {
    const key = group.join(' ');
    const clauses = arranged.get(key) ?? [
      ...arrangeWords(
        lexicon,
        group.flatMap((index) => words[index] ?? []),
      ),
    ];
    arranged.set(key, clauses);
    return clauses;
  };
  for (let count = 1; count <= words.length; count++) {
    for (const groups of divide([...words.keys()], count)) {
      const options = groups.map(arrange);
      if (options.every((clauses) => clauses.length > 0)) yield* tell(lexicon, options, length);
    }
  }
}

/** All ways to part words into so many groups of up to five. */
function* divide<Item>(items: readonly Item[], count: number): Generator<Item[][]> {
  const [first, ...rest] = items;
  if (first === undefined) {
    if (count === 0) yield [];
    return;
  }
  // The first word's group holds any of the others.
  for (let choice = 2 ** rest.length - 1; choice >= 0; choice--) {
    const group = [first, ...rest.filter((_, index) => choice & (1 << index))];
    const others = rest.filter((_, index) => !(choice & (1 << index)));
    if (group.length > 5 || others.length < count - 1) continue;
    for (const groups of divide(others, count - 1)) yield [group, ...groups];
  }
}

/** How often the same clauses are told, each time of other days. */
const VARIANTS = 8;

function* tell(
  lexicon: Lexicon,
  options: readonly (readonly Clause[])[],
  length: SentenceLength,
): Generator<WrittenSentence[]> {
  const most = Math.min(6, Math.max(...options.map((clauses) => clauses.length)));
  const written = new Set<string>();
  for (let variant = 0; variant < VARIANTS; variant++) {
    for (let choice = 0; choice < most; choice++) {
      const clauses = chooseClauses(options, choice);
      const outing = length === 'paragraph' && clauses.length === 1 ? goOut(lexicon) : [];
      const story = tellStory(lexicon, [...outing, ...clauses], variant, length);
      if (!story) continue;
      const told = story.map(writeSentence);
      const sentences = isTooLong(told, length) ? story.map(withoutConnection).map(writeSentence) : told;
      const text = sentences.map((sentence) => sentence.text).join('');
      if (written.has(text)) continue;
      written.add(text);
      yield length === 'sentence' ? sentences : [...sentences, ...closingOf(story.flat())].slice(0, 5);
    }
  }
}

const isTooLong = (sentences: readonly WrittenSentence[], length: SentenceLength): boolean =>
  sentences.reduce((sum, { text }) => sum + text.length, 0) > SENTENCE_BUILDER_MAX_CHARACTERS[length];

const withoutConnection = (clauses: readonly Clause[]): Clause[] =>
  clauses.map((clause) => ({ ...clause, connection: null }));

function writeSentence(clauses: readonly Clause[]): WrittenSentence {
  const told = Object.fromEntries(
    CONTENT_TRANSLATION_LANGUAGE_CODES.map((language) => {
      let translation = '';
      const pairs = clauses.flatMap((clause): PhrasePair[] => {
        const part = translateClause(clause, language);
        const before = translation.length;
        translation += part.translation;
        return part.pairs.map(({ starts = [], ...pair }) => ({
          ...pair,
          starts: starts.map((start) => before + start),
        }));
      });
      return [language, { translation, pairs }];
    }),
  ) as Record<ContentLanguageCode, ReturnType<typeof translateClause>>;
  return {
    text: `${clauses
      .flatMap(writeClause)
      .map(({ text }) => text)
      .join('')}。`,
    words: clauses.flatMap(wordsIn),
    clauses,
    translations: translate((language) => (isContentLanguage(language) ? told[language].translation : '')),
    pairs: {
      en: told.en.pairs,
      zh: told.zh.pairs,
      'zh-Hant': told['zh-Hant'].pairs,
      ko: told.ko.pairs,
      fr: told.fr.pairs,
      es: told.es.pairs,
    },
  };
}

/** One of each, such that none says again what another said. */
function chooseClauses(options: readonly (readonly Clause[])[], choice: number): Clause[] {
  const said = new Set<string>();
  return options.flatMap((clauses) => {
    const turned = clauses.flatMap((_, index) => clauses[(choice + index) % clauses.length] ?? []);
    const chosen = turned.find((clause) => !topicsOf(clause).some((topic) => said.has(topic))) ?? turned[0];
    for (const topic of chosen ? topicsOf(chosen) : []) said.add(topic);
    return chosen ?? [];
  });
}

/** What it is about, and what is done. */
const topicsOf = (clause: Clause): string[] =>
  'episode' in clause
    ? nounsOf(clause.episode)
    : [...clause.companions, ...clause.objects, clause.place].flatMap((noun) => noun?.word ?? []);

/** What the lexicon knows the reading of. */
const wordsIn = (clause: Clause): string[] => {
  if ('episode' in clause) return clause.times.map(({ word }) => word);
  const { times, companions, place, vehicle, receiver, adjective, objects, verb } = clause;
  return [...times, ...companions, place, vehicle, receiver, adjective, ...objects, verb].flatMap(
    (item) => item?.word ?? [],
  );
};

/** One clause makes no paragraph: before it I went to town with a friend. */
function goOut(lexicon: Lexicon): Clause[] {
  const { people, places, verbs } = lexicon;
  const roles = [
    people.flatMap((item): Role[] => (item.word === '友だち' ? [{ kind: 'person', item }] : [])),
    places.flatMap((item): Role[] => (item.word === '町' ? [{ kind: 'place', item }] : [])),
    verbs.flatMap((item): Role[] => (item.word === '行く' ? [{ kind: 'verb', item }] : [])),
  ];
  return [
    ...arrangeWords(
      lexicon,
      roles.map((known) => ({ roles: known, episodes: [] })),
    ),
  ].slice(0, 1);
}

export interface ReadText {
  text: string;
  tokens: StoredJapaneseToken[];
  translations: Translations;
  alignments: AlignedTranslation[];
}

/** Gives a written text its tokens, and joins it to its translations. */
export async function readWrittenText(
  { analyser, dictionary, lexicon }: { analyser: Analyser; dictionary: Dictionary; lexicon: Lexicon },
  sentences: readonly WrittenSentence[],
): Promise<ReadText> {
  const read = await Promise.all(
    sentences.map(async (sentence) => {
      const { text, words } = sentence;
      const analysed = readSentence(sentence, lexicon.tokens) ?? (await analyser.read(text));
      // 一昨日 and 弾く are read in several ways; learners know the first.
      const targets = words.map((word) => ({ text: word }));
      const ranges = findTargetRanges(text, targets, wordsOf(analysed)).map(
        (range) => range && { ...range, reading: dictionary.find(range.word)?.readings[0].reading },
      );
      return { ...sentence, tokens: lockTargetReadings(text, analysed, ranges).tokens };
    }),
  );
  return joinTexts(
    read.map(({ text, tokens, translations, pairs }) => ({
      text,
      tokens,
      translations,
      alignments: CONTENT_TRANSLATION_LANGUAGE_CODES.map((language) =>
        alignTranslation({
          text,
          tokens,
          translation: translations[language],
          language,
          pairs: pairs[language],
        }),
      ),
    })),
  );
}

/** The analyser takes seconds to wake up, and most words are kept with their tokens. */
function readSentence({ clauses, text }: WrittenSentence, kept: KeptTokens): StoredJapaneseToken[] | null {
  const read = [...clauses.map((clause) => readClause(clause, kept)), kept(clauses.length > 0 ? '。' : text)];
  let start = 0;
  const tokens = read
    .flatMap((tokens) => tokens ?? [])
    .map((token) => {
      const placed = { ...token, start };
      start += token.surface.length;
      return placed;
    });
  return tokens.map(({ surface }) => surface).join('') === text ? tokens : null;
}

/** One text of several, with a blank between their translations where the language has one. */
export function joinTexts(texts: readonly ReadText[]): ReadText {
  const blankIn = (language: PrimaryLanguageCode) => (language.startsWith('zh') ? '' : ' ');
  let start = 0;
  const tokens = texts.flatMap((text) => {
    const moved = text.tokens.map((token) => ({ ...token, start: token.start + start }));
    start += text.text.length;
    return moved;
  });
  return {
    text: texts.map(({ text }) => text).join(''),
    tokens,
    translations: translate((language) =>
      texts.flatMap((text) => text.translations[language] || []).join(blankIn(language)),
    ),
    alignments: CONTENT_TRANSLATION_LANGUAGE_CODES.map((language) => {
      const blank = blankIn(language);
      const blocks = texts.flatMap((text, index) => {
        const own = text.alignments.find((alignment) => alignment.language === language)?.blocks ?? [];
        if (index === texts.length - 1 || blank === '') return own;
        return own.map((block, place) => (place === own.length - 1 ? withBlank(block) : block));
      });
      return { language, translation: blocks.map(({ translation }) => translation).join(''), blocks };
    }),
  };
}

function withBlank(block: AlignedTranslation['blocks'][number]): AlignedTranslation['blocks'][number] {
  const last = block.targetRanges.length - 1;
  return {
    ...block,
    translation: `${block.translation} `,
    targetRanges: block.targetRanges.map((range, index) =>
      index === last ? { ...range, end: range.end + 1 } : range,
    ),
  };
}
