import type { PrimaryLanguageCode } from '../languages';

/** A Japanese text lined up with its translation. All offsets count code points. */
export interface ComparisonDocument {
  version: typeof COMPARISON_VERSION;
  sourceText: string;
  targetLanguage: PrimaryLanguageCode;
  translation: string;
  /** They tile the source text. */
  readings: ReadingSpan[];
  /** When the source text is said; empty without sound. */
  cues: AlignedCue[];
  /** Their source parts give the source text, their translations the translation. */
  blocks: ComparisonBlock[];
}

export interface ComparisonBlock {
  translation: string;
  /** Cuts of the translation, blanks included. */
  target: string[];
  links: AlignmentLink[];
  source: SourcePart[];
}

export interface SourcePart {
  text: string;
  start: number;
  end: number;
}

/** Which source parts and target pieces of a block say the same, by their indexes. */
export interface AlignmentLink {
  kind: 'meaning' | 'grammar' | 'punctuation' | 'unmatched';
  source: number[];
  target: number[];
  /** Says why an unmatched side has no partner; else it may be empty. */
  note: string;
}

export interface ReadingSpan {
  start: number;
  end: number;
  text: string;
  /** Empty when there is no kanji to read. */
  reading: string;
}

export interface AudioCue {
  startTimeMs: number;
  endTimeMs: number;
  text: string;
}

/** A cue with its place in the source text, from its first letter or number to its last. */
export interface AlignedCue extends AudioCue {
  start: number;
  end: number;
}

export const COMPARISON_VERSION = 'translation-comparison-v6';

/** The tool's page on the website. */
export const COMPARISON_PATH = '/words/translation';

/** How a stored comparison is called when it is handed on. */
export const COMPARISON_KIND = 'translation.comparison';

export const COMPARISON_MIN_CHARACTERS = 2;
export const COMPARISON_MAX_CHARACTERS = 50;

/** The longest paragraph of an article that can be compared word by word. */
export const ARTICLE_COMPARISON_MAX_CHARACTERS = 400;

/** A letter or a number: what a voice says and what a link must explain. */
export const isReadable = (text: string): boolean => /[\p{L}\p{N}]/u.test(text);
