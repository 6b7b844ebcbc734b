import { getJlptLevelRank, type JlptLevel, type RubySegment } from '@wendle/common';

export const FURIGANA_MODES = ['all', 'above-level', 'off'] as const;

/** Over which kanji readings stand: all of them, those above the reader's level, or none. */
export type FuriganaMode = (typeof FURIGANA_MODES)[number];

export const DEFAULT_FURIGANA_MODE: FuriganaMode = 'all';

/** The levels of a text's kanji, by character. */
export type KanjiLevels = ReadonlyMap<string, JlptLevel> | Readonly<Record<string, JlptLevel>>;

export interface FuriganaSettings {
  readonly mode: FuriganaMode;
  /** The reader's own level. */
  readonly level: JlptLevel;
  readonly kanjiLevels: KanjiLevels;
}

export function isFuriganaMode(value: unknown): value is FuriganaMode {
  return (FURIGANA_MODES as readonly unknown[]).includes(value);
}

export function visibleRuby({ text, reading }: RubySegment, settings: FuriganaSettings): boolean {
  return Boolean(reading) && shouldShowFurigana(text, settings.mode, settings.level, settings.kanjiLevels);
}

/** A kanji without a known level counts as above every reader's. */
export function shouldShowFurigana(
  text: string,
  mode: FuriganaMode,
  level: JlptLevel,
  kanjiLevels: KanjiLevels,
): boolean {
  if (mode !== 'above-level') return mode === 'all';
  const readerRank = getJlptLevelRank(level);
  return (text.match(LEVELLED_CHARACTERS) ?? []).some((kanji) => {
    const kanjiLevel = levelOf(kanji, kanjiLevels);
    return !kanjiLevel || getJlptLevelRank(kanjiLevel) > readerRank;
  });
}

/** Each kanji of the texts once, in the order in which they first appear. */
export function collectKanji(texts: readonly string[]): string[] {
  return [...new Set(texts.flatMap((text) => text.match(/\p{Script=Han}/gu) ?? []))];
}

/** 々 repeats the kanji before it and has no level of its own. */
const LEVELLED_CHARACTERS = /(?!々)[\p{Script=Han}〆ヵヶ]/gu;

function levelOf(kanji: string, levels: KanjiLevels): JlptLevel | undefined {
  return levels instanceof Map ? levels.get(kanji) : (levels as Record<string, JlptLevel>)[kanji];
}
