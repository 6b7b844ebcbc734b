import { type ContentLanguageCode, isReadable } from '@wendle/common';

/** A cut of a translation, and the pair that it belongs to. */
export interface TargetPiece {
  text: string;
  pair: number | null;
}

/** What a pair says in the translation, and where that is to be expected, from 0 to 1. */
export interface ExpectedPhrase {
  pieces: readonly string[];
  /** Where each of them begins, for who knows. */
  starts?: readonly number[];
  place: number;
}

interface Placed {
  start: number;
  end: number;
  pair: number | null;
}

/** Cuts a translation around its phrases. The pieces give it back whole. */
export function cutTranslation(
  translation: string,
  phrases: readonly ExpectedPhrase[],
  language: ContentLanguageCode,
): TargetPiece[] {
  const placed = placePhrases(translation, phrases, language);
  const pieces: Placed[] = [];
  let end = 0;
  for (const phrase of [...placed, null]) {
    const gap = cutGap(translation.slice(end, phrase?.start), language, {
      hasBefore: end > 0,
      hasAfter: phrase !== null,
    });
    const last = pieces.at(-1);
    if (last) last.end += gap.before;
    const start = end + gap.before;
    const gapEnd = (phrase?.start ?? translation.length) - gap.after;
    for (const length of gap.lengths) {
      const from = pieces.at(-1)?.end ?? start;
      pieces.push({ start: from, end: from + length, pair: null });
    }
    if (phrase) {
      pieces.push({ ...phrase, start: gapEnd });
      end = phrase.end;
    }
  }
  return pieces.map((piece) => ({ text: translation.slice(piece.start, piece.end), pair: piece.pair }));
}

/** The longest phrases choose first; each takes the free place that is nearest to where it is expected. */
function placePhrases(
  translation: string,
  phrases: readonly ExpectedPhrase[],
  language: ContentLanguageCode,
): Placed[] {
  const placed = phrases.flatMap(({ pieces, starts = [] }, pair) =>
    starts.map((start, index): Placed => ({ start, end: start + (pieces[index]?.length ?? 0), pair })),
  );
  const wanted = phrases
    .flatMap(({ pieces, starts, place }, pair) =>
      starts ? [] : pieces.map((text) => ({ text, place, pair })),
    )
    .sort((a, b) => b.text.length - a.text.length);
  for (const { text, place, pair } of wanted) {
    const [best] = findPhrase(translation, text, language)
      .filter(({ start, end }) => placed.every((other) => end <= other.start || start >= other.end))
      .sort((a, b) => distance(a) - distance(b));
    if (!best) throw new Error(`"${text}" isn't in "${translation}"`);
    placed.push({ ...best, pair });

    function distance({ start, end }: { start: number; end: number }) {
      return Math.abs((start + end) / 2 / translation.length - place);
    }
  }
  return placed.sort((a, b) => a.start - b.start);
}

/** Every place where words stand by themselves. */
export function findPhrase(
  translation: string,
  text: string,
  language: ContentLanguageCode,
): { start: number; end: number }[] {
  const places: { start: number; end: number }[] = [];
  let start = translation.indexOf(text);
  for (; start >= 0; start = translation.indexOf(text, start + 1)) {
    const end = start + text.length;
    if (isSpaceless(language)) {
      places.push({ start, end });
      continue;
    }
    const isStart = start === 0 || !isReadable(translation.slice(start - 1, start)) || text.startsWith('’');
    // Korean endings stand behind the word itself.
    const ending = /^[\p{L}\p{N}]*/u.exec(translation.slice(end))?.[0].length ?? 0;
    if (!isStart) continue;
    if (language === 'ko') places.push({ start, end: end + ending });
    else if (ending === 0 || text.endsWith('’')) places.push({ start, end });
  }
  return places;
}

const isSpaceless = (language: ContentLanguageCode) => language.startsWith('zh');

interface Gap {
  /** How much of it belongs to the phrase before, and to the one behind. */
  before: number;
  after: number;
  /** Of the pieces that it makes by itself. */
  lengths: number[];
}

function cutGap(
  text: string,
  language: ContentLanguageCode,
  { hasBefore, hasAfter }: { hasBefore: boolean; hasAfter: boolean },
): Gap {
  const [small, particles] = SMALL_WORDS[language];
  const before = hasBefore ? (particles?.exec(text)?.[0].length ?? 0) : 0;
  const after = hasAfter ? (small.exec(text.slice(before))?.[0].length ?? 0) : 0;
  const rest = text.slice(before, text.length - after);
  // A blank belongs to the phrase before it; marks stand for themselves.
  const blank = hasBefore ? (/^\s+/u.exec(rest)?.[0].length ?? 0) : 0;
  const cuts =
    rest
      .slice(blank)
      .match(/[^\p{L}\p{N}]+|[\p{L}\p{N}](?:[^.!?:;,。！？：，；“”「」«»]*[\p{L}\p{N}])?\s*/gsu) ?? [];
  return { before: before + blank, after, lengths: cuts.map((cut) => cut.length) };
}

/** Words that only lead to the phrase behind them, and in Chinese those that only close the one before. */
const SMALL_WORDS: Readonly<Record<ContentLanguageCode, [leading: RegExp, closing?: RegExp]>> = {
  en: [
    /(?<![\p{L}\p{N}’])(?:(?:an?|the|and|or|to|of|at|in|on|for|from|by|with|my|his|her|its|their|our|your) )+$/iu,
  ],
  fr: [
    /(?<![\p{L}\p{N}’])(?:(?:et|ou|le|la|les|une?|des?|du|au|aux|à|en|dans|sur|mon|ma|mes|son|sa|ses|leurs?|notre|nos|votre|vos) |[ldLD]’)+$/iu,
  ],
  es: [
    /(?<![\p{L}\p{N}])(?:(?:y|e|o|el|la|los|las|una?|unos|unas|del?|al?|en|con|por|mi|mis|su|sus|tu|tus) )+$/iu,
  ],
  ko: [/(?!)/],
  zh: [
    /(?:[在把被就都也很是有会要到从向对给和又还]|一[个位张只家把条本杯])+$/u,
    /^[了着过的地得们吗呢吧里上中]+/u,
  ],
  'zh-Hant': [
    /(?:[在把被就都也很是有會要到從向對給和又還]|一[個位張隻家把條本杯])+$/u,
    /^[了著過的地得們嗎呢吧裡上中]+/u,
  ],
};
