/*
 * Reads reading corrections out of marked tokens and lays them over tokens again. A correction
 * belongs to a token only if both start and surface agree, and a token counts as corrected while
 * it has a reading source. For an edited text the corrections are read from the old tokens, given
 * new starts where needed, then applied to the newly analysed tokens.
 */
import { toHiragana } from '../../kana/kana-text';
import type { StoredJapaneseToken } from '../../tokens/stored-token-schema';

/** A corrected reading, and the token it is for. */
export type TokenReadingOverride = {
  readonly start: number;
  readonly surface: string;
  readonly reading: string;
  readonly source?: StoredJapaneseToken['readingSource'];
};

export function tokenReadingOverrides(
  stored: readonly StoredJapaneseToken[] | null | undefined,
): TokenReadingOverride[] {
  return (stored ?? []).flatMap(({ start, surface, reading, readingSource }) =>
    readingSource ? [{ start, surface, reading, source: readingSource }] : [],
  );
}

/** A correction back to the analyser's own reading clears the token's marks. */
export function applyTokenReadingOverrides(
  stored: readonly StoredJapaneseToken[],
  overrides: readonly TokenReadingOverride[],
): { tokens: StoredJapaneseToken[]; unmatched: TokenReadingOverride[] } {
  // Of two corrections for one start, the later in the list wins.
  const byStart = new Map(overrides.map((override) => [override.start, override]));
  const matched = new Set<number>();
  const tokens = stored.map((token) => {
    const override = byStart.get(token.start);
    if (override?.surface !== token.surface) return token;
    matched.add(token.start);
    return correctReading(token, override);
  });
  return { tokens, unmatched: overrides.filter(({ start }) => !matched.has(start)) };
}

/** Keeps the corrections of an edited text, as far as each word can still be told apart. */
export function carryTokenReadingOverrides(
  old: readonly StoredJapaneseToken[] | null | undefined,
  analyzed: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const carried = tokenReadingOverrides(old).flatMap((override) => {
    const before = startsOf(old ?? [], override.surface);
    const after = startsOf(analyzed, override.surface);
    if (after.includes(override.start)) return [override];
    // The nth occurrence before is taken for the nth after, which is tried only while their number
    // is unchanged: 0 and 3 becoming 2 and 5 moves 3 to 5.
    const start = before.length === after.length ? after[before.indexOf(override.start)] : undefined;
    return start === undefined ? [] : [{ ...override, start }];
  });
  // Marks are made anew against the new analysis, so a correction that the analyser now agrees
  // with leaves none.
  return applyTokenReadingOverrides(analyzed, carried).tokens;
}

function correctReading(token: StoredJapaneseToken, override: TokenReadingOverride): StoredJapaneseToken {
  // The default serves a first correction, when the token's reading is still the analyser's; a
  // later one must keep the analysed reading already stored.
  const { readingSource: _, analyzedReading = token.reading, ...plain } = token;
  const reading = toHiragana(override.reading.trim());
  if (reading === analyzedReading) return { ...plain, reading };
  return { ...plain, reading, readingSource: override.source ?? 'editor', analyzedReading };
}

function startsOf(stored: readonly StoredJapaneseToken[], surface: string): number[] {
  return stored.filter((token) => token.surface === surface).map((token) => token.start);
}
