import {
  PRIMARY_LANGUAGE_CODES,
  type PrimaryLanguageCode,
  type SentenceLength,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { Analyser } from '../../content/analyser';
import { type Translations, translate } from '../../content/translations';
import {
  type AlignedTranslation,
  alignTranslation,
  type PhrasePair,
} from '../comparison/aligned-translation';
import { arrangeWords, isHabit, type Role } from './arrange-words';
import { type Clause, translateClause, writeClause } from './clause';
import type { Lexicon, Time } from './lexicon';

/** A text that was written for picked words, sentence by sentence. */
export interface WrittenSentence {
  text: string;
  translations: Translations;
  pairs: Record<PrimaryLanguageCode, readonly PhrasePair[]>;
}

/** Texts that hold all the words, the best first. Nothing is random: the same words give the same texts. */
export function* writeTexts(
  lexicon: Lexicon,
  words: readonly (readonly Role[])[],
  length: SentenceLength,
): Generator<WrittenSentence[]> {
  const most = length === 'sentence' ? 2 : 4;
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
      if (!linked) continue;
      const sentences = linked.map(writeSentence);
      yield length === 'sentence' ? sentences : [...sentences, ...closingOf(linked)].slice(0, 5);
    }
  }
}

/** Puts them in the order of time. What has no time of its own follows on what was told before. */
function linkClauses(clauses: readonly Clause[], day: Time): Clause[] | null {
  const ordered = [...clauses].sort((a, b) => Number(b.times.length > 0) - Number(a.times.length > 0));
  const [first] = ordered;
  if (!first) return null;
  const started = first.times.length > 0 ? first : { ...first, times: [day] };
  const linked = [started];
  for (const clause of ordered.slice(1)) {
    const isOfSameDay = clause.times.length === 0;
    if (isOfSameDay && started.tense === 'habit' && !isHabit(clause.verb)) return null;
    linked.push(isOfSameDay ? { ...clause, follows: true, tense: started.tense } : clause);
  }
  return linked;
}

function writeSentence(clause: Clause): WrittenSentence {
  const told = Object.fromEntries(
    PRIMARY_LANGUAGE_CODES.map((language) => [language, translateClause(clause, language)]),
  ) as Record<PrimaryLanguageCode, ReturnType<typeof translateClause>>;
  return {
    text: `${writeClause(clause)
      .map(({ text }) => text)
      .join('')}。`,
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
  analyser: Analyser,
  sentences: readonly WrittenSentence[],
): Promise<ReadText> {
  const read = await Promise.all(
    sentences.map(async (sentence) => ({ ...sentence, tokens: await analyser.read(sentence.text) })),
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
