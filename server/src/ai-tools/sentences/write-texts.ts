import {
  findTargetRanges,
  lockTargetReadings,
  PRIMARY_LANGUAGE_CODES,
  type PrimaryLanguageCode,
  type SentenceLength,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { Analyser } from '../../content/analyser';
import { wordsOf } from '../../content/key-words';
import { type Translations, translate } from '../../content/translations';
import type { Dictionary } from '../../dictionary/dictionary';
import {
  type AlignedTranslation,
  alignTranslation,
  type PhrasePair,
} from '../comparison/aligned-translation';
import { arrangeWords, isHabit, type Role } from './arrange-words';
import { type Clause, joiningForm, translateClause, writeClause } from './clause';
import type { Lexicon, Time } from './lexicon';

/** A text that was written for picked words, sentence by sentence. */
export interface WrittenSentence {
  text: string;
  translations: Translations;
  pairs: Record<PrimaryLanguageCode, readonly PhrasePair[]>;
  /** Those that the lexicon gave. */
  words: readonly string[];
}

/** Texts that hold all the words, the best first. Nothing is random: the same words give the same texts. */
export function* writeTexts(
  lexicon: Lexicon,
  words: readonly (readonly Role[])[],
  length: SentenceLength,
): Generator<WrittenSentence[]> {
  const most = 4;
  for (let count = 1; count <= most; count++) {
    for (const groups of divide(words, count)) {
      const told = groups.map((group) => [...arrangeWords(lexicon, group)]);
      if (told.some((clauses) => clauses.length === 0)) continue;
      yield* tell(lexicon, told, length);
    }
  }
}

/** All ways to part words into so many groups of up to four. */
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
    if (group.length > 5) continue;
    for (const groups of divide(others, count - 1)) yield [group, ...groups];
  }
}

/** Days for what has none, one after the other, so that another text of the same words says something else. */
const DAYS = ['昨日', '先週', '日曜日', '今朝', '土曜日', '一昨日', '先月', '去年'];

function* tell(
  lexicon: Lexicon,
  told: readonly (readonly Clause[])[],
  length: SentenceLength,
): Generator<WrittenSentence[]> {
  const most = Math.max(...told.map((clauses) => clauses.length));
  for (const day of DAYS) {
    const time = lexicon.times.find(({ word }) => word === day);
    if (!time) continue;
    for (let choice = 0; choice < Math.min(most, 6); choice++) {
      const clauses = told.flatMap((options) => options[choice % options.length] ?? []);
      const outing = length === 'paragraph' && clauses.length === 1 ? goOut(lexicon) : [];
      const linked = linkClauses([...outing, ...clauses], time);
      if (!linked || (day !== '今朝' && linked.some(isMorning))) continue;
      const grouped = length === 'sentence' ? joinClauses(linked) : linked.map((clause) => [clause]);
      if (!grouped) continue;
      const sentences = grouped.map(writeSentence);
      yield length === 'sentence' ? sentences : [...sentences, ...closingOf(linked)].slice(0, 5);
    }
  }
}

/** Nobody says of another day that he got up. */
const isMorning = ({ verb, times }: Clause) =>
  verb.word === '起きる' && times.every(({ word }) => DAYS.includes(word));

/** Puts them in the order of time. What has no time of its own follows on what was told before. */
function linkClauses(clauses: readonly Clause[], day: Time): Clause[] | null {
  const timed = clauses.filter(({ times }) => times.length > 0).sort((a, b) => orderOf(a) - orderOf(b));
  const [first, second] = timed;
  // Last week and this morning are two stories; yesterday and tomorrow, or morning and evening, are one.
  const isOneStory =
    !second ||
    (timed.length === 2 && first !== undefined && (isPastAndFuture(first, second) || isOneDay(timed)));
  if (!isOneStory) return null;
  const others = clauses
    .filter(({ times }) => times.length === 0)
    .sort((a, b) => Number(isState(b)) - Number(isState(a)));
  const [opening, ...rest] = others;
  const start = first ?? (opening && { ...opening, times: [day] });
  if (!start) return null;
  const { tense } = start;
  if (tense === 'habit' && !others.every(({ verb }) => isHabit(verb))) return null;
  if (tense === 'future' && others.some(({ verb }) => verb.tags.includes('now'))) return null;
  const followers = (first ? others : rest).map((clause) => ({ ...clause, follows: true, tense }));
  return [start, ...followers, ...(second ? [second] : [])];
}

/** How it was is told before what I did. */
const isState = ({ verb }: Clause) => verb.tags.includes('weather') || verb.polite.endsWith('です');
const isPartOfDay = ({ times }: Clause) => times.every(({ kind }) => kind === 'part');
const isOneDay = (clauses: readonly Clause[]) => clauses.every(isPartOfDay);
const isPastAndFuture = (a: Clause, b: Clause) => a.tense === 'past' && b.tense === 'future';
const orderOf = ({ tense, times }: Clause) =>
  (tense === 'future' ? 10 : 0) + PARTS.indexOf(times.find(({ kind }) => kind === 'part')?.word ?? '');
const PARTS = ['朝', '午前', '昼', '午後', '夕方', '晩', '夜'];

/** Two sentences hold up to four clauses, two in each; null when these don't join. */
function joinClauses(clauses: readonly Clause[]): Clause[][] | null {
  if (clauses.length <= 2) return clauses.map((clause) => [clause]);
  const cuts = clauses.length === 3 ? [1, 2] : [2];
  const groupings = cuts.map((cut) => [clauses.slice(0, cut), clauses.slice(cut)].map(joinPair));
  return groupings.find((groups) => groups.flat().every(canJoin)) ?? null;
}

const joinPair = (group: readonly Clause[]): Clause[] =>
  group.map((clause, index) => ({
    ...clause,
    leads: index < group.length - 1,
    joined: index > 0,
    follows: clause.follows && index === 0,
  }));

const canJoin = ({ leads, joined, verb, tense, times }: Clause): boolean =>
  (!leads && !joined) || (tense === 'past' && joiningForm(verb) !== null && (!joined || times.length === 0));

function writeSentence(clauses: readonly Clause[]): WrittenSentence {
  const told = Object.fromEntries(
    PRIMARY_LANGUAGE_CODES.map((language) => {
      const parts = clauses.map((clause) => translateClause(clause, language));
      const translation = parts.map((part) => part.translation).join('');
      return [language, { translation, pairs: parts.flatMap(({ pairs }) => pairs) }];
    }),
  ) as Record<PrimaryLanguageCode, ReturnType<typeof translateClause>>;
  return {
    text: `${clauses
      .flatMap(writeClause)
      .map(({ text }) => text)
      .join('')}。`,
    words: clauses.flatMap(wordsIn),
    translations: translate((language) => told[language].translation),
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

const wordsIn = ({
  times,
  companions,
  place,
  vehicle,
  receiver,
  adjective,
  objects,
  verb,
}: Clause): string[] =>
  [...times, ...companions, place, vehicle, receiver, adjective, ...objects, verb].flatMap(
    (item) => item?.word ?? [],
  );

/** One clause makes no paragraph: before it I went to town with a friend. */
function goOut(lexicon: Lexicon): Clause[] {
  const roles = OUTING.map((word) => rolesOf(lexicon, word));
  return [...arrangeWords(lexicon, roles)].slice(0, 1);
}

const OUTING = ['友だち', '町', '行く'];

const rolesOf = ({ people, places, verbs }: Lexicon, text: string): Role[] => [
  ...people.flatMap((item): Role[] => (item.word === text ? [{ kind: 'person', item }] : [])),
  ...places.flatMap((item): Role[] => (item.word === text ? [{ kind: 'place', item }] : [])),
  ...verbs.flatMap((item): Role[] => (item.word === text ? [{ kind: 'verb', item }] : [])),
];

/** A paragraph ends with how it was, unless it went badly. */
function closingOf(clauses: readonly Clause[]): WrittenSentence[] {
  const [first] = clauses;
  const isSad = clauses.some(({ verb }) => verb.tags.includes('lose') || verb.tags.includes('take'));
  if (!first || isSad) return [];
  const isOneDay = first.times.some(({ word }) => /[昨今][日朝夜]|曜日|誕生日|クリスマス/.test(word));
  return [first.tense === 'past' && isOneDay ? GOOD_DAY : CLOSINGS[first.tense]];
}

const closing = (
  text: string,
  ja: readonly string[],
  ...said: readonly (readonly string[])[]
): WrittenSentence => {
  const [en = [], zh = [], zhHant = [], ko = [], fr = [], es = []] = said;
  const phrases = { en, zh, 'zh-Hant': zhHant, ko, fr, es };
  const pairsIn = (language: PrimaryLanguageCode) =>
    ja.map((source, index) => ({ source, target: phrases[language][index + 1]?.split('~') ?? [] }));
  return {
    text,
    words: [],
    translations: translate((language) => phrases[language][0] ?? ''),
    pairs: {
      en: pairsIn('en'),
      zh: pairsIn('zh'),
      'zh-Hant': pairsIn('zh-Hant'),
      ko: pairsIn('ko'),
      fr: pairsIn('fr'),
      es: pairsIn('es'),
    },
  };
};

const GOOD_DAY = closing(
  'とてもいい一日でした。',
  ['とても', 'いい', '一日でした'],
  ['It was a very good day.', 'very', 'good', 'It was~day'],
  ['那是非常美好的一天。', '非常', '美好', '那是~一天'],
  ['那是非常美好的一天。', '非常', '美好', '那是~一天'],
  ['아주 좋은 하루였습니다.', '아주', '좋은', '하루였습니다'],
  ['C’était une très bonne journée.', 'très', 'bonne', 'C’était~journée'],
  ['Fue un día muy bueno.', 'muy', 'bueno', 'Fue~día'],
);

const CLOSINGS: Record<Clause['tense'], WrittenSentence> = {
  past: closing(
    'とても楽しかったです。',
    ['とても', '楽しかったです'],
    ['It was a lot of fun.', 'a lot of', 'It was~fun'],
    ['非常开心。', '非常', '开心'],
    ['非常開心。', '非常', '開心'],
    ['아주 즐거웠습니다.', '아주', '즐거웠습니다'],
    ['C’était très agréable.', 'très', 'C’était~agréable'],
    ['Fue muy divertido.', 'muy', 'Fue~divertido'],
  ),
  future: closing(
    '今から楽しみです。',
    ['今から', '楽しみです'],
    ['I’m already looking forward to it.', 'already', 'I’m~looking forward'],
    ['我现在就开始期待了。', '现在', '期待'],
    ['我現在就開始期待了。', '現在', '期待'],
    ['벌써부터 기대됩니다.', '벌써부터', '기대됩니다'],
    ['Je m’en réjouis déjà.', 'déjà', 'Je m’en réjouis'],
    ['Ya tengo muchas ganas.', 'Ya', 'tengo muchas ganas'],
  ),
  habit: closing(
    'とても楽しいです。',
    ['とても', '楽しいです'],
    ['It is a lot of fun.', 'a lot of', 'It is~fun'],
    ['非常开心。', '非常', '开心'],
    ['非常開心。', '非常', '開心'],
    ['아주 즐겁습니다.', '아주', '즐겁습니다'],
    ['C’est très agréable.', 'très', 'C’est~agréable'],
    ['Es muy divertido.', 'muy', 'Es~divertido'],
  ),
};

export interface ReadText {
  text: string;
  tokens: StoredJapaneseToken[];
  translations: Translations;
  alignments: AlignedTranslation[];
}

/** Gives a written text its tokens, and joins it to its translations. */
export async function readWrittenText(
  { analyser, dictionary }: { analyser: Analyser; dictionary: Dictionary },
  sentences: readonly WrittenSentence[],
): Promise<ReadText> {
  const read = await Promise.all(
    sentences.map(async (sentence) => {
      const { text, words } = sentence;
      const analysed = await analyser.read(text);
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
      alignments: PRIMARY_LANGUAGE_CODES.map((language) =>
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
      texts.map((text) => text.translations[language]).join(blankIn(language)),
    ),
    alignments: PRIMARY_LANGUAGE_CODES.map((language) => {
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
