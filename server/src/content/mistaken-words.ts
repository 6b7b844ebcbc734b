import type { StoredJapaneseToken } from '@wendle/common';

interface MistakenWord {
  /** The dictionary forms that the analyser finds, if any. */
  taken?: readonly string[];
  /** What follows where it is mistaken; anything, if it always is. */
  after?: RegExp;
  word: Omit<StoredJapaneseToken, 'surface' | 'start' | 'reading'> & { reading?: string };
}

/** うち, as it is said behind people. */
const HOME = { pos: '名詞', posDetail: ['接尾', '一般'], lemma: 'うち' };

/** In talk people say 来れる for 来られる. */
const COMING = { pos: '動詞', posDetail: ['自立'], lemma: '来る', conjugationType: '一段' };

/** 長ければ is about length, and かわいすぎる dries nothing. */
const adjective = (
  lemma: string,
  reading: string,
  { taken, after }: { taken: readonly string[]; after: RegExp },
): MistakenWord => ({
  taken,
  after,
  word: {
    reading,
    pos: '形容詞',
    posDetail: ['自立'],
    lemma,
    conjugationType: '形容詞・アウオ段',
    conjugationForm: after === IF ? '仮定形' : 'ガル接続',
  },
});

const IF = /^ば/;

const TOO_MUCH = /^(?:すぎ|過ぎ)/;

/** Words that the analyser takes for others of the same sound or writing. */
const WORDS: Readonly<Record<string, MistakenWord>> = {
  // だからあるはずだ says that something is there, and ある町 is a certain one.
  ある: {
    after: /^はず/,
    word: {
      pos: '動詞',
      posDetail: ['自立'],
      conjugationType: '五段・ラ行',
      conjugationForm: '基本形',
    },
  },
  // A sign tells of free seats, 空席あり, and of no ant.
  あり: {
    after: /^(?![がをはもに])/,
    word: {
      pos: '動詞',
      posDetail: ['自立'],
      lemma: 'ある',
      conjugationType: 'ラ変',
      conjugationForm: '基本形',
    },
  },
  // とてもいい is good, and says nothing.
  いい: {
    taken: ['いう', '言う'],
    after: /^(?!ま[すしせ]|た[いくか]|ながら|つつ|方|出|始|、)/,
    word: {
      pos: '形容詞',
      posDetail: ['自立'],
      conjugationType: '形容詞・イイ',
      conjugationForm: '基本形',
    },
  },
  // え、本当？ is surprised, and draws nothing.
  え: { after: /^(?:[、。！？!?…]|$)/, word: { pos: '感動詞', lemma: 'えっ' } },
  よし: { taken: ['いい', '由'], after: /^(?:[、。！!]|$)/, word: { pos: '感動詞' } },
  // A shop is closed right now, ただいま準備中, and nobody comes home.
  ただいま: {
    after: /^[^。、！!ー～〜」』とっ]/,
    word: { pos: '名詞', posDetail: ['副詞可能'], lemma: '今' },
  },
  // これちょうだい asks for it, and 出たとこ is no bed.
  ちょうだい: { word: { pos: '名詞', posDetail: ['サ変接続'], lemma: '頂戴' } },
  とこ: { after: /^(?!屋)/, word: { pos: '名詞', posDetail: ['非自立', '副詞可能'], lemma: 'ところ' } },
  // Oil is heated, 熱する, and has no fever.
  熱し: {
    taken: ['熱す'],
    word: {
      reading: 'ねっし',
      pos: '動詞',
      posDetail: ['自立'],
      lemma: '熱する',
      conjugationType: 'サ変・−スル',
      conjugationForm: '連用形',
    },
  },
  // 十分おきに says how often, and has no open sea.
  おき: { after: /^[にの]/, word: { pos: '名詞', posDetail: ['接尾', '一般'], lemma: 'おきに' } },
  // はいてください asks for shoes, and is no "yes".
  はい: {
    after: /^て/,
    word: {
      pos: '動詞',
      posDetail: ['自立'],
      lemma: 'はく',
      conjugationType: '五段・カ行イ音便',
      conjugationForm: '連用タ接続',
    },
  },
  // 今大会 is this contest; but 今勉強しています, now.
  今: {
    after: /^(?!大会|世紀|年度|学期|シーズン|シリーズ|国会|場所|[季期夏冬春秋次件般])/,
    word: { reading: 'いま', pos: '名詞', posDetail: ['副詞可能'] },
  },
  // 説明でよくわかりました says how well, and praises nothing.
  よく: {
    taken: ['いい'],
    after: /^(?:わか|分か|知|見え|聞こえ)/,
    word: { pos: '副詞', posDetail: ['一般'] },
  },
  // 正しく書く is correct, ただしく, and no まさしく.
  正しく: {
    word: {
      reading: 'ただしく',
      pos: '形容詞',
      posDetail: ['自立'],
      lemma: '正しい',
      conjugationType: '形容詞・イ段',
      conjugationForm: '連用テ接続',
    },
  },
  // おばあちゃんちに行く goes to her home, and nothing falls.
  ち: { taken: ['ちる'], after: /^[がをはもにでのへとか]/, word: HOME },
  // A race is run over 百メートル走.
  走: { taken: ['走る'], word: { reading: 'そう', pos: '名詞', posDetail: ['接尾', '一般'] } },
  押入れ: { taken: ['押入る'], word: { pos: '名詞', posDetail: ['一般'] } },
  // 風が強いそうです forces nobody.
  強い: {
    taken: ['強いる'],
    after: /^(?![てたらるまず])/,
    word: {
      pos: '形容詞',
      posDetail: ['自立'],
      conjugationType: '形容詞・アウオ段',
      conjugationForm: '基本形',
    },
  },
  長けれ: adjective('長い', 'ながけれ', { taken: ['長ける'], after: IF }),
  白けれ: adjective('白い', 'しろけれ', { taken: ['白ける'], after: IF }),
  深けれ: adjective('深い', 'ふかけれ', { taken: ['深ける'], after: IF }),
  かわい: adjective('かわいい', 'かわい', { taken: ['かわく', '乾く'], after: TOO_MUCH }),
  正し: adjective('正しい', 'ただし', { taken: ['正す'], after: TOO_MUCH }),
  おかし: adjective('おかしい', 'おかし', { taken: ['おかす', '侵す'], after: TOO_MUCH }),
  来れ: { taken: ['来れる'], word: { ...COMING, conjugationForm: '連用形' } },
  来れる: { word: { ...COMING, conjugationForm: '基本形' } },
  出ろ: {
    word: {
      reading: 'でろ',
      pos: '動詞',
      posDetail: ['自立'],
      lemma: '出る',
      conjugationType: '一段',
      conjugationForm: '命令ｒｏ',
    },
  },
  点け: {
    taken: ['点く'],
    after: /^(?!ば)/,
    word: {
      pos: '動詞',
      posDetail: ['自立'],
      lemma: '点ける',
      conjugationType: '一段',
      conjugationForm: '連用形',
    },
  },
};

const WORDS_BY_SURFACE = new Map(Object.entries(WORDS));

export function readMistakenWord(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { surface, start, reading, lemma } = token;
  const known = WORDS_BY_SURFACE.get(surface);
  const next = tokens.slice(index + 1, index + 4).filter((other) => other.surface.trim() !== '');
  const after = `${next[0]?.surface ?? ''}${next[1]?.surface ?? ''}`;
  return known && (lemma ? known.taken?.includes(lemma) : !known.taken) && (known.after?.test(after) ?? true)
    ? { surface, start, reading, ...known.word }
    : token;
}
