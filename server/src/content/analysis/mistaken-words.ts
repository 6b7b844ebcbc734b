import type { StoredJapaneseToken } from '@wendle/common';
import { ADVERB, adjective, DEED, type Kind, NOUN, PHRASE, SUFFIX, TIME, verb, word } from './words';

/** Takes words for what they are where the analyser finds others of the same sound or writing. */
export const correctMistakenWords = (tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] =>
  tokens.map(readMistakenWord);

interface MistakenWord {
  /** The dictionary forms that the analyser finds, if any. */
  taken?: readonly string[];
  /** What follows where it is mistaken; anything, if it always is. */
  after?: RegExp;
  kind: Kind;
  reading?: string;
}

/** 長ければ is about length, and かわいすぎる dries nothing. */
const IF = { after: /^ば/, form: '仮定形' };
const TOO_MUCH = { after: /^(?:すぎ|過ぎ)/, form: 'ガル接続' };

const WORDS: Readonly<Record<string, MistakenWord>> = {
  // だからあるはずだ says that something is there, and ある町 is a certain one.
  ある: { after: /^はず/, kind: verb('ある', '五段・ラ行', '基本形') },
  // A sign tells of free seats, 空席あり, and of no ant.
  あり: { after: /^(?![がをはもに])/, kind: verb('ある', 'ラ変', '基本形') },
  // とてもいい is good, and says nothing.
  いい: {
    taken: ['いう', '言う'],
    after: /^(?!ま[すしせ]|た[いくか]|ながら|つつ|方|出|始|、)/,
    kind: { ...adjective('いい', '基本形'), conjugationType: '形容詞・イイ' },
  },
  よし: { taken: ['いい', '由'], after: /^(?:[、。！!]|$)/, kind: PHRASE },
  // A shop is closed right now, ただいま準備中, and nobody comes home.
  ただいま: { after: /^[^。、！!ー～〜」』とっ]/, kind: { ...TIME, lemma: '今' } },
  // 食べるまえに手を洗う tells when, and nobody dances.
  まえ: { taken: ['まう', '舞う'], after: /^(?!ば)/, kind: { ...TIME, lemma: '前' } },
  // これちょうだい asks for it, and 出たとこ is no bed.
  ちょうだい: { kind: { ...DEED, lemma: '頂戴' } },
  とこ: { after: /^(?!屋)/, kind: { pos: '名詞', posDetail: ['非自立', '副詞可能'], lemma: 'ところ' } },
  // Oil is heated, 熱する, and has no fever.
  熱し: { taken: ['熱す'], kind: verb('熱する', 'サ変・−スル', '連用形'), reading: 'ねっし' },
  // 十分おきに says how often, and has no open sea.
  おき: { after: /^[にの]/, kind: { ...SUFFIX, lemma: 'おきに' } },
  // 今大会 is this contest; but 今勉強しています, now.
  今: {
    after: /^(?!大会|世紀|年度|学期|シーズン|シリーズ|国会|場所|[季期夏冬春秋次件般])/,
    kind: TIME,
    reading: 'いま',
  },
  // 説明でよくわかりました says how well, and praises nothing.
  よく: { taken: ['いい'], after: /^(?:わか|分か|知|見え|聞こえ)/, kind: ADVERB },
  // 正しく書く is correct, ただしく, and no まさしく.
  正しく: {
    kind: { ...adjective('正しい', '連用テ接続'), conjugationType: '形容詞・イ段' },
    reading: 'ただしく',
  },
  // ふるいお寺 is old, and musters nothing.
  ふるい: { taken: ['ふるう'], after: /^(?![またつ]|なが)/, kind: adjective('古い', '基本形') },
  // A race is run over 百メートル走.
  走: { taken: ['走る'], kind: SUFFIX, reading: 'そう' },
  押入れ: { taken: ['押入る'], kind: NOUN },
  // 風が強いそうです forces nobody.
  強い: { taken: ['強いる'], after: /^(?![てたらるまず])/, kind: adjective('強い', '基本形') },
  長けれ: { taken: ['長ける'], after: IF.after, kind: adjective('長い', IF.form), reading: 'ながけれ' },
  白けれ: { taken: ['白ける'], after: IF.after, kind: adjective('白い', IF.form), reading: 'しろけれ' },
  深けれ: { taken: ['深ける'], after: IF.after, kind: adjective('深い', IF.form), reading: 'ふかけれ' },
  かわい: { taken: ['かわく', '乾く'], after: TOO_MUCH.after, kind: adjective('かわいい', TOO_MUCH.form) },
  正し: {
    taken: ['正す'],
    after: TOO_MUCH.after,
    kind: adjective('正しい', TOO_MUCH.form),
    reading: 'ただし',
  },
  おかし: { taken: ['おかす', '侵す'], after: TOO_MUCH.after, kind: adjective('おかしい', TOO_MUCH.form) },
  // In talk people say 来れる for 来られる.
  来れ: { taken: ['来れる'], kind: verb('来る', '一段', '連用形') },
  来れる: { kind: verb('来る', '一段', '基本形') },
  出ろ: { kind: verb('出る', '一段', '命令ｒｏ'), reading: 'でろ' },
};

const WORDS_BY_SURFACE = new Map(Object.entries(WORDS));

function readMistakenWord(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { surface, start, lemma } = token;
  const known = WORDS_BY_SURFACE.get(surface);
  const next = tokens.slice(index + 1, index + 4).filter((other) => other.surface.trim() !== '');
  const after = `${next[0]?.surface ?? ''}${next[1]?.surface ?? ''}`;
  const isMistaken =
    known && (lemma ? known.taken?.includes(lemma) : !known.taken) && (known.after?.test(after) ?? true);
  if (!isMistaken) return token;
  return { ...word(surface, known.kind, known.reading ?? token.reading), start };
}
