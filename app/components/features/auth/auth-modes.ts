export type AuthMode = 'password' | 'signup' | 'otp' | 'reset';

/** The modes that stand beside each other. "reset" is reached through "Forgot password?" only. */
export const AUTH_MODES: readonly AuthMode[] = ['password', 'signup', 'otp'];

export const TAB_SWIPE_DISTANCE = 56;

/** A swipe's way across may be this many times its way down or up, at least. */
const SWIPE_STEEPNESS = 1.2;

/** The mode that a finished swipe turns to, if it turns at all. */
export function modeAfterSwipe(
  mode: AuthMode,
  { translationX, translationY }: { translationX: number; translationY: number },
): AuthMode | null {
  const position = modePosition(mode);
  const across = Math.abs(translationX);
  if (position < 0 || across < TAB_SWIPE_DISTANCE || across <= SWIPE_STEEPNESS * Math.abs(translationY)) {
    return null;
  }
  return AUTH_MODES[position + (translationX < 0 ? 1 : -1)] ?? null;
}

/** -1 for "reset", which therefore lies left of the others. */
export const modePosition = (mode: AuthMode): number => AUTH_MODES.indexOf(mode);
