/*
 * Picks at most one fixed Japanese sentence to end a paragraph with, along with its translations
 * and the pairs of matching words. The choice goes by how bad the clauses are, how many of them
 * name a time, and the tense of the first. The sentences are built once when the module loads, so
 * closingOf hands out the same shared objects on every call.
 */
import type { ContentLanguageCode } from '@wendle/common';
import { fromCells } from '../../content/translations';
import { type Clause, moodOf } from './clause';
import type { WrittenSentence } from './write-texts';

/** A paragraph ends with how it was, unless it went badly. */
export function closingOf(clauses: readonly Clause[]): WrittenSentence[] {
  const [first] = clauses;
  // One bad clause is enough, and so is one verb whose tags speak of losing or taking.
  const isSad = clauses.some(
    (clause) =>
      moodOf(clause) === 'bad' || ('verb' in clause && /lose|take/.test(clause.verb.tags.join(' '))),
  );
  // Counts the clauses that name a time, not different days: two clauses with 今日 make 2 and get no
  // closing.
  const days = clauses.filter(({ times }) => times.length > 0).length;
  if (!first || isSad || days === 2) return [];
  // A clause without times passes, as every holds for an empty list. 昨日 and 月曜日 fit, but a single
  // 来週 rules the week out.
  const isOneWeek = clauses.every(({ times }) =>
    times.every(({ word }) => /^(?:一?昨日|今日|.曜日)$/.test(word)),
  );
  if (days > 2) return isOneWeek ? [GOOD_WEEK] : [];
  // At most one clause names a time by now. If that isn't the first one, this is false and the
  // tense alone decides.
  const isOneDay = first.times.some(({ word }) => /[昨今][日朝夜]|曜日|誕生日|クリスマス/.test(word));
  return [first.tense === 'past' && isOneDay ? GOOD_DAY : CLOSINGS[first.tense]];
}

const closing = (
  text: string,
  ja: readonly string[],
  ...said: readonly (readonly string[])[]
): WrittenSentence => {
  // The rows are told apart only by their order, so each call has to keep to this one.
  const [en = [], zh = [], zhHant = [], ko = [], fr = [], es = []] = said;
  const phrases = { en, zh, 'zh-Hant': zhHant, ko, fr, es };
  // The first cell holds the whole sentence, hence index + 1. "It was~day" becomes two pieces for
  // 一日でした, and a chunk without a cell gets an empty list.
  const pairsIn = (language: ContentLanguageCode) =>
    ja.map((source, index) => ({ source, target: phrases[language][index + 1]?.split('~') ?? [] }));
  return {
    text,
    words: [],
    clauses: [],
    translations: fromCells(said.map(([whole = '']) => whole)),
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

const GOOD_WEEK = closing(
  'とてもいい一週間でした。',
  ['とても', 'いい', '一週間でした'],
  ['It was a very good week.', 'very', 'good', 'It was~week'],
  ['那是非常美好的一周。', '非常', '美好', '那是~一周'],
  ['那是非常美好的一週。', '非常', '美好', '那是~一週'],
  ['아주 좋은 일주일이었습니다.', '아주', '좋은', '일주일이었습니다'],
  ['C’était une très bonne semaine.', 'très', 'bonne', 'C’était~semaine'],
  ['Fue una semana muy buena.', 'muy', 'buena', 'Fue~semana'],
);

/**
 * The type demands an entry for each tense, so a new tense won't compile until it has a closing.
 */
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

/** Every sentence that may end a paragraph. */
export const CLOSING_TEXTS: readonly string[] = [GOOD_DAY, GOOD_WEEK, ...Object.values(CLOSINGS)].map(
  ({ text }) => text,
);
