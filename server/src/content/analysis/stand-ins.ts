import { findFigure } from './figures';
import { writeNumber } from './numbers';

/** A piece of a text, and the one character that the analyser reads in its place. */
export interface StandIn {
  written: string;
  character: string;
  /** How people read it, where the analyser can't know. */
  reading?: string;
  /** A word begins with it that the analyser doesn't know, and ends as the one of the character does. */
  isStem?: boolean;
}

/** The analyser skips what follows two emoji, ends at half of one, and takes 1,200 for a list and ｶﾞ for a name. */
export function toStandIns(text: string): StandIn[] {
  const plain = text.replace(/[！-～￥−‐]/g, toHalfWidth);
  const pieces: StandIn[] = [];
  for (let start = 0; start < text.length; ) {
    const piece = isLetter(text, start)
      ? findStem(text, start)
      : (findFigure(plain, start) ?? findSign(text, start));
    const written = text.slice(start, start + (piece?.length ?? 1));
    pieces.push({ character: written, ...piece, written });
    start += written.length;
  }
  return pieces;
}

/** Nearly all signs of a text. Only a mark behind it, as in か\u3099, makes another sign of one. */
const LETTER = /[ぁ-んァ-ヺー一-龠々、。](?![\u3099\u309A])/y;

function isLetter(text: string, start: number): boolean {
  LETTER.lastIndex = start;
  return LETTER.test(text);
}

const WIDTHS_APART = 0xfee0;

const toHalfWidth = (sign: string) =>
  ({ '￥': '¥', '−': '-', '‐': '-' })[sign] ?? String.fromCharCode(sign.charCodeAt(0) - WIDTHS_APART);
const toFullWidth = (sign: string) => String.fromCharCode(sign.charCodeAt(0) + WIDTHS_APART);

/** Drawn with signs, as (^_^) and m(_ _)m. Nobody says its letters. */
export const FACE =
  /[ヽヾ\\m]?[(（](?=[^()（）]*[´｀`^∀ω▽Дд≧≦°ﾟ_;])(?:(?![A-Za-z]{2})[^()（）\p{Script=Han}ぁ-ヴ\p{N}\n]){2,12}[)）][ノﾉ／/m]?/u;

const SIGNS: readonly [form: RegExp, standIn: (sign: string) => string, reading?: string][] = [
  [FACE, () => '☆'],
  [/(?<=[\p{Script=Han}ぁ-ヿ。！？!?])[wｗ]+(?![a-zａ-ｚ])/u, () => '☆', 'わら'],
  [
    /\p{Regional_Indicator}{2}|\p{Extended_Pictographic}(?:\p{Emoji_Modifier}|\uFE0F|\u200D\p{Extended_Pictographic})*/u,
    () => '☆',
  ],
  [/[ｦ-ﾝ][ﾞﾟ]?|[か-ヿ][\u3099\u309A]|[①-⑨]/u, (kana) => kana.normalize('NFKC')],
  [/[1-9１-９](?=つ)/u, (digit) => writeNumber(Number(digit.normalize('NFKC')))],
  [/m²/u, () => '㎡'],
  [/½/u, () => '1', 'にぶんのいち'],
  [/𠮟/u, () => '叱'],
  [/𠮷/u, () => '吉'],
  [/[~～]/u, () => '〜'],
  [/[!-/:-@[-`{|}]/u, toFullWidth],
  [/[\0\p{Surrogate}\u{10000}-\u{10FFFF}]/u, () => '〓'],
];

const STICKY_SIGNS = SIGNS.map(([form, ...rest]) => [new RegExp(form, 'uy'), ...rest] as const);

function findSign(text: string, start: number): (Omit<StandIn, 'written'> & { length: number }) | null {
  for (const [form, standIn, reading] of STICKY_SIGNS) {
    form.lastIndex = start;
    const [sign] = form.exec(text) ?? [];
    if (sign) return { length: sign.length, character: standIn(sign).charAt(0), ...(reading && { reading }) };
  }
  return null;
}

/** What the analyser lacks, by a word that ends alike: ググる as 送る, キレる as 見る, エモい as 高い, 点ける as 付ける. */
const STEMS: readonly [character: string, stems: string, endings: string][] = [
  [
    '送',
    'ググ|バズ|サボ|ミス|メモ|パク|トラブ|ディス|コピ|テンパ|ダブ|ビビ|ハマ|イジ|スス',
    'る|り(?:ま|た[いく]|そ|な)|ら(?:な|れ|せ|ず)|れ[るばなたま]|ろう|っ(?:た|ちゃ)',
  ],
  ['送', 'ググ|バズ|サボ|パク|トラブ|ディス|コピ|テンパ|ダブ|ビビ|ハマ|イジ|スス', 'って'],
  // メモって何 asks what a note is.
  ['送', 'ミス|メモ', 'って(?!何|誰|い[うっいわ]|言|呼|こと|書|ど)'],
  ['見', 'キレ|モテ|ウケ|バレ|ボケ|ズレ|コケ', 'る|た(?!ち)|て|ま[すしせ]|な[いかく]|ちゃ|そう|られ'],
  [
    '高',
    'エモ|キモ|ウザ|ダサ|ヤバ|グロ|チャラ|ムズ|ハズ|ウマ|デカ|スゴ|コワ|ズル|キツ|ユル|エグ|ショボ|セコ|ダル',
    'い(?![るまた]|な[いか])|く(?:な|て|は)|かっ|けれ|すぎ|そう',
  ],
  ['付', '点', 'け(?!ど)'],
  // 記録って asks about records.
  ['撮', '録', '[らりるれろっ]'],
  ['叶', '敵', 'わな|う(?!ち)|いま'],
];
const STICKY_STEMS = STEMS.map(
  ([character, stems, endings]) =>
    [
      character,
      new RegExp(`(?<!${stems.length > 1 ? '[ァ-ヺー]' : '[一-龠々\\d]'})(?:${stems})(?=${endings})`, 'y'),
    ] as const,
);

function findStem(text: string, start: number): (Omit<StandIn, 'written'> & { length: number }) | null {
  if (!/[ァ-ヺ点録敵]/.test(text.charAt(start))) return null;
  for (const [character, form] of STICKY_STEMS) {
    form.lastIndex = start;
    const [stem] = form.exec(text) ?? [];
    if (stem) return { length: stem.length, character, isStem: true };
  }
  return null;
}
