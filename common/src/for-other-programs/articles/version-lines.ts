/*
 * Words short descriptions of a story version for a reader's locale: its length and difficulty,
 * its grammar, and a link to its sibling. The level line is assembled from a table of phrase
 * builders per locale, with English for locales outside the table. The other two lines branch on
 * the Chinese locales directly and otherwise use English. The functions only build strings from
 * their arguments and share no changing state.
 */
import type { JlptLevel } from '../../levels/jlpt-levels';

/** What an editor notes about one version of a story. */
export type ArticleVersionNote = {
  readonly grammar?: readonly { readonly pattern: string }[];
  /** By locale code. */
  readonly extra?: Readonly<Partial<Record<string, string>>>;
};

/** How long and how hard a version is, in one line. */
export function formatArticleLevelLine({
  jlptLevel,
  characterCount,
  locale,
  note,
}: {
  readonly jlptLevel: JlptLevel;
  readonly characterCount: number;
  readonly locale: string;
  readonly note?: ArticleVersionNote | null;
}): string {
  // The lookup needs the exact code: a regional one such as fr-CA is not a key, so it gets the
  // English wording.
  const wording = LEVEL_LINES.get(locale) ?? ENGLISH_LEVEL_LINE;
  const grammar = (note?.grammar ?? []).map(({ pattern }) => pattern).join(' / ');
  // The operator must be || and not ??, because a text of spaces trims to an empty string and
  // should also give way to the English note. That English text then appears inside a line in any
  // other language.
  const extra = note?.extra?.[locale]?.trim() || note?.extra?.en?.trim();
  // The last part is always filled: the editor's extra text replaces the vocabulary phrase and
  // never stands beside it.
  return [
    wording.length(jlptLevel, characterCount),
    ...(grammar ? [wording.grammar(grammar)] : []),
    extra || wording.vocabulary(jlptLevel),
  ].join(wording.joiner);
}

/**
 * Returns null when no pattern is left after trimming, so a caller can drop the line instead of
 * showing a label with nothing behind it.
 */
export function formatArticleGrammarLine(
  note: ArticleVersionNote | null | undefined,
  locale: string,
): string | null {
  const patterns = (note?.grammar ?? []).map(({ pattern }) => pattern.trim()).filter(Boolean);
  if (patterns.length === 0) return null;
  const list = patterns.join(' · ');
  if (locale === 'zh') return `本篇语法：${list}`;
  if (locale === 'zh-Hant') return `本篇文法：${list}`;
  return `Grammar in this version: ${list}`;
}

/** Names the link to the story's other version. */
export function formatSiblingVersionLabel(level: JlptLevel, locale: string): string {
  if (locale === 'zh') return `读 ${level} 版`;
  if (locale === 'zh-Hant') return `讀 ${level} 版`;
  return `Read the ${level} version`;
}

/**
 * The phrases of one locale. Each builder returns a bare part without separators, since the joiner
 * goes between whichever parts are present.
 */
type LevelLine = {
  readonly length: (level: JlptLevel, count: number) => string;
  readonly grammar: (list: string) => string;
  readonly vocabulary: (level: JlptLevel) => string;
  readonly joiner: string;
};

const ENGLISH_LEVEL_LINE: LevelLine = {
  length: (level, count) => `This ${level} version: ${count} characters`,
  grammar: (list) => `key grammar ${list}`,
  vocabulary: (level) => `vocabulary at about ${level}`,
  joiner: ' · ',
};

const LEVEL_LINES: ReadonlyMap<string, LevelLine> = new Map([
  [
    'zh',
    {
      // The level is ignored here, so in both Chinese wordings it shows only through the
      // vocabulary phrase, and not at all once an extra text replaces that.
      length: (_, count) => `本篇 ${count} 字`,
      grammar: (list) => `核心语法 ${list}`,
      vocabulary: (level) => `词汇约 ${level} 级`,
      joiner: '，',
    },
  ],
  [
    'zh-Hant',
    {
      length: (_, count) => `本篇 ${count} 字`,
      grammar: (list) => `核心文法 ${list}`,
      vocabulary: (level) => `詞彙約 ${level} 級`,
      joiner: '，',
    },
  ],
  [
    'ko',
    {
      length: (level, count) => `이 ${level} 버전: ${count}자`,
      grammar: (list) => `핵심 문법 ${list}`,
      vocabulary: (level) => `${level} 수준 어휘`,
      joiner: ' · ',
    },
  ],
  [
    'fr',
    {
      length: (level, count) => `Version ${level} : ${count} caractères`,
      grammar: (list) => `grammaire clé : ${list}`,
      vocabulary: (level) => `vocabulaire niveau ${level}`,
      joiner: ' · ',
    },
  ],
  [
    'es',
    {
      length: (level, count) => `Versión ${level}: ${count} caracteres`,
      grammar: (list) => `gramática clave: ${list}`,
      vocabulary: (level) => `vocabulario nivel ${level}`,
      joiner: ' · ',
    },
  ],
]);
