export const PITCH_ACCENT_TYPES = ['heiban', 'atamadaka', 'nakadaka', 'odaka'] as const;

export type PitchAccentType = (typeof PITCH_ACCENT_TYPES)[number];

export interface PitchAccentDisplay {
  /** The mora after which the pitch falls; 0 when it never does. */
  accent: number;
  type: PitchAccentType;
  /** Whether a particle after the word is high. */
  particleHigh: boolean;
  morae: { text: string; high: boolean; drop: boolean }[];
}

/** How a reading is intoned, once for each accent that it can have. */
export function pitchAccentDisplays(
  reading: string,
  accents: readonly number[] | null,
): PitchAccentDisplay[] {
  const morae = splitMorae(reading);
  return [...new Set(accents)].flatMap((accent) => {
    const type = pitchAccentType(morae.length, accent);
    if (type === null) return [];
    return {
      accent,
      type,
      particleHigh: accent === 0,
      morae: morae.map((text, index) => ({
        text,
        high: isHigh(index + 1, accent),
        drop: index + 1 === accent,
      })),
    };
  });
}

export function splitMorae(text: string): string[] {
  const morae: string[] = [];
  for (const character of text.replace(/[\s・･]/g, '')) {
    const before = morae.pop();
    if (before === undefined) morae.push(character);
    else if (JOINS_THE_LAST.includes(character)) morae.push(before + character);
    else morae.push(before, character);
  }
  return morae;
}

const JOINS_THE_LAST = 'ゃゅょぁぃぅぇぉゎャュョァィゥェォヮ';

function pitchAccentType(moraCount: number, accent: number): PitchAccentType | null {
  if (!Number.isInteger(accent) || accent < 0 || moraCount < 1 || accent > moraCount) return null;
  if (accent === 0) return 'heiban';
  if (accent === 1) return 'atamadaka';
  return accent === moraCount ? 'odaka' : 'nakadaka';
}

function isHigh(mora: number, accent: number): boolean {
  if (accent === 0) return mora > 1;
  return accent === 1 ? mora === 1 : mora > 1 && mora <= accent;
}
