import { hasKanji, toHiragana } from '@wendle/common';
import type { IpadicFeatures, ViterbiLattice, ViterbiNode } from 'kuromoji';
import type { Analyser } from './analyser-words';
import type { KanaWord, KanaWords } from './kana-words';
import { isUnlikely } from './sounds-in-context';
import { findVerbsInKanji } from './verbs-in-kanji';

/** A word found in a text. */
export interface FoundWord {
  /** As the text has it. */
  kana: string;
  /** In its usual spelling. */
  features: IpadicFeatures;
}

/**
 * The likeliest row of words in a text, found as the analyser always does it, with the words that learners know beside
 * its own. Blanks stand between words at these places, and no word reaches over them.
 */
export function findKanaWords(
  analyser: Analyser,
  words: KanaWords,
  text: string,
  blanks: ReadonlySet<number>,
): FoundWord[] {
  const lattice = analyser.getLattice(text) as Lattice;
  const ends = findEnds(text, blanks);
  const costOfMistake = (start: number, end: number, word = text.slice(start, end)): number => {
    const before = `${text.charAt(start - 1)}${blanks.has(start) ? ' ' : ''}`;
    const after = `${blanks.has(end) ? ' ' : ''}${text.slice(end, end + 3)}`;
    return isUnlikely(before, word, after) ? COST_OF_MISTAKE : 0;
  };
  const verbs = findVerbsInKanji(analyser, text, blanks);
  const known = lattice.nodes_end_at.flatMap((nodes) => nodes ?? []);
  const cut = known.flatMap((node) => cutAtBlank(node, ends));
  for (const node of cut) lattice.append(node);
  for (const node of [...known, ...cut]) {
    const { start_pos, length, surface_form: kana, left_id: leftId, type } = node;
    const start = start_pos - 1;
    const end = start + length;
    if (end > (ends[start] ?? end)) node.cost += COST_OF_BLANK;
    if (verbs.has(Number(node.name), start)) continue;
    const [word] = type === 'KNOWN' ? toFound(node, analyser) : [];
    if (verbs.areCutBy({ start, end, pos: word?.features.pos })) node.cost += COST_OF_CUT_VERB;
    if (!/^[ぁ-ゖ]/.test(kana)) continue;
    if (words.isRare(leftId)) node.cost += COST_OF_RARE;
    if (type === 'UNKNOWN') node.cost += COST_OF_UNKNOWN * (length + 5);
    node.cost += costOfMistake(start, end);
    // It knows more verbs than learners do: くるまです has no くるむ.
    if (word && isBeforeToBe(text, start, end) && !canBe(word.features, text.slice(end)))
      node.cost += COST_OF_MISTAKE;
  }
  for (const [start, last = text.length] of ends.entries()) {
    // Some write 六 じ.
    const isCounted = /[\d０-９一二三四五六七八九十百千万]/.test(text.charAt(start - 1));
    const isApart = start === 0 || (blanks.has(start) && !isCounted);
    for (let end = start + 1; end <= Math.min(last, start + words.longest); end++) {
      const kana = text.slice(start, end);
      // クラス is no 暮らす, but パンや a bakery.
      const sounding = /^[ァ-ー]+$/.test(kana) ? [] : words.bySound.get(toHiragana(kana));
      for (const word of sounding ?? []) {
        const { surface_form: written, basic_form: base, pos, pos_detail_1: detail } = word.features;
        const isLoose = detail === '接尾' && hasKanji(written) && isApart;
        // でパート is no デパート, and はソン no 破損.
        const isMixed = /[ァ-ヺ]/.test(kana) && (!hasKanji(written) || /[ぁ-ゖ][ァ-ヺ]/.test(kana));
        if (isLoose || isMixed || !canPrecede(word, text.slice(end))) continue;
        if (isBeforeToBe(text, start, end) && !canBe(word.features, text.slice(end))) continue;
        const cost =
          word.cost +
          costOfMistake(start, end, written === kana ? kana : `${kana}/${base}`) +
          (verbs.areCutBy({ start, end, pos }) ? COST_OF_CUT_VERB : 0);
        lattice.append(toNode({ ...word, cost }, kana, start));
      }
    }
  }
  return analyser.viterbi_searcher.search(lattice).flatMap((node: Node) => toFound(node, analyser));
}

type Node = ViterbiNode & { word?: KanaWord };
type Lattice = ViterbiLattice & { nodes_end_at: readonly (readonly Node[] | undefined)[] };

const COST_OF_BLANK = 100_000;
const COST_OF_MISTAKE = 15_000;
const COST_OF_RARE = 5000;
const COST_OF_CUT_VERB = 3000;
const COST_OF_UNKNOWN = 2000;

/** What the analyser doesn't know reaches to the end of all kana, over all blanks: here also to the next one alone. */
function cutAtBlank(node: Node, ends: readonly number[]): Node[] {
  const start = node.start_pos - 1;
  const length = (ends[start] ?? start) - start;
  const isLong = node.type === 'UNKNOWN' && length < node.length;
  return isLong ? [{ ...node, length, surface_form: node.surface_form.slice(0, length) }] : [];
}

/** How far a word can reach that begins at each place. */
function findEnds(text: string, blanks: ReadonlySet<number>): number[] {
  const ends: number[] = [];
  let end = text.length;
  for (let start = text.length - 1; start >= 0; start--) {
    ends[start] = end;
    if (blanks.has(start)) end = start;
  }
  return ends;
}

/** かいた is written, and かいたい what one wants to buy; うちに is home, unless somebody goes to hit. */
function canPrecede({ features }: KanaWord, after: string): boolean {
  const { pos_detail_1: detail, conjugated_type: type, conjugated_form: form } = features;
  // 読んだり書いたり has no 理解.
  if (detail === 'サ変接続') return !after.startsWith('たり');
  // ほしがる, but the stars of ほしです.
  if (form === 'ガル接続') return /^(?:が[らりるっ]|そ(?:う|です|$)|さ|げ|す)/.test(after);
  // 置いて, but 泳いで.
  if (form === '連用タ接続') return (/[ガナバマ]行/.test(type) ? /^[でだじ]/ : /^[てたち]/).test(after);
  if (!/^[五一]段/.test(type) || !/^(?:連用形|未然形|仮定形|命令)/.test(form)) return true;
  const isOtherStem =
    /^五段・(?!サ)/.test(type) && form === '連用形' && /^(?:て|た(?![いくかがけ]))/.test(after);
  return !isOtherStem && !NOUN_ENDS.test(after);
}

/** Whether です follows, or ん and です. 読んですぐ has none, and お待ちです is a verb. */
const isBeforeToBe = (text: string, start: number, end: number): boolean =>
  text.charAt(start - 1) !== 'お' && /^[んずうぬ]?(?:です(?!ぐ)|でした|じゃあり)/.test(text.slice(end));

/** No verb stands there, unless it is 見るんです: みずでした is no 見ず. */
const canBe = ({ pos, conjugated_form: form }: IpadicFeatures, after: string): boolean =>
  pos !== '動詞' || (form === '基本形' && /^[んずうぬ]/.test(after));

/** What stands behind nouns, unless it is 書きながら, 書きはじめる, 書きにくい or 書きに行く. */
const NOUN_ENDS =
  /^(?:を|で|じゃ(?:あり|な)|もの|が(?![なち])|は(?!じ)|に(?!く|.*(?:[行来帰出]|い[かきくけこっ]|[きく][たてまる]|かえ|でか)))/;

function toNode(word: KanaWord, kana: string, start: number): Node {
  const { cost, leftId, rightId } = word;
  const place = { start_pos: start + 1, length: kana.length, surface_form: kana };
  const unsearched = { shortest_cost: Number.MAX_VALUE } as Pick<Node, 'prev' | 'shortest_cost'>;
  return { name: '', type: 'KNOWN', cost, left_id: leftId, right_id: rightId, ...place, ...unsearched, word };
}

function toFound({ word, name, type, surface_form: kana }: Node, analyser: Analyser): FoundWord[] {
  if (!word) {
    const infos = type === 'KNOWN' ? analyser.token_info_dictionary : analyser.unknown_dictionary;
    const [, ...features] = infos.getFeatures(name).split(',');
    return [{ kana, features: analyser.formatter.formatEntry(Number(name), 0, type, [kana, ...features]) }];
  }
  const { features, counter } = word;
  if (!counter) return [{ kana, features }];
  const end = features.reading?.length ?? 0;
  return [
    { kana: kana.slice(0, end), features },
    { kana: kana.slice(end), features: counter },
  ];
}
