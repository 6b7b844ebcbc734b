import type { WordClass } from './word-class';

export interface PlainForm {
  form: string;
  wordClass: WordClass;
}

/** The dictionary forms that an inflected text may have: 食べました is 食べる, and 飲んで may be 飲む, 飲ぶ or 飲ぬ. */
export function plainForms(text: string): PlainForm[] {
  return ENDINGS.flatMap(([ending, restore]) => {
    const stem = text.replace(ending, '');
    return stem === text || stem === '' ? [] : restore(stem);
  }).filter(({ form }) => form !== text);
}

type Restore = (stem: string) => PlainForm[];

const GODAN: WordClass = /\bv5/;
const ICHIDAN: WordClass = /\bv1\b/;
const SURU: WordClass = /\bvs/;
const ADJECTIVE: WordClass = /\badj-ix?\b/;
const NA_ADJECTIVE: WordClass = /\badj-na\b/;

/** The column of the kana table in which a godan verb ends, by the row of its stem. */
const ROWS = {
  a: 'わかがさたなばまら',
  i: 'いきぎしちにびみり',
  e: 'えけげせてねべめれ',
  o: 'おこごそとのぼもろ',
  u: 'うくぐすつぬぶむる',
};

const fromRow =
  (row: keyof typeof ROWS): Restore =>
  (stem) => {
    const column = ROWS[row].indexOf(stem.slice(-1));
    return column < 0 ? [] : [{ form: stem.slice(0, -1) + ROWS.u[column], wordClass: GODAN }];
  };

const withRu: Restore = (stem) => [{ form: `${stem}る`, wordClass: ICHIDAN }];

/** 来 and き, こ are 来る and くる; し is する, alone or behind a noun. */
const irregular: Restore = (stem) => [
  ...(/来$/.test(stem) ? [{ form: `${stem}る`, wordClass: /\bvk\b/ }] : []),
  ...(/^[きこ]$/.test(stem) ? [{ form: 'くる', wordClass: /\bvk\b/ }] : []),
  ...(stem === 'し' ? [{ form: 'する', wordClass: SURU }] : []),
  ...(/.し$/.test(stem) ? [{ form: stem.slice(0, -1), wordClass: SURU }] : []),
];

const either =
  (...restores: Restore[]): Restore =>
  (stem) =>
    restores.flatMap((restore) => restore(stem));

const toAdjective: Restore = (stem) => [{ form: `${stem}い`, wordClass: ADJECTIVE }];

/** What て and た make of a godan verb's end. */
const soften =
  (ends: string): Restore =>
  (stem) =>
    Array.from(ends, (end) => ({ form: stem + end, wordClass: GODAN }));

const BEHIND_TE =
  '(?:いる|いた|いて|います|いました|いない|いません|る|ます|ください|下さい|から|も|は|みる|みます|しまう|しまった)?';
const POLITE =
  /(?:ます|ました|ません|ませんでした|ましょう|まして|たい|たくない|たかった|たいです|ながら|なさい|すぎる|すぎた|やすい|にくい|に行く)$/;
const NEGATIVE =
  /(?:ない|なかった|なくて|ないで|なければ|なきゃ|ずに|ず|ないです|なかったです|れる|れた|れます|せる|せた|せます)$/;

const ENDINGS: [ending: RegExp, restore: Restore][] = [
  [POLITE, either(fromRow('i'), withRu, irregular)],
  [NEGATIVE, either(fromRow('a'), withRu, irregular)],
  [/(?:られる|られた|られます|られない|させる|させた|させます)$/, either(withRu, irregular)],
  [/ば$/, fromRow('e')],
  [/れば$/, either(withRu, (stem) => (stem.endsWith('け') ? toAdjective(stem.slice(0, -1)) : []))],
  [/う$/, fromRow('o')],
  [/よう$/, either(withRu, irregular)],
  [new RegExp(`(?:て${BEHIND_TE}|た|たら|たり|ちゃう|ちゃった)$`), either(withRu, irregular)],
  [
    new RegExp(`っ(?:て${BEHIND_TE}|た|たら|たり)$`),
    either(soften('うつる'), (stem) => (/[行い]$/.test(stem) ? soften('く')(stem) : [])),
  ],
  [new RegExp(`ん(?:で${BEHIND_TE}|だ|だら|だり)$`), soften('むぶぬ')],
  [new RegExp(`い(?:て${BEHIND_TE}|た|たら|たり)$`), soften('く')],
  [new RegExp(`い(?:で${BEHIND_TE}|だ|だら|だり)$`), soften('ぐ')],
  [new RegExp(`し(?:て${BEHIND_TE}|た|たら|たり)$`), soften('す')],
  [/(?:く|くて|かった|くない|くなかった|くなる|くなった|かったです|くないです|さ|そう|すぎる)$/, toAdjective],
  [/(?:い)?です$/, (stem) => [...toAdjective(stem), { form: stem, wordClass: NA_ADJECTIVE }]],
  [/(?:な|に|だ|だった|で|でした|じゃない)$/, (stem) => [{ form: stem, wordClass: NA_ADJECTIVE }]],
  [/(?:する|します|しました|して|した|しない|しています)$/, (stem) => [{ form: stem, wordClass: SURU }]],
];
