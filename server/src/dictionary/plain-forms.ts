import type { WordClass } from './word-class';

export interface PlainForm {
  form: string;
  wordClass: WordClass;
}

/**
 * The dictionary forms that an inflected text may have: 食べました is 食べる, and かって may be 買う, 勝つ or 刈る. It
 * knows the commonest endings, whose words kana leave open; for all others the analyser is asked.
 */
export function plainForms(text: string): PlainForm[] {
  if (text === 'すいません') return [{ form: 'すみません', wordClass: /\bexp\b/ }];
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

const ENDINGS: [ending: RegExp, restore: Restore][] = [
  [/(?:ます|ました|ません|ませんでした|ましょう|たい)$/, either(fromRow('i'), withRu, irregular)],
  [/(?:ない|なかった)$/, either(fromRow('a'), withRu, irregular)],
  [/(?:て|た)(?:いる|います)?$/, either(withRu, irregular)],
  [
    /っ(?:て|た)(?:いる|います)?$/,
    either(soften('うつる'), (stem) => (/[行い]$/.test(stem) ? soften('く')(stem) : [])),
  ],
  [/ん(?:で|だ)(?:いる|います)?$/, soften('むぶぬ')],
  [/い(?:て|た)(?:いる|います)?$/, soften('く')],
  [/い(?:で|だ)(?:いる|います)?$/, soften('ぐ')],
  [/し(?:て|た)(?:いる|います)?$/, soften('す')],
  [/(?:く|くて|かった|くない)$/, toAdjective],
  [/(?:な|に|だ|だった|です|でした)$/, (stem) => [{ form: stem, wordClass: NA_ADJECTIVE }]],
  [/(?:する|します|しました|して|した|しない|しています)$/, (stem) => [{ form: stem, wordClass: SURU }]],
];
