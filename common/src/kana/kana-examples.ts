import { PRIMARY_LANGUAGE_CODES, type PrimaryLanguageCode } from '../languages';
import { KANA_ENTRIES } from './kana-chart';
import { KANA_EXAMPLE_ROWS } from './kana-example-rows';

/** A word that shows a kana at work, with its meaning in every language. */
export type KanaCuratedExample = {
  readonly word: string;
  readonly reading: string;
} & Readonly<Record<PrimaryLanguageCode, string>>;

/** Up to three words for every kana, in the kana's own order. */
export const KANA_CURATED_EXAMPLES: ReadonlyMap<string, readonly KanaCuratedExample[]> = readExamples();

/** More words for kana that the dictionary's words rarely hold. */
export const KANA_SUPPLEMENTARY_EXAMPLES: ReadonlyMap<string, readonly string[]> = new Map([
  ['ヌ', ['ヌードル', 'カヌー', 'マドレーヌ']],
  ['ゾ', ['ゾーン', 'リゾート', 'オゾン']],
  ['キョ', ['キョロキョロ']],
  ['にゃ', ['にゃー']],
  ['ニャ', ['コニャック']],
  ['ヒュ', ['ヒューズ', 'ヒューマン']],
  ['ミャ', ['ミャンマー']],
  ['リュ', ['リュックサック', 'ボリューム', 'トリュフ']],
  ['ギョ', ['餃子']],
  ['ジョ', ['ジョギング', 'ジョーク', 'バージョン']],
  ['びゃ', ['何百']],
  ['トゥ', ['タトゥー']],
  ['ドゥ', ['ヒンドゥー']],
  ['シェ', ['シェフ', 'シェア', 'シェルター']],
  ['ウィ', ['ウィンドウ', 'ハロウィン', 'ウィークエンド']],
  ['ウォ', ['ウォッカ', 'ストップウォッチ', 'ファイアウォール']],
  ['ツァ', ['モーツァルト']],
  ['デュ', ['デュエット', 'デュオ', 'プロデューサー']],
  ['ヴァ', ['ヴァンパイア', 'ヴァイオリニスト']],
  ['ヴィ', ['ヴィンテージ']],
  ['ヴェ', ['ベートーヴェン']],
]);

/** No everyday word holds these. */
export const KANA_PAGES_WITHOUT_EXAMPLES: ReadonlySet<string> = new Set(
  'ヲ ヂ ヅ ニョ ヒャ ひゅ ヒョ みゅ ミョ リャ リョ ビャ びゅ ビョ ピョ ぴゃ ピャ ぴゅ イェ ヴ ヴォ'.split(
    ' ',
  ),
);

/** Null for a text that is no kana. */
export function kanaCuratedExamples(kana: string): readonly KanaCuratedExample[] | null {
  return KANA_CURATED_EXAMPLES.get(kana) ?? null;
}

function readExamples(): Map<string, KanaCuratedExample[]> {
  const examples = new Map<string, KanaCuratedExample[]>(KANA_ENTRIES.map(({ kana }) => [kana, []]));
  let current: KanaCuratedExample[] = [];
  for (const line of KANA_EXAMPLE_ROWS.trim().split('\n')) {
    const [word = '', reading, ...meanings] = line.split(' | ');
    if (reading === undefined) {
      current = examples.get(word) ?? [];
    } else {
      const texts = PRIMARY_LANGUAGE_CODES.map((language, index) => [
        language,
        meanings[index] ?? meanings[0],
      ]);
      current.push({ word, reading, ...(Object.fromEntries(texts) as Record<PrimaryLanguageCode, string>) });
    }
  }
  return examples;
}
