import { DEFAULTS } from './tab-bar-defaults';

/** Null for an item without a badge. */
export function badgeText(badge: number | string | null | undefined): string | null {
  if (badge === null || badge === undefined) return null;
  return typeof badge === 'number' && badge > DEFAULTS.BADGE_MAX ? `${DEFAULTS.BADGE_MAX}+` : String(badge);
}
