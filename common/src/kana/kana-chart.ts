/*
 * Builds the kana tables from one written-out chart when the module loads. The chart's text is
 * parsed into syllables and gaps; from these come a flat list without gaps, a grid that keeps
 * them, and a list of single kana in both scripts. The chart spells only hiragana and romaji, and
 * katakana is derived from the hiragana. The constants are evaluated in sequence, so each must
 * stay below those it reads, while the helper functions can stand at the end because function
 * declarations are hoisted.
 */
import { toKatakana } from './kana-text';

export const KANA_SCRIPTS = ['hiragana', 'katakana'] as const;

export type KanaScript = (typeof KANA_SCRIPTS)[number];

/** The parts of the kana chart. */
export type KanaChartGroup = 'basic' | 'dakuten' | 'handakuten' | 'yoon';

/**
 * The two groups added here lie outside the chart, so they have no rows in the grid.
 */
export type KanaGroup = KanaChartGroup | 'extended' | 'special';

export type KanaSyllable = {
  readonly hiragana: string;
  readonly katakana: string;
  /**
   * Not unique: じ and ぢ are both ji, ず and づ both zu, so it can't identify a syllable.
   */
  readonly romaji: string;
  readonly group: KanaChartGroup;
};

export type KanaEntry = {
  readonly kana: string;
  readonly script: KanaScript;
  /** Empty for the small tsu and the long-vowel mark, which have no sound of their own. */
  readonly romaji: string;
  readonly group: KanaGroup;
  /** The same sound in the other script. */
  readonly counterpart: string | null;
};

/** The chart as it is drawn: "-" leaves a cell empty. */
const CHART_ROWS: Readonly<Record<KanaChartGroup, readonly string[]>> = {
  basic: [
    'あ a, い i, う u, え e, お o',
    'か ka, き ki, く ku, け ke, こ ko',
    'さ sa, し shi, す su, せ se, そ so',
    'た ta, ち chi, つ tsu, て te, と to',
    'な na, に ni, ぬ nu, ね ne, の no',
    'は ha, ひ hi, ふ fu, へ he, ほ ho',
    'ま ma, み mi, む mu, め me, も mo',
    'や ya, -, ゆ yu, -, よ yo',
    'ら ra, り ri, る ru, れ re, ろ ro',
    'わ wa, -, -, -, を wo',
    'ん n, -, -, -, -',
  ],
  dakuten: [
    'が ga, ぎ gi, ぐ gu, げ ge, ご go',
    'ざ za, じ ji, ず zu, ぜ ze, ぞ zo',
    'だ da, ぢ ji, づ zu, で de, ど do',
    'ば ba, び bi, ぶ bu, べ be, ぼ bo',
  ],
  handakuten: ['ぱ pa, ぴ pi, ぷ pu, ぺ pe, ぽ po'],
  yoon: [
    'きゃ kya, きゅ kyu, きょ kyo',
    'しゃ sha, しゅ shu, しょ sho',
    'ちゃ cha, ちゅ chu, ちょ cho',
    'にゃ nya, にゅ nyu, にょ nyo',
    'ひゃ hya, ひゅ hyu, ひょ hyo',
    'みゃ mya, みゅ myu, みょ myo',
    'りゃ rya, りゅ ryu, りょ ryo',
    'ぎゃ gya, ぎゅ gyu, ぎょ gyo',
    'じゃ ja, じゅ ju, じょ jo',
    'びゃ bya, びゅ byu, びょ byo',
    'ぴゃ pya, ぴゅ pyu, ぴょ pyo',
  ],
};

/**
 * The order of these keys is also the order of the groups in the flat list made from it.
 */
const CHART: Readonly<Record<KanaChartGroup, (KanaSyllable | null)[][]>> = {
  basic: chartGroup('basic'),
  dakuten: chartGroup('dakuten'),
  handakuten: chartGroup('handakuten'),
  yoon: chartGroup('yoon'),
};

/** Every syllable of the chart, group by group and row by row. */
export const KANA_CHART: readonly KanaSyllable[] = Object.values(CHART).flatMap((rows) =>
  rows.flatMap((row) => row.flatMap((syllable) => syllable ?? [])),
);

/** The chart's rows in hiragana, with null where the chart has a gap. */
export const KANA_GRID: Readonly<Record<KanaChartGroup, readonly (readonly (string | null)[])[]>> = {
  basic: inHiragana(CHART.basic),
  dakuten: inHiragana(CHART.dakuten),
  handakuten: inHiragana(CHART.handakuten),
  yoon: inHiragana(CHART.yoon),
};

/** Sounds that only loanwords have, with their romaji. */
export const EXTENDED_KATAKANA: readonly (readonly [kana: string, romaji: string])[] = [
  ['ファ', 'fa'],
  ['フィ', 'fi'],
  ['フェ', 'fe'],
  ['フォ', 'fo'],
  ['ティ', 'ti'],
  ['ディ', 'di'],
  ['トゥ', 'tu'],
  ['ドゥ', 'du'],
  ['シェ', 'she'],
  ['ジェ', 'je'],
  ['チェ', 'che'],
  ['ウィ', 'wi'],
  ['ウェ', 'we'],
  ['ウォ', 'wo'],
  ['イェ', 'ye'],
  ['ツァ', 'tsa'],
  ['デュ', 'dyu'],
  ['ヴ', 'vu'],
  ['ヴァ', 'va'],
  ['ヴィ', 'vi'],
  ['ヴェ', 've'],
  ['ヴォ', 'vo'],
];

/**
 * A chart syllable gives two neighbouring entries that name each other, hiragana first: か with カ,
 * then カ with か. Loanword sounds and the long-vowel mark have no counterpart. The 104 syllables
 * twice, 22 loanword sounds and 3 special signs make 233 entries.
 */
export const KANA_ENTRIES: readonly KanaEntry[] = [
  ...KANA_CHART.flatMap(({ hiragana, katakana, romaji, group }): KanaEntry[] => [
    { kana: hiragana, script: 'hiragana', romaji, group, counterpart: katakana },
    { kana: katakana, script: 'katakana', romaji, group, counterpart: hiragana },
  ]),
  ...EXTENDED_KATAKANA.map(
    ([kana, romaji]): KanaEntry => ({
      kana,
      script: 'katakana',
      romaji,
      group: 'extended',
      counterpart: null,
    }),
  ),
  { kana: 'っ', script: 'hiragana', romaji: '', group: 'special', counterpart: 'ッ' },
  { kana: 'ッ', script: 'katakana', romaji: '', group: 'special', counterpart: 'っ' },
  { kana: 'ー', script: 'katakana', romaji: '', group: 'special', counterpart: null },
];

function chartGroup(group: KanaChartGroup): (KanaSyllable | null)[][] {
  return CHART_ROWS[group].map((row) =>
    row.split(', ').map((cell) => {
      // 'か ka' gives か and ka, while '-' has no space to split at, so its romaji is undefined and
      // the cell becomes null. The separators must be exact: without the space after a comma, two
      // cells would be read as one.
      const [hiragana = '', romaji] = cell.split(' ');
      return romaji ? { hiragana, katakana: toKatakana(hiragana), romaji, group } : null;
    }),
  );
}

/**
 * Gaps stay as null so that each kana keeps its column: the や row becomes や, null, ゆ, null, よ.
 */
function inHiragana(rows: readonly (readonly (KanaSyllable | null)[])[]): (string | null)[][] {
  return rows.map((row) => row.map((syllable) => syllable?.hiragana ?? null));
}
