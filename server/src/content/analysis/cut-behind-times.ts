import type { KnownReadings } from './known-words';
import type { FindFeatures, WeighWords } from './load-analyser';

/**
 * People say when without a particle: 毎日本を読む, 寝る前歯を磨く. The analyser then joins the end of the time to the
 * next word, since 日本 and 前歯 are common. Here such words cost more, and so do those that lean on a neighbour.
 */
export function cutBehindTimes({ taught }: KnownReadings, find: FindFeatures): WeighWords {
  const beginsWithWord = (text: string) =>
    [1, 2, 3, 4].some((length) => length <= text.length && taught.has(text.slice(0, length)));
  return (text) => {
    const times = Array.from(text.matchAll(TIMES), ({ index, 0: time, groups }) => {
      const end = index + time.length;
      return {
        // 今朝 may begin a longer word, and the 前 of 寝る前 only one that learners know: 会った後輩.
        begin: groups?.part ? index : index + 1,
        end,
        canBeWhole: groups?.part && !BOOKS.test(text.slice(index)),
        isBeforeWord: beginsWithWord(text.slice(end)),
        isCount: groups?.count !== undefined,
      };
    });
    if (times.length === 0) return null;
    return ({ id, surface, start, end }) =>
      COST_OF_JOIN *
      times.filter((time) => {
        const isOver =
          time.isBeforeWord &&
          time.begin <= start &&
          start < time.end &&
          time.end < end &&
          !(time.canBeWhole && taught.has(surface));
        return (
          isOver ||
          (end === time.end && (time.isCount ? PREFIX : PREFIX_OR_DAY).test(find(id))) ||
          (start === time.end && !time.isCount && SUFFIX.test(find(id)))
        );
      }).length;
  };
}

const COST_OF_JOIN = 10_000;

const PREFIX = /,接頭詞,/;
/** Also the にち of dates, and of Japan. */
const PREFIX_OR_DAY = /,接頭詞,|^日,.*,ニ[チッ],/;
const SUFFIX = /,名詞,接尾,/;

/** 今日本を読む is about a book, and 今日本を旅する about Japan. */
const BOOK = '本(?:屋|棚|を(?:読|買|借|返|よ[みんむ]|か[いっり]))';
const BOOKS = new RegExp(`^日${BOOK}`);
const KANJI = '\\p{Script=Han}';

const DAYS = [
  '[毎今先来]週末|毎[日朝晩夜週月年]|今[朝晩夜週月年]|昨[日夜晩年]|明日|明後日|一昨[日年]|去年|再?来[週月年]|先[週月日]',
  `今日(?!本)|今日(?=${BOOK})`,
  `[月火水木金土日]曜(?:日(?!本|曜)|日(?=${BOOK}))?|[春夏秋冬昼]休み|最[近初後]|夕方|今度|将来|普通(?!車(?!で)|紙)|全部(?![員門署]|屋(?![台上根外内])|品(?![物切]))|当日|[平休]日`,
  '午前中(?![学間心])',
  `(?:授業|仕事|勉強|食事|運転|会議|旅行|電話|試験|練習|出発|入学|卒業|結婚|退院)(?:中(?![学間心毒])|前(?!日(?!${KANJI})|[後夜年])|後)`,
].join('|');

const COUNTS = [
  '[\\d一二三四五六七八九十百千半何数]',
  `(?:時間|時(?![間計代])|分(?!割|野(?!菜)|類)|日(?!本)|日(?=${BOOK})|週間|週(?!間)|年(?:生(?![徒活産])|(?!生(?![徒活産])${KANJI}))|[かカヶ]月|月|晩|回(?!線|戦(?![いうっ]))|度|人(?![数口気形])|つ|本|枚|冊|匹|杯|個|歳)`,
  '(?:間|前|後|中(?![学国間心])|頃|目|半|分)?',
].join('');

/** Times behind what tells of them: 寝る前, 休みの日, 食べた後, 来た時. */
const PARTS = [
  `(?<=[うくぐすつぬぶむるたの])(?:後(?!方)|日(?![本々数帰課曜])|日(?=${BOOK}))`,
  `(?<=[うくぐすつぬぶむるた]|この)(?:前(?!日(?!${KANJI})|[後年夜回半]|[田川原島野](?:さん|くん|君|先生|様))|間(?!際))`,
  '(?<=(?:仕事|食事|授業|会議|試験|旅行|勉強|運動|出発|ご飯|お?風呂)の)前',
  '(?<=[うくぐすつぬぶむるたいなの])(?:時(?![々刻給点]|分(?:に|の|から(?!な)))|頃)',
  '[春夏秋冬](?=日本)|(?<![今毎翌早明北])朝(?=日本|本を|[水薬魚肉犬車外家])',
  // この本気に入った has no 本気, and 意味分からない no part.
  `(?!元)${KANJI}(?=気に入|分から[なん])`,
].join('|');

/** A word of its own, and nothing that belongs to the time: 今年中に, 二人目の. */
const WORD = `(?=[おご]?[${KANJI}ァ-ヺ])(?!末|曜|以|[中間前後頃目半用生度毎付内者組号位程過限台記食](?!${KANJI}|べ|パ))`;

const TIMES = new RegExp(`(?:(?<part>${PARTS})|${DAYS}|(?<count>${COUNTS}))${WORD}`, 'gu');
