import { hasKanji, toHiragana } from '@wendle/common';
import type { IpadicFeatures, ViterbiLattice, ViterbiNode } from 'kuromoji';
import { endingsOf } from '../keep-verbs';
import type { Analyser } from './analyser-words';
import type { KanaWord, KanaWords } from './kana-words';
import { isUnlikely } from './unlikely-sounds';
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
  lattice = findPossible(analyser, text),
): { words: FoundWord[]; cost: number } {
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
    const features = type === 'KNOWN' ? featuresOf(node.name, type, analyser) : undefined;
    if (verbs.areCutBy({ start, end, pos: features?.pos })) node.cost += COST_OF_CUT_VERB;
    if (!/^[ぁ-ゖ]/.test(kana)) continue;
    if (words.isRare(leftId)) node.cost += COST_OF_RARE;
    if (type === 'UNKNOWN') node.cost += COST_OF_UNKNOWN * (length + 5);
    node.cost += costOfMistake(start, end);
    // It knows more verbs than learners do: くるまです has no くるむ.
    // うみで is the sea, and nothing that is born; but おわかりになる understands.
    const isOtherForm =
      features?.pos === '動詞' &&
      length < 3 &&
      text.charAt(start - 1) !== 'お' &&
      !canPrecede(features, text.slice(end));
    const isNoVerb = features && isBeforeToBe(text, start, end) && !canBe(features, text.slice(end));
    if (isOtherForm || isNoVerb) node.cost += COST_OF_MISTAKE;
  }
  const sounds = toHiragana(text);
  for (const [start, last = text.length] of ends.entries()) {
    // Some write 六 じ.
    const isCounted = /[\d０-９一二三四五六七八九十百千万]/.test(text.charAt(start - 1));
    const isApart = start === 0 || (blanks.has(start) && !isCounted);
    for (let end = start + 1; end <= Math.min(last, start + words.longest); end++) {
      const sounding = words.bySound.get(sounds.slice(start, end));
      if (!sounding) continue;
      const kana = text.slice(start, end);
      // クラス is no 暮らす, but パンや a bakery.
      if (/^[ァ-ー]+$/.test(kana)) continue;
      for (const word of sounding) {
        const { surface_form: written, basic_form: base, pos, pos_detail_1: detail } = word.features;
        const isLoose = detail === '接尾' && hasKanji(written) && isApart;
        // パンや is パン屋; but ノートかして melts nothing, and ケイさん counts nothing.
        const [foreign = ''] = /^[ァ-ー]*/.exec(kana) ?? [];
        const isMixed = /[ァ-ヺ]/.test(kana) && (foreign === '' || !written.startsWith(foreign));
        if (isLoose || isMixed || !canPrecede(word.features, text.slice(end))) continue;
        if (isBeforeToBe(text, start, end) && !canBe(word.features, text.slice(end))) continue;
        const cost =
          word.cost -
          (isBeforeShortEnding(word.features, text.slice(end)) ? COST_OF_OTHERS : 0) +
          costOfMistake(start, end, written === kana ? kana : `${kana}/${base}`) +
          (verbs.areCutBy({ start, end, pos }) ? COST_OF_CUT_VERB : 0);
        lattice.append(toNode({ ...word, cost }, kana, start));
      }
    }
  }
  const { path, cost } = search(analyser, lattice);
  return { words: path.flatMap((node) => toFound(node, analyser)), cost };
}

/** All that the analyser by itself could find in a text. */
export const findPossible = (analyser: Analyser, text: string): Lattice =>
  analyser.getLattice(text) as Lattice;

/** How unlikely the likeliest of it is. */
export const costOf = (analyser: Analyser, lattice: Lattice): number => search(analyser, lattice).cost;

function search(analyser: Analyser, lattice: Lattice): { path: readonly Node[]; cost: number } {
  const path: readonly Node[] = analyser.viterbi_searcher.search(lattice);
  return { path, cost: lattice.nodes_end_at.at(-1)?.[0]?.shortest_cost ?? 0 };
}

type Node = ViterbiNode & { word?: KanaWord };
type Lattice = ViterbiLattice & { nodes_end_at: readonly (readonly Node[] | undefined)[] };

/** かっといて buys beforehand, and has no かっと. */
const COST_OF_OTHERS = 4000;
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
function canPrecede(
  { pos_detail_1: detail, conjugated_type: type, conjugated_form: form }: IpadicFeatures,
  after: string,
): boolean {
  // 読んだり書いたり has no 理解.
  if (detail === 'サ変接続') return !after.startsWith('たり');
  // ほしがる, but the stars of ほしです.
  if (form === 'ガル接続') return /^(?:が[らりるっ]|そ(?:う|です|$)|さ|げ|す)/.test(after);
  // 置いて, but 泳いで.
  if (form === '連用タ接続') return (/[ガナバマ]行/.test(type) ? /^[でだじど]/ : /^[てたちと]/).test(after);
  if (!/^[五一]段/.test(type) || !/^(?:連用形|未然形|仮定形|命令)/.test(form)) return true;
  const isOtherStem =
    /^五段・(?!サ)/.test(type) && form === '連用形' && /^(?:て|た(?![いくかがけ]))/.test(after);
  return !isOtherStem && !NOUN_ENDS.test(after);
}

const isBeforeShortEnding = (
  { pos, conjugated_type: type, conjugated_form: form }: IpadicFeatures,
  after: string,
): boolean =>
  pos === '動詞' &&
  /^(?:な(?:きゃ|く[てち])|[てで](?:ない|る|た)|[とど][くい]|ちゃ|じゃ|た(?:り|く[なて]|かった))/.test(
    after,
  ) &&
  (endingsOf(type, form)?.test(after) ?? false);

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

/** Most words come again and again. */
const KNOWN_FEATURES = new Map<string, IpadicFeatures>();

function featuresOf(id: string, type: string, analyser: Analyser): IpadicFeatures {
  const found = type === 'KNOWN' ? KNOWN_FEATURES.get(id) : undefined;
  if (found) return found;
  const infos = type === 'KNOWN' ? analyser.token_info_dictionary : analyser.unknown_dictionary;
  const features = analyser.formatter.formatEntry(Number(id), 0, type, infos.getFeatures(id).split(','));
  if (type === 'KNOWN') KNOWN_FEATURES.set(id, features);
  return features;
}

function toFound({ word, name, type, surface_form: kana }: Node, analyser: Analyser): FoundWord[] {
  if (!word) {
    return [{ kana, features: { ...featuresOf(name, type, analyser), surface_form: kana } }];
  }
  const { features, counter } = word;
  if (!counter) return [{ kana, features }];
  const end = features.reading?.length ?? 0;
  return [
    { kana: kana.slice(0, end), features },
    { kana: kana.slice(end), features: counter },
  ];
}
