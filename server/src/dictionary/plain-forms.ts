import type { WordClass } from './word-class';

export interface PlainForm {
  form: string;
  wordClass: WordClass;
  /** How many words were taken off its end: 話せた is a form of 話せる, and that of 話す. */
  depth: number;
}

/**
 * The dictionary forms that an inflected text may have: 食べました is 食べる, and かって may be 買う, 勝つ or 刈る. Endings
 * stand on words with endings of their own, as in 食べさせられたら, so what is left is read again. Not all are words.
 */
export function plainForms(text: string): PlainForm[] {
  if (text === 'すいません') return [{ form: 'すみません', wordClass: /\bexp\b/, depth: 0 }];
  const found = new Map<string, PlainForm>();
  const seen = new Set<string>();
  const read = (piece: string, shape: Shape, depth: number): void => {
    const word = WORDS[shape];
    if (piece === '' || seen.has(shape + piece) || (word && !word.end.test(piece))) return;
    seen.add(shape + piece);
    // いい borrows its other forms.
    if (piece === 'よい' && shape === 'adjective') read('いい', shape, depth);
    if (word && piece !== text) found.set(shape + piece, { form: piece, wordClass: word.wordClass, depth });
    for (const [endings, before, instead = ''] of ENDINGS[shape] ?? []) {
      for (const ending of endings) {
        const rest = piece.slice(0, piece.length - ending.length) + instead;
        if (piece.endsWith(ending)) read(rest, before, word && before !== 'noun' ? depth + 1 : depth);
      }
    }
    for (const [verb, verbShape] of VERBS[shape]?.(piece) ?? []) read(verb, verbShape, depth);
  };
  read(text, 'text', 0);
  for (const word of BEHIND_SENTENCES) {
    if (text.endsWith(word)) read(text.slice(0, -word.length), 'sentence', 1);
  }
  return [...found.values()].sort((a, b) => a.depth - b.depth);
}

/** What a piece of text is: a word in its dictionary form, or what an ending stands on. */
type Shape = Word | 'text' | 'sentence' | 'て' | 'た' | Stem;

type Word = 'v1' | 'v5' | 'vk' | 'vs' | 'noun' | 'adjective' | 'na';

/** 話さ(ない), 話さ(れる), 話し(ます), 話せ(ば), 話そ(う), and of the other verbs what よう, ろ and られる stand on. */
type Stem = 'ない' | 'れる' | 'される' | 'られる' | 'ます' | 'ば' | 'う' | 'よう';

const WORDS: Partial<Record<Shape, { end: RegExp; wordClass: WordClass }>> = {
  v1: { end: /.る$/, wordClass: /\bv1/ },
  v5: { end: /.[うくぐすつぬぶむる]$/, wordClass: /\bv5/ },
  vk: { end: /(?:来|く)る$/, wordClass: /\bvk\b/ },
  vs: { end: /する$/, wordClass: /\bvs-/ },
  noun: { end: /./, wordClass: /\bvs\b(?!-)/ },
  adjective: { end: /.い$/, wordClass: /\badj-ix?\b/ },
  na: { end: /./, wordClass: /\badj-na\b/ },
};

type Ending = [endings: readonly string[], before: Shape, instead?: string];

const on = (endings: string, before: Shape, instead?: string): Ending => [
  endings.split(' '),
  before,
  instead,
];

/** What is nothing but that. */
const is = (shape: Shape): Ending => [[''], shape];

/** Words by themselves, unlike what inflects a verb. */
const BEHIND_SENTENCES =
  'よ ね よね か の わ し が けど から ので のに と なら です でした でしょう だろう んです のです な'.split(
    ' ',
  );

const ENDINGS: Partial<Record<Shape, readonly Ending[]>> = {
  text: [
    is('sentence'),
    on('ながら に なさい つつ 方', 'ます'),
    is('て'),
    on(
      'から も は わ ね よ くれ ください 下さい もいい もいいです もいいですか はいけない はいけません はだめ',
      'て',
    ),
    on('ちゃ ちゃだめ ちゃいけない', 'て', 'て'),
    on('じゃ じゃだめ じゃいけない', 'て', 'で'),
    on('り ら らいい らいいですか ばかり ばかりです まま ほうがいい 方がいい ことがある ことがない', 'た'),
    on('ず ずに ないで ないでください ないで下さい なきゃ なくちゃ', 'ない'),
    on('せず せずに', 'vs', 'する'),
    on('ければ く さ', 'adjective', 'い'),
    on('くありません くありませんでした', 'adjective', 'い'),
    on('れば', 'sentence', 'る'),
    on('ば', 'ば'),
    is('ば'),
    on('う', 'う'),
    on('よう ろ', 'よう'),
    on('来い', 'vk', '来る'),
    on('こい', 'vk', 'くる'),
    on('な に で だ だったら でも さ', 'na'),
    on('ではありません ではありませんでした じゃありません じゃありませんでした', 'na'),
  ],
  sentence: [
    is('た'),
    is('v1'),
    is('v5'),
    is('vk'),
    is('vs'),
    is('adjective'),
    is('na'),
    on('ます ました まして ましたら ません ませんでした ましょう ましょ', 'ます'),
  ],
  て: [on('くて', 'adjective', 'い'), on('で', 'na')],
  た: [on('かった', 'adjective', 'い'), on('だった', 'na')],
  v1: [
    on('る いる みる 見る くれる あげる', 'て'),
    on('すぎる 過ぎる はじめる 始める つづける 続ける', 'ます'),
    on('すぎる 過ぎる', 'adjective', 'い'),
    on('すぎる 過ぎる', 'na'),
    on('れる せる', 'れる'),
    on('される', 'される'),
    on('られる させる れる', 'られる'),
    on('る', 'ば'),
    on('できる 出来る', 'vs', 'する'),
  ],
  v5: [
    on('ある おく しまう いく 行く く もらう いただく 頂く やる おる くださる いらっしゃる', 'て'),
    on('ちゃう ちまう とく', 'て', 'て'),
    on('じゃう じまう どく', 'て', 'で'),
    on('たがる おわる 終わる だす 出す', 'ます'),
    on('くなる', 'adjective', 'い'),
    on('になる', 'na'),
  ],
  vk: [on('くる 来る', 'て')],
  vs: [on('する', 'noun'), on('りする', 'た'), on('くする', 'adjective', 'い'), on('にする', 'na')],
  adjective: [
    on('たい やすい にくい づらい', 'ます'),
    on('ない', 'ない'),
    on('くない', 'adjective', 'い'),
    on('ではない じゃない', 'na'),
    on('ほしい 欲しい', 'て'),
  ],
  na: [on('そう', 'ます'), on('そう', 'adjective', 'い'), on('そう', 'na')],
};

/** The column of the kana table in which a godan verb ends, by the row of its stem. */
const ROWS = {
  a: 'わかがさたなばまら',
  i: 'いきぎしちにびみり',
  u: 'うくぐすつぬぶむる',
  e: 'えけげせてねべめれ',
  o: 'おこごそとのぼもろ',
};

type Restore = (stem: string) => [verb: string, shape: Word][];

const godan =
  (row: keyof typeof ROWS): Restore =>
  (stem) => {
    const column = ROWS[row].indexOf(stem.slice(-1));
    return column < 0 ? [] : [[stem.slice(0, -1) + ROWS.u[column], 'v5']];
  };

/** 来 is 来る, and き or こ くる; し is する, alone or behind a noun. */
const others =
  (come: 'き' | 'こ'): Restore =>
  (stem) => {
    const verbs: ReturnType<Restore> = [[`${stem}る`, 'v1']];
    if (stem.endsWith('来')) verbs.push([`${stem}る`, 'vk']);
    if (/^.$|[てで].$/.test(stem) && stem.endsWith(come)) verbs.push([`${stem.slice(0, -1)}くる`, 'vk']);
    if (stem.endsWith('し')) verbs.push([`${stem.slice(0, -1)}する`, 'vs']);
    return verbs;
  };

const either =
  (...restores: Restore[]): Restore =>
  (stem) =>
    restores.flatMap((restore) => restore(stem));

/** What て makes of a godan verb's end. */
const SOFTENED: [end: RegExp, ends: string][] = [
  [/って$/, 'うつる'],
  [/(?<=[行い])って$/, 'く'],
  [/んで$/, 'むぶぬ'],
  [/いて$/, 'く'],
  [/いで$/, 'ぐ'],
  [/して$/, 'す'],
];

const fromTe: Restore = (text) => [
  ...SOFTENED.flatMap(([end, ends]) =>
    end.test(text) ? Array.from(ends, (last): [string, Word] => [text.replace(end, last), 'v5']) : [],
  ),
  ...(text.endsWith('て') ? others('き')(text.slice(0, -1)) : []),
];

const VERBS: Partial<Record<Shape, Restore>> = {
  て: fromTe,
  た: (text) => (/[ただ]$/.test(text) ? fromTe(text.slice(0, -1) + (text.endsWith('た') ? 'て' : 'で')) : []),
  ます: either(godan('i'), others('き'), (stem) =>
    /[さゃ仰]い$/.test(stem) ? [[`${stem.slice(0, -1)}る`, 'v5']] : [],
  ),
  ない: either(godan('a'), others('こ')),
  れる: either(godan('a'), (stem) => (stem.endsWith('さ') ? [[`${stem.slice(0, -1)}する`, 'vs']] : [])),
  される: godan('a'),
  ば: godan('e'),
  う: godan('o'),
  られる: (stem) => others('こ')(stem).filter(([, shape]) => shape !== 'vs'),
  よう: others('こ'),
};
