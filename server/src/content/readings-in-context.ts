import type { StoredJapaneseToken } from '@wendle/common';

interface ContextRule {
  /** What the reading begins with, by the analyser and by people. */
  from: string;
  to: string;
  /** What stands right before and right behind the word in its sentence, or anywhere in it. */
  before?: RegExp;
  after?: RegExp;
  within?: RegExp;
}

/** Words of several readings, by dictionary form; the first rule that fits counts. */
const RULES: Readonly<Record<string, readonly ContextRule[]>> = {
  この間: [{ from: 'このかん', to: 'このあいだ' }],
  その間: [{ from: 'そのかん', to: 'そのあいだ' }],
  上: [{ from: 'じょう', to: 'うえ', before: /一番$/ }],
  中: [
    {
      from: 'ちゅう',
      to: 'じゅう',
      before: /(?:今日|明日|今年|[一1１]日|晩|部屋|家|町|街|村|国|日本|学校|体|島)$/,
    },
  ],
  何: [
    {
      from: 'なに',
      to: 'なん',
      after: /^(?:の|で|だ|なら|月|曜|と(?:言|い[うっいわ]|おっしゃ|呼|読|書))/,
    },
  ],
  大勢: [{ from: 'たいせい', to: 'おおぜい' }],
  市場: [{ from: 'しじょう', to: 'いちば', within: /魚|野菜|果物|肉|花|買[いうっ]/ }],
  後: [
    { from: 'ご', to: 'あと', before: /^$|、$/ },
    { from: 'こう', to: 'あと' },
  ],
  方: [
    {
      from: 'ほう',
      to: 'かた',
      before: /(?:この|その|あの|どの|次の|女の|男の|別の)$/,
      after: /^(?![がへ向])/,
    },
  ],
  色: [{ from: 'しょく', to: 'いろ', before: /何$/ }],
  月: [{ from: 'つき', to: 'がつ', before: /何$/ }],
  角: [
    { from: 'かく', to: 'つの', before: /(?:牛|鹿|鬼|羊|動物)の$/ },
    { from: 'かく', to: 'かど', after: /^(?:を|に|で|の|から|まで)/ },
  ],
  三日: [{ from: 'みっか', to: 'さんにち', before: /二、$/ }],
  止める: [{ from: 'と', to: 'や', before: /(?:たばこ|タバコ|煙草|酒|仕事|会社|学校|アルバイト)を$/ }],
  空く: [
    { from: 'あ', to: 'す', before: /(?:腹|なか|電車|バス|道|店)[がはも][^がは]*$/ },
    { from: 'す', to: 'あ', before: /(?:席|部屋|時間|手|穴|椅子)[がはも][^がは]*$/ },
  ],
  辛い: [
    {
      from: 'つら',
      to: 'から',
      within: /食べ|料理|味|カレー|スープ|ラーメン|キムチ|ソース|わさび|唐辛子|辛い物/,
    },
  ],
  金: [
    {
      from: 'きん',
      to: 'かね',
      after: /^(?:を(?:払|貸|借|使|稼|返|た[めま]|貯|出)|が(?:な[いくか]|足り|かか))/,
    },
  ],
  間: [{ from: 'ま', to: 'あいだ', before: /(?:の|る|た|[長短な]い)$/, after: /^(?!が(?:あ|悪|空))/ }],
  開く: [
    {
      from: 'ひら',
      to: 'あ',
      before:
        /(?:ドア|戸|扉|窓|門|店|屋|ふた|口|目|鍵|箱|銀行|スーパー|デパート|図書館|郵便局)[がはも][^がをは]*$/,
    },
  ],
};

export function readInContext(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const rules = RULES[token.lemma ?? token.surface]?.filter(({ from }) => token.reading.startsWith(from));
  if (!rules?.length) return token;
  const before = textOf(tokens.slice(0, index)).split(SENTENCE_END).at(-1) ?? '';
  const [after = ''] = textOf(tokens.slice(index + 1)).split(SENTENCE_END);
  const rule = rules.find(
    (known) =>
      (known.before?.test(before) ?? true) &&
      (known.after?.test(after) ?? true) &&
      (known.within?.test(before + token.surface + after) ?? true),
  );
  return rule ? { ...token, reading: rule.to + token.reading.slice(rule.from.length) } : token;
}

const SENTENCE_END = /[。！？!?\n]/;

/** 十分 is "enough" by itself, and ten minutes where it is counted: 十分前, 十分かかる. */
export function splitTenMinutes(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  return tokens.flatMap((token, index): StoredJapaneseToken[] => {
    const before = textOf(tokens.slice(Math.max(0, index - 2), index));
    const after = textOf(tokens.slice(index + 1, index + 4));
    const isCounted = TEN_MINUTES.test(after) || /(?:約|歩いて|走って)$/.test(before);
    if (token.surface !== '十分' || !isCounted) return [token];
    const { start } = token;
    return [
      { surface: '十', start, reading: 'じゅう', pos: '名詞', posDetail: ['数'] },
      { surface: '分', start: start + 1, reading: 'ふん', pos: '名詞', posDetail: ['接尾', '助数詞'] },
    ];
  });
}

const TEN_MINUTES =
  /^(?:前|後|間|以|ほど|ぐらい|くらい|おき|かか|かけ|遅|待|過ぎ|たっ|経|で(?:行|着|来|でき|終|作|歩))/;

const textOf = (tokens: readonly StoredJapaneseToken[]) => tokens.map(({ surface }) => surface).join('');
