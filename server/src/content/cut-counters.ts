import type { StoredJapaneseToken } from '@wendle/common';
import { textOf } from './readings-in-context';

type Word = Omit<StoredJapaneseToken, 'start'>;

/** Cuts a counter from what the analyser joins it to. */
export function cutCounters(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  return tokens.flatMap((token, index) => {
    const words = findTime(token, index, tokens) ?? findBehindNumber(token, index, tokens);
    return words ? placeWords(words, token.start) : [token];
  });
}

export function placeWords(words: readonly Word[], start: number): StoredJapaneseToken[] {
  let end = start;
  return words.map((word) => {
    const placed = { ...word, start: end };
    end += word.surface.length;
    return placed;
  });
}

const counter = (surface: string, reading: string): Word => ({
  surface,
  reading,
  pos: '名詞',
  posDetail: ['接尾', '助数詞'],
});
const MINUTES = counter('分', 'ふん');

/** Times that have another reading as one word. */
const TIMES = new Map([
  ['九分', 'きゅう'],
  ['十分', 'じゅう'],
]);

function findTime(
  { surface }: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): Word[] | undefined {
  const reading = TIMES.get(surface);
  if (!reading) return undefined;
  const before = textOf(tokens.slice(0, index));
  const after = textOf(tokens.slice(index + 1));
  const isTime = surface === '十分' ? isTenMinutes(before, after) : !/^(?:咲|通り|どおり)/.test(after);
  const number = { surface: surface.charAt(0), reading, pos: '名詞', posDetail: ['数'] };
  return isTime ? [number, MINUTES] : undefined;
}

/** 十分 is "enough" by itself, and ten minutes where it is counted: 十分前, 十分かかる, 駅まで十分です. */
const isTenMinutes = (before: string, after: string): boolean =>
  /(?:[二三四五六七八九]|[弱中強]火で|約|歩いて|走って|たった|わずか|最[初後]の|(?:^|[、。])後)$/.test(
    before,
  ) ||
  BEHIND_TEN_MINUTES.test(after) ||
  (WAY.test(before) && /^(?:です|だ|でし)/.test(after));

const BEHIND_TEN_MINUTES =
  /^(?:、?[\d一二三四五六七八九十百]+[円分]|前|後|間(?!に合)|以|の|お(?:く|い(?!し))|ほど|ぐらい|くらい|位|おき|ごと|だけ(?!ど)|しか|歩(?!け)|過ぎ|延|進|(?:か|から)[一二三十\d]|し(?:たら|てから)|すると|で(?:行|着|来|でき|終|作|歩)|も?(?:かか|かけ|遅|待|たっ|経))/;

/** How far it is, or how one gets there. */
const WAY = /(?:まで|(?:から|まで)は?(?:車|バス|電車|自転車|タクシー|新幹線|地下鉄|飛行機|船)で)$/;

const ORDINAL = { surface: '目', reading: 'め', pos: '名詞', posDetail: ['接尾', '一般'] };

/** Words that the analyser finds where a counter stands before something else: 30分水に浸す, 5分の休み. */
const BEHIND_NUMBERS = new Map<string, readonly Word[]>([
  ['分の', [MINUTES, { surface: 'の', reading: 'の', pos: '助詞', posDetail: ['連体化'] }]],
  ['分水', [MINUTES, { surface: '水', reading: 'みず', pos: '名詞', posDetail: ['一般'] }]],
  [
    '月頃',
    [counter('月', 'がつ'), { surface: '頃', reading: 'ごろ', pos: '名詞', posDetail: ['接尾', '副詞可能'] }],
  ],
  ['曲目', [counter('曲', 'きょく'), ORDINAL]],
  ['着目', [counter('着', 'ちゃく'), ORDINAL]],
]);

function findBehindNumber(
  { surface }: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): readonly Word[] | undefined {
  const [before, next] = [tokens[index - 1], tokens[index + 1]];
  const isCounted = before?.posDetail?.[0] === '数' || before?.surface === '何';
  // 三分の一 is a third.
  const isFraction = surface === '分の' && next?.posDetail?.[0] === '数';
  return isCounted && !isFraction ? BEHIND_NUMBERS.get(surface) : undefined;
}
