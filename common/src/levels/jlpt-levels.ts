/** Easiest first: a level's position is its rank, and levels compare by rank alone. */
export const JLPT_LEVELS = ['N5', 'N4', 'N3', 'N2', 'N1'] as const;

export type JlptLevel = (typeof JLPT_LEVELS)[number];

/** A level as it stands in a URL. */
export type JlptLevelSlug = Lowercase<JlptLevel>;

export const JLPT_LEVEL_LABELS: Readonly<Record<JlptLevel, string>> = {
  N5: 'N5',
  N4: 'N4',
  N3: 'N3',
  N2: 'N2',
  N1: 'N1',
};

export const JLPT_LEVEL_LONG_LABELS: Readonly<Record<JlptLevel, string>> = {
  N5: 'JLPT N5',
  N4: 'JLPT N4',
  N3: 'JLPT N3',
  N2: 'JLPT N2',
  N1: 'JLPT N1',
};

export function isJlptLevel(value: unknown): value is JlptLevel {
  return getJlptLevelRank(value) !== -1;
}

/** 0 for N5 up to 4 for N1, the hardest; -1 for anything that is no level. */
export function getJlptLevelRank(value: unknown): number {
  return (JLPT_LEVELS as readonly unknown[]).indexOf(value);
}

export function getJlptLevelSlug(level: JlptLevel): JlptLevelSlug {
  return level.toLowerCase() as JlptLevelSlug;
}

/** Forgiving about case and blanks; `jlptLevelFromSegment` is the strict reading of a path segment. */
export function parseJlptLevelSlug(text: string | null | undefined): JlptLevel | null {
  const level = text?.trim().toUpperCase();
  return isJlptLevel(level) ? level : null;
}
