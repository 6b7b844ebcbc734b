import { hasKanji } from '@wendle/common';
import type { KnownReadings } from './known-words';
import type { FindFeatures, WeighWords } from './load-analyser';

/**
 * Where an ending of verbs follows, an everyday verb stands before it: 楽しんでた enjoyed something and tells of nothing
 * that is 楽しい, 締めなきゃ has no 締め, and 勝ったら wins before it surpasses. Here such verbs cost less.
 */
export function keepVerbs({ taught }: KnownReadings, find: FindFeatures): WeighWords {
  const ranks = new Map(Array.from(taught.keys(), (written, rank) => [written, rank]));
  const gains = new Map<string, Gain | null>();
  const gainOf = (id: string): Gain | null => {
    const known = gains.get(id);
    if (known !== undefined) return known;
    const gain = toGain(find(id), ranks) ?? null;
    gains.set(id, gain);
    return gain;
  };
  return (text) =>
    ({ id, surface, start, end }) => {
      const gain = hasKanji(surface) ? gainOf(id) : null;
      if (!gain?.before.test(text.slice(end))) return 0;
      const around = text.slice(Math.max(start - 1, 0), end + 1);
      // 努めて is an adverb, too, and に従って a particle; and 表示します shows something, as a deed.
      const isWhole = taught.has(text.slice(start, end + 1)) || PARTICLES.test(around) || DEEDS.test(around);
      return isWhole ? 0 : -gain.cost;
    };
}

const PARTICLES = /^に(?:当たっ|連れ|渡っ|基づい)て$|従って$/;
const DEEDS = /^\p{Script=Han}{2}し[^と]$/u;

interface Gain {
  /** The endings that the form takes. */
  before: RegExp;
  cost: number;
}

const COST_OF_OTHERS = 5500;
/** 言い出した is of 言い出す, and not of 出す. */
const COST_OF_PARTS = 1000;
const COMPOUND = /^[^を]+\p{Script=Han}/u;
/** Words that learners are taught first, up to N3. */
const EVERYDAY = 2850;

function toGain(features: string, ranks: ReadonlyMap<string, number>): Gain | undefined {
  const [, pos, detail, , , type = '', form = '', base = ''] = features.split(',');
  const isCompound = COMPOUND.test(base);
  const isMeant = isCompound || (ranks.get(base) ?? EVERYDAY) < EVERYDAY;
  const before = endingsOf(type, form);
  if (pos !== '動詞' || detail === '接尾' || !isMeant || !before) return undefined;
  return { before, cost: COST_OF_OTHERS + (isCompound ? COST_OF_PARTS : 0) };
}

/** What follows a form of a verb, and hardly anything else. */
export function endingsOf(type: string, form: string): RegExp | undefined {
  if (form === '未然形') return /^五段/.test(type) ? NOT_DONE_OR_FORCED : NOT_DONE_OR_MADE;
  if (form === '連用形') return /^五段・(?!サ行)/.test(type) ? WITH_STEM : WITH_ANY_STEM;
  if (form === '連用タ接続') return /[ガナバマ]行/.test(type) ? DONE_VOICED : DONE;
  return form === '基本形' ? EXPLAINED : undefined;
}

const NOT_DONE = /^な(?:い|かっ|く[てち]|けれ|きゃ)/;
const MADE_TO = /^させ[るたてまらな]/;
const FORCED_TO = /^され[るたてまらな]/;
const WITH_STEM =
  /^(?:ま(?:す|した|しょう|せん)|た(?:[いく]|かっ|けれ|が[るりっら])|ながら|なさい|すぎ|始め|(?:やす|にく)[いくか])/;
const DONE = /^(?:て|た(?![いくか])|ちゃ|と[くい])/;
const DONE_VOICED = /^(?:で(?:[るたいみ]|ない|ます|お[いかきく]|しま|くだ|くれ|もら|あげ)|だ|じゃ|ど[くい])/;
const either = (...endings: readonly RegExp[]) => new RegExp(endings.map(({ source }) => source).join('|'));
/** 歩かされた was forced, and 食べさせた made somebody; 関連付けされた is the deed of one word. */
const NOT_DONE_OR_FORCED = either(NOT_DONE, FORCED_TO);
const NOT_DONE_OR_MADE = either(NOT_DONE, MADE_TO);
const WITH_ANY_STEM = either(WITH_STEM, NOT_DONE_OR_MADE, DONE);
/** 歩くんです walks, and isn't young 歩くん. */
const EXPLAINED = /^ん(?:です|だ|じゃ|でし)/;
