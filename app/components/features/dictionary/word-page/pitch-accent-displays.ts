/**
 * Turns a reading and its accent numbers into data for drawing: the morae with their pitch, the
 * accent type and the pitch of a following particle. Accents that don't fit the reading drop out,
 * and null accents give an empty list.
 */
export const PITCH_ACCENT_TYPES = ['heiban', 'atamadaka', 'nakadaka', 'odaka'] as const;

export type PitchAccentType = (typeof PITCH_ACCENT_TYPES)[number];

export interface PitchAccentDisplay {
  /** The mora after which the pitch falls; 0 when it never does. */
  accent: number;
  type: PitchAccentType;
  /** Whether a particle after the word is high. */
  particleHigh: boolean;
  /**
   * At most one mora has drop set, and none has it when accent is 0.
   */
  morae: { text: string; high: boolean; drop: boolean }[];
}

/** How a reading is intoned, once for each accent that it can have. */
export const pitchAccentDisplays = (
  reading: string,
  accents: readonly number[] | null,
): PitchAccentDisplay[] =>
  [...new Set(accents)]
    .map((accent) => pitchAccentDisplay(reading, accent))
    .filter((display) => display !== null);

function pitchAccentDisplay(reading: string, accent: number): PitchAccentDisplay | null {
  const morae = splitMorae(reading);
  const type = pitchAccentType(morae.length, accent);
  if (type === null) return null;
  const pattern = pitchPattern(morae.length, accent);
  return {
    accent,
    type,
    particleHigh: pattern.particleHigh,
    morae: morae.map((text, index) => ({
      text,
      high: pattern.morae[index] === true,
      drop: index + 1 === accent,
    })),
  };
}

export function splitMorae(text: string): string[] {
  const morae: string[] = [];
  // Spaces and middle dots go first, as they would count as morae.
  for (const character of text.replace(/[\s・･]/g, '')) {
    // The last mora is taken off, then put back either joined with a small kana or followed by a
    // new mora: きょう gives きょ and う. A small kana at the very start stands alone.
    const before = morae.pop();
    if (before === undefined) morae.push(character);
    else if (JOINS_THE_LAST.includes(character)) morae.push(before + character);
    else morae.push(before, character);
  }
  return morae;
}

/**
 * Small っ and ッ and the long mark ー are absent, since each counts as a mora of its own.
 */
const JOINS_THE_LAST = 'ゃゅょぁぃぅぇぉゎャュョァィゥェォヮ';

function pitchAccentType(moraCount: number, accent: number): PitchAccentType | null {
  // The pitch can't fall after a mora that isn't there: accent 3 with 2 morae gives null.
  if (!Number.isInteger(accent) || accent < 0 || moraCount < 1 || accent > moraCount) return null;
  if (accent === 0) return 'heiban';
  // Tested before odaka, so a single mora with accent 1 is atamadaka.
  if (accent === 1) return 'atamadaka';
  return accent === moraCount ? 'odaka' : 'nakadaka';
}

/** Which morae are high, and whether a particle after them is. */
function pitchPattern(moraCount: number, accent: number): { morae: boolean[]; particleHigh: boolean } {
  // Morae count from 1 here. Of 4 morae, accent 3 gives low, high, high, low, and accent 0 gives
  // low, high, high, high.
  const isHigh = (mora: number): boolean => {
    if (accent === 0) return mora > 1;
    return accent === 1 ? mora === 1 : mora > 1 && mora <= accent;
  };
  return {
    morae: Array.from({ length: moraCount }, (_, index) => isHigh(index + 1)),
    particleHigh: accent === 0,
  };
}
