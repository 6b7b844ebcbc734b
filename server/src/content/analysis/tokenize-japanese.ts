import {
  containsHiragana,
  containsJapanese,
  hasKanji,
  isKanaOnly,
  isReadable,
  type StoredJapaneseToken,
  toHiragana,
} from '@wendle/common';
import type { IpadicFeatures, Tokenizer } from 'kuromoji';
import type { MarkedReading } from '../marked-text';
import { cutNoun, joinCompounds } from './compounds';
import { correctCounted } from './counted-words';
import { type KanaReader, openKanaReader } from './kana-texts/kana-reader';
import { joinKatakana } from './katakana';
import { type KnownReadings, readAsKnown, readKnownReadings } from './known-words';
import { loadAnalyser } from './load-analyser';
import { correctMistakenWords } from './mistaken-words';
import { readNames } from './names';
import { readOverBlanks } from './read-over-blanks';
import { correctReadings } from './readings-in-context';
import { type StandIn, toStandIns } from './stand-ins';
import { correctVerbForms } from './verb-forms';
import { readWordsOfOneSound } from './words-of-one-sound';

/**
 * Cuts a text into tokens that tile it exactly, with the readings that its author marked. Our authors write in kanji
 * what people do; whoever marks nothing may be a beginner, who knows few.
 */
export async function tokenizeJapanese(
  text: string,
  marks?: readonly MarkedReading[],
): Promise<StoredJapaneseToken[]> {
  known ??= readKnownReadings();
  const readings = await known;
  analyser ??= loadAnalyser(readings);
  const tokenizer = await analyser;
  const isKana = containsHiragana(text) && !(marks && hasKanji(text));
  const analyse = isKana ? await loadKanaReader(tokenizer) : (piece: string) => tokenizer.tokenize(piece);
  const cut: Cut = (piece, offset = 0) => {
    const standIns = toStandIns(piece);
    let start = offset;
    return analyse(standIns.map(({ character }) => character).join('')).map((morpheme) => {
      const token = toStoredToken(morpheme, standIns.splice(0, morpheme.surface_form.length), start);
      start += token.surface.length;
      return token;
    });
  };
  const parts = joinKatakana(cut(text), readings).flatMap((token) => cutNoun(token, cut, readings));
  const read = parts.map((token) => readAsKnown(token, readings));
  const corrected = readOverBlanks(read, (words) => correct(words, readings));
  // Sentences of our own are examples of the parts, too.
  const whole = marks ? { ...readings, others: NONE } : readings;
  const meant = readWordsOfOneSound(joinCompounds(corrected, whole), readings);
  const words = readNames(meant, readings).map(soundAsWritten);
  return marks?.reduce((tokens, mark) => applyReading(tokens, mark, cut), words) ?? words;
}

const NONE: KnownReadings['others'] = new Map();

/** What the analyser takes for something else. Each step sees what the ones before made of the text. */
function correct(tokens: readonly StoredJapaneseToken[], known: KnownReadings): StoredJapaneseToken[] {
  const words = correctCounted(correctVerbForms(tokens, known));
  return correctReadings(correctMistakenWords(words, known));
}

/** What was written in kana is read so, also where people say something else: ごひゃくほん. */
const soundAsWritten = (token: StoredJapaneseToken): StoredJapaneseToken =>
  isKanaOnly(token.surface) ? { ...token, reading: toHiragana(token.surface.normalize('NFKC')) } : token;

/** Cuts a piece that stands at the offset, without a look at what surrounds it. */
export type Cut = (piece: string, offset?: number) => StoredJapaneseToken[];

let known: Promise<KnownReadings> | undefined;

/** Takes half a second, so it waits for the first text without marks. */
let kanaReader: Promise<KanaReader> | undefined;

function loadKanaReader(tokenizer: Tokenizer<IpadicFeatures>): Promise<KanaReader> {
  kanaReader ??= openKanaReader(tokenizer);
  return kanaReader;
}

let analyser: Promise<Tokenizer<IpadicFeatures>> | undefined;

function toStoredToken(
  morpheme: IpadicFeatures,
  pieces: readonly StandIn[],
  start: number,
): StoredJapaneseToken {
  const { surface_form: read, basic_form: basic } = morpheme;
  const surface = pieces.map(({ written }) => written).join('');
  // It takes signs that it doesn't know for nouns.
  const isSign = morpheme.word_type === 'UNKNOWN' && morpheme.pos === '名詞' && !isReadable(surface);
  const posDetail = isSign
    ? ['一般']
    : [morpheme.pos_detail_1, morpheme.pos_detail_2, morpheme.pos_detail_3].filter(isGiven);
  const stem = pieces[0]?.isStem ? pieces[0].written : '';
  const lemma = stem + (isGiven(basic) ? basic : read).slice(stem ? 1 : 0);
  const known = pieces[0]?.reading ?? morpheme.reading ?? (isKanaOnly(read) ? read : '');
  const reading = stem && isKanaOnly(surface) ? surface : known;
  return {
    surface,
    start,
    reading: surface === read || isKanaOnly(reading) ? toHiragana(reading) : '',
    ...(lemma !== surface && containsJapanese(read) && { lemma }),
    pos: isSign ? '記号' : morpheme.pos,
    ...(posDetail.length > 0 && { posDetail }),
    ...(isGiven(morpheme.conjugated_type) && { conjugationType: morpheme.conjugated_type }),
    ...(isGiven(morpheme.conjugated_form) && { conjugationForm: morpheme.conjugated_form }),
  };
}

/** The analyser writes "*" where it has nothing to say. */
const isGiven = (feature: string | undefined) => feature !== undefined && feature !== '' && feature !== '*';

/**
 * A mark over several tokens makes them one word, and one that ends inside a token cuts it there: `{かべ|かべ}の`.
 * Only the kana that a word ends in belong to it without being marked: `{辛|から}い`.
 */
function applyReading(
  tokens: readonly StoredJapaneseToken[],
  mark: MarkedReading,
  cut: Cut,
): StoredJapaneseToken[] {
  const covered = tokens.filter((token) => token.start < mark.end && endOf(token) > mark.start);
  const [first] = covered;
  if (!first) return [...tokens];

  const whole = covered.map(({ surface }) => surface).join('');
  const before = whole.slice(0, mark.start - first.start);
  const after = whole.slice(mark.end - first.start);
  const marked = whole.slice(before.length, whole.length - after.length);
  const isStem = hasKanji(marked) && isKanaOnly(`${before}${after}`);
  const surface = isStem ? whole : marked;
  const name = NAMES[mark.lemma ?? ''];
  const lemma = name ? undefined : mark.lemma;
  const corrected: StoredJapaneseToken = {
    ...(surface === first.surface ? asMarked(first) : kindOf(lemma ?? surface, cut)),
    ...(name && { pos: '名詞', posDetail: ['固有名詞', name] }),
    surface,
    start: isStem ? first.start : mark.start,
    reading: toHiragana(isStem ? before + mark.reading + after : mark.reading),
    ...(lemma && { lemma }),
    readingSource: 'editor',
    analyzedReading: covered.map((token) => token.reading || token.surface).join(''),
  };
  const pieces = isStem ? [corrected] : [...cut(before, first.start), corrected, ...cut(after, mark.end)];
  return tokens
    .flatMap((token) => (token === first ? pieces : covered.includes(token) ? [] : token))
    .map((token, index, all) => settle(token, all[index - 1]));
}

/** In place of a dictionary form, a mark can say that something is a name. */
const NAMES: Readonly<Record<string, string>> = { 人名: '人名', 地名: '地域' };

/** A word whose reading had to be marked was mistaken for a name: 米 is rice. */
const asMarked = (token: StoredJapaneseToken): StoredJapaneseToken =>
  token.posDetail?.[0] === '固有名詞' ? { ...token, posDetail: ['一般'] } : token;

/** What kind of word a text is by itself; several words together are a noun. */
function kindOf(text: string, cut: Cut): Pick<StoredJapaneseToken, 'pos' | 'posDetail' | 'conjugationType'> {
  const [word, ...others] = cut(text);
  if (!word || others.length > 0) return { pos: '名詞', posDetail: ['一般'] };
  const { pos, posDetail, conjugationType } = word;
  return { pos, ...(posDetail && { posDetail }), ...(conjugationType && { conjugationType }) };
}

/** What a kana behind a marked word is depends on that word, which the analyser hadn't seen. */
function settle(token: StoredJapaneseToken, before: StoredJapaneseToken | undefined): StoredJapaneseToken {
  const { surface, pos } = token;
  if (before?.pos === '動詞' && /^[てで]$/.test(surface)) {
    return { ...token, pos: '助詞', posDetail: ['接続助詞'] };
  }
  if (before?.pos === '名詞' && surface === 'で' && pos === '接続詞') {
    return { ...token, pos: '助詞', posDetail: ['格助詞', '一般'] };
  }
  if (before?.posDetail?.[0] === '形容動詞語幹' && surface === 'な' && pos === '助詞') {
    const { start, reading } = token;
    return { surface, start, reading, pos: '助動詞', lemma: 'だ', conjugationType: '特殊・ダ' };
  }
  return token;
}

const endOf = (token: StoredJapaneseToken) => token.start + token.surface.length;
