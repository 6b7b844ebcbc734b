/*
 * Draws one filled picture per ability band in that band's text colour. The band picks both the
 * path and the theme entry, and the `Record` type forces a path for each band. The parts of a
 * picture are joined into one path, so the even-odd rule works across all of them. In the
 * beginner's seed an eye of radius 2 lies inside the body of radius 14.5: a point there is
 * enclosed twice and stays empty. Parts that overlap by accident would cut holes in the same way.
 */
import type { AbilityBand } from '@wendle/common';
import { Path, Svg } from '@/platform/icon-shapes';
import { getAbilityBandTheme } from '../theme/ability-band-theme';
import { useThemeRefresh } from '../theme/theme';

/** What a reader grows into: a seed, a climber's stairs, a flame, a tower. */
export function LevelIcon({ band, size = 16 }: { band: AbilityBand; size?: number }) {
  // The colour is read by a plain call during render, so a changed theme shows only once this
  // component renders again.
  useThemeRefresh();
  // The paths use a 50-unit box: at the default size of 16 an eye 4 units wide comes out at about
  // 1.3.
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 50 50">
      <Path d={shapes[band]} fill={getAbilityBandTheme()[band].textColor} fillRule="evenodd" />
    </Svg>
  );
}

/** Solid shapes; a shape within another one is cut out of it. */
const shapes: Record<AbilityBand, string> = {
  beginner: [
    'M25 19a14.5 14.5 0 1 0 0 29a14.5 14.5 0 1 0 0-29Z',
    'M19.5 29.6a2 2 0 1 0 0 4a2 2 0 1 0 0-4Z',
    'M30.5 29.6a2 2 0 1 0 0 4a2 2 0 1 0 0-4Z',
    'M18.6 36.6Q25 39.6 31.4 36.6Q30 42.4 25 42.4Q20 42.4 18.6 36.6Z',
    'M23.6 12.6H26.4V18H23.6Z',
    'M24 12.4C15.6 13.6 9.6 9.6 8.4 2.6C16.4 1.6 22.8 5 24 12.4Z',
    'M26 12.4C34.4 13.6 40.4 9.6 41.6 2.6C33.6 1.6 27.2 5 26 12.4Z',
  ].join(''),
  intermediate: [
    'M5 47.5Q3 47.5 3 45.5V38.5Q3 36.5 5 36.5H16V28.5Q16 26.5 18 26.5H30V18.5Q30 16.5 32 16.5H45Q47 16.5 47 18.5V45.5Q47 47.5 45 47.5Z',
    'M35 2.5Q36.3 1.2 37.6 2.5V15H35Z',
    'M39 2.6L48.6 6.6L39 10.6Z',
  ].join(''),
  advanced: [
    'M26 11C27.4 18.4 39.5 22 39.5 34.4C39.5 42.6 33 48 25 48C17 48 10.5 42.6 10.5 34.8C10.5 28.4 14.6 25.4 15.4 20C18.6 21.2 20 23.4 20.6 25.8C24 22.4 26 17.4 26 11Z',
    'M15.8 28.6L22.8 31.8L22 33.6L15 30.4Z',
    'M34.2 28.6L27.2 31.8L28 33.6L35 30.4Z',
    'M19.6 34a1.9 1.9 0 1 0 0 3.8a1.9 1.9 0 1 0 0-3.8Z',
    'M30.4 34a1.9 1.9 0 1 0 0 3.8a1.9 1.9 0 1 0 0-3.8Z',
    'M21 40Q25 42 29 40Q28 43.8 25 43.8Q22 43.8 21 40Z',
    'M38.4 2L40.1 6L44.4 6.4L41.1 9.2L42.1 13.4L38.4 11.2L34.7 13.4L35.7 9.2L32.4 6.4L36.7 6Z',
  ].join(''),
  expert: [
    'M9 20.5H16.4V25H21.3V20.5H28.7V25H33.6V20.5H41V31H38.4V48H11.6V31H9Z',
    'M16.6 31.4H20.4V37H16.6Z',
    'M29.6 31.4H33.4V37H29.6Z',
    'M20.8 48V42.6A4.2 4.2 0 0 1 29.2 42.6V48Z',
    'M23.8 2.8Q25 1.6 26.2 2.8V19H23.8Z',
    'M27.4 3.6C31.4 1.6 34.2 6 39.4 3.6V11C34.2 13.4 31.4 9 27.4 11Z',
  ].join(''),
};
