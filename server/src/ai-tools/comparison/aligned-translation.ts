import {
  type AlignmentLink,
  type AnalysisBlock,
  type ContentLanguageCode,
  fromStoredJapaneseTokens,
  groupJapaneseWords,
  inLanguage,
  isReadable,
  type JapaneseWord,
  type PrimaryLanguageCode,
  type StoredJapaneseToken,
} from '@wendle/common';
import { ADDED_IN_TRANSLATION, LEFT_OUT_IN_TRANSLATION } from './comparison-texts';
import { cutTranslation, type TargetPiece } from './cut-translation';

/** A text's translation, with the words of both that say the same. */
export interface AlignedTranslation {
  language: PrimaryLanguageCode;
  translation: string;
  blocks: AnalysisBlock[];
}

/** Words of the text, and the words of the translation that say the same: several pieces when others stand between. */
export interface PhrasePair {
  source: string;
  target: readonly string[];
  /** Where each of these begins in the translation, for who wrote it; else they are looked for. */
  starts?: readonly number[];
}

interface Aligned {
  text: string;
  tokens: readonly StoredJapaneseToken[];
  translation: string;
  language: ContentLanguageCode;
  /** In the order of the text. */
  pairs: readonly PhrasePair[];
  /** Whether what no pair names belongs together, sentence by sentence; otherwise each side has it alone. */
  joinsRest?: boolean;
}

interface Part {
  text: string;
  end: number;
  /** The pair that it belongs to. */
  pair: number | null;
  word: JapaneseWord | undefined;
}

/** Joins the words of a text to those of its translation, with a block for each sentence that has its own. */
export function alignTranslation(aligned: Aligned): AlignedTranslation {
  const { language, translation } = aligned;
  const parts = cutSource(aligned);
  const pieces = cutTranslation(translation, placePhrases(aligned), language);
  return {
    language,
    translation,
    blocks: cutBlocks(parts, pieces).map((block) => toBlock(block, aligned)),
  };
}

/** Every phrase with the place in the translation where it is to be expected. */
const placePhrases = ({ text, pairs }: Aligned) => {
  let end = 0;
  return pairs.map(({ source, target, starts }) => {
    const start = text.indexOf(source, end);
    end = start + source.length;
    return { pieces: target, starts, place: (start + end) / 2 / text.length };
  });
};

/** Cuts the text at its words, and where a pair begins or ends. */
function cutSource({ text, tokens, pairs }: Aligned): Part[] {
  const words = groupJapaneseWords(fromStoredJapaneseTokens(tokens));
  const places: { start: number; end: number }[] = [];
  for (const { source } of pairs) {
    const from = places.at(-1)?.end ?? 0;
    const start = text.indexOf(source, from);
    if (start < 0) throw new Error(`"${source}" isn't in "${text.slice(from)}"`);
    places.push({ start, end: start + source.length });
  }
  const borders = new Set([...words, ...places].flatMap(({ start, end }) => [start, end]));
  const ends = [...borders].sort((a, b) => a - b).slice(1);
  let start = 0;
  return ends.map((end) => {
    const pair = places.findIndex((place) => place.start <= start && end <= place.end);
    const part = {
      text: text.slice(start, end),
      end,
      pair: pair < 0 ? null : pair,
      word: words.find((word) => word.start <= start && start < word.end),
    };
    start = end;
    return part;
  });
}

interface Block {
  parts: Part[];
  pieces: TargetPiece[];
}

/** A sentence gets its own block when the translation of all before it ends before that of all behind it. */
function cutBlocks(parts: readonly Part[], pieces: readonly TargetPiece[]): Block[] {
  const blocks: Block[] = [];
  let firstPart = 0;
  let firstPiece = 0;
  for (const end of sentenceEnds(parts)) {
    const before = new Set(parts.slice(0, end).map((part) => part.pair));
    const after = new Set(parts.slice(end).map((part) => part.pair));
    const isBefore = ({ pair }: TargetPiece) => pair !== null && before.has(pair);
    const isAfter = ({ pair }: TargetPiece) => pair !== null && after.has(pair);
    const last = pieces.findLastIndex(isBefore);
    const next = pieces.findIndex(isAfter);
    if (last < firstPiece || next <= last || pieces.some((piece) => isBefore(piece) && isAfter(piece)))
      continue;
    const between = pieces.slice(last + 1, next);
    const cut = last + 2 + between.findLastIndex(({ text }) => /[.!?。！？]/.test(text));
    blocks.push({ parts: parts.slice(firstPart, end), pieces: pieces.slice(firstPiece, cut) });
    firstPart = end;
    firstPiece = cut;
  }
  return [...blocks, { parts: parts.slice(firstPart), pieces: pieces.slice(firstPiece) }];
}

/** The places behind the sentences of a text, but for its last one. What somebody says stays whole. */
function sentenceEnds(parts: readonly Part[]): number[] {
  const ends: number[] = [];
  let depth = 0;
  for (const [index, { text }] of parts.entries()) {
    depth += (text.match(/[「『]/g)?.length ?? 0) - (text.match(/[」』]/g)?.length ?? 0);
    const isEnd =
      depth === 0 && /[。！？」』]$/.test(text) && /[。！？]/.test(text + (parts[index - 1]?.text ?? ''));
    const goesOn = /^[。！？」』、とって]/.test(parts[index + 1]?.text ?? '');
    if (isEnd && !goesOn && index + 1 < parts.length) ends.push(index + 1);
  }
  return ends;
}

function toBlock({ parts, pieces }: Block, { language, joinsRest }: Aligned): AnalysisBlock {
  const links: AlignmentLink[] = [];
  const indexesOf = (items: readonly (Part | TargetPiece)[], pair: number | null) =>
    items.flatMap((item, index) => (item.pair === pair && isReadable(item.text) ? index : []));
  for (const pair of new Set(parts.flatMap((part) => part.pair ?? []))) {
    const source = indexesOf(parts, pair);
    const target = indexesOf(pieces, pair);
    const words = source.map((index) => parts[index]?.word);
    if (source.length === 0) continue;
    links.push(
      target.length === 0
        ? { kind: 'unmatched', source, target, note: inLanguage(LEFT_OUT_IN_TRANSLATION, language) }
        : {
            kind: words.every(isGrammar) ? 'grammar' : 'meaning',
            source,
            target,
            note: dictionaryForms(words),
          },
    );
  }
  const source = indexesOf(parts, null);
  const target = indexesOf(pieces, null);
  if (joinsRest && source.length > 0 && target.length > 0) {
    links.push({ kind: 'meaning', source, target, note: '' });
  } else {
    const alone = { kind: 'unmatched', source: [], target: [] } as const;
    links.push(
      ...source.map((index) => ({
        ...alone,
        target: [],
        source: [index],
        note: inLanguage(LEFT_OUT_IN_TRANSLATION, language),
      })),
      ...target.map((index) => ({
        ...alone,
        source: [],
        target: [index],
        note: inLanguage(ADDED_IN_TRANSLATION, language),
      })),
    );
  }
  let end = 0;
  return {
    source: parts.map(({ text }) => text),
    translation: pieces.map(({ text }) => text).join(''),
    targetRanges: pieces.map(({ text }) => {
      const start = end;
      end += [...text].length;
      return { start, end };
    }),
    links,
  };
}

const isGrammar = (word: JapaneseWord | undefined) => /^(助詞|助動詞)$/.test(word?.pos ?? '');

const dictionaryForms = (words: readonly (JapaneseWord | undefined)[]): string =>
  words
    .flatMap((word) => {
      const isInflected =
        word && /^(動詞|形容詞)$/.test(word.pos) && word.lemma !== word.surface && word.lemma !== 'する';
      return isInflected ? word.lemma : [];
    })
    .filter((lemma, index, lemmas) => lemmas.indexOf(lemma) === index)
    .join('、');
