import { ABILITY_BAND_META, type AbilityBand } from '../levels/ability-bands';
import type { JlptLevel } from '../levels/jlpt-levels';

/** The version that a list shows of an article: at the asked level, else at the band's easiest, else the first. */
export function chooseArticleVersion<Version extends { readonly jlptLevel: JlptLevel }>(
  versions: readonly Version[],
  level?: JlptLevel,
  band: AbilityBand = 'beginner',
): Version | undefined {
  const easiest = ABILITY_BAND_META[band].levels[0];
  return (
    versions.find(({ jlptLevel }) => jlptLevel === level) ??
    versions.find(({ jlptLevel }) => jlptLevel === easiest) ??
    versions[0]
  );
}
