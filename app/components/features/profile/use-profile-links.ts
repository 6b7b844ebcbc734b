/*
 * Builds the profile's navigation actions, each of which passes through the sign-in gate with a
 * prompt that fits its destination. The gate receives the navigation as a callback, so this code
 * never pushes a route by itself.
 */
import { type Href, useRouter } from 'expo-router';
import { useMemo } from 'react';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { type SignInCopy, useFeatureGate } from '../auth/use-feature-gate';

/** The ways from the profile to what only a signed-in learner has. */
export function useProfileLinks() {
  const { prompts } = useT().profile;
  const { push } = useRouter();
  const { requireSignIn } = useFeatureGate();
  const open = useStableCallback((copy: SignInCopy, path: Href) => {
    requireSignIn(copy, () => push(path));
  });
  // Keeps the same object until open or prompts changes, so memoized components that receive these
  // handlers needn't render again.
  return useMemo(
    () => ({
      editProfile: () => open(prompts.sync, '/profile-edit'),
      openHistory: () => open(prompts.history, '/learning-history'),
      openFavorites: () => open(prompts.favorites, '/favorites'),
      openWords: () => open(prompts.words, '/word-book'),
      openAchievements: () => open(prompts.achievements, '/achievements'),
    }),
    [open, prompts],
  );
}
