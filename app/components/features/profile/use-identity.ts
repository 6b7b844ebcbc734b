/*
 * Puts together what to show of the learner from two sources, the loaded profile first and the
 * session's user second.
 */
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { useProfile } from '@/lib/use-profile';

/** Who the signed-in learner is, as far as it is known. */
export interface Identity {
  displayName: string;
  email: string | null;
  image: string | null;
  level: string | null;
}

export function useIdentity(signedIn: boolean): Identity {
  const { user } = useAuthState();
  const { profile } = useProfile(signedIn);
  const { learnerFallback } = useT().profile;
  // Name and email use ||, so an empty string falls through to the next source as well; image and
  // level use ??, which passes over only null and undefined.
  return {
    displayName: profile?.name || user?.name || learnerFallback,
    email: profile?.email || user?.email || null,
    image: profile?.image ?? null,
    level: profile?.articleReadingLevel ?? profile?.assessedJlptLevel ?? null,
  };
}
