/*
 * Shows the learner's list of achievements behind the sign-in gate. The query is enabled only
 * while the status is `authenticated`. Until data is there, the content is a skeleton, or a way to
 * retry after an error, and the subtitle with the counts is left out.
 */
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { SignInGate } from '../auth/sign-in-gate';
import { AchievementSections } from './achievement-sections';
import { AchievementsSkeleton } from './achievements-skeleton';
import { useAchievements } from './use-achievements';

export function AchievementsScreen() {
  const { achievements: texts, profile } = useT();
  const { status } = useAuthState();
  const { data, isError, refetch } = useAchievements(status === 'authenticated');
  const content = () => {
    // Data is asked for first, so a refetch that fails leaves the list on the screen.
    if (data) return <AchievementSections items={data.items} />;
    return isError ? <LoadFailed texts={texts} onRetry={refetch} /> : <AchievementsSkeleton />;
  };
  return (
    <StackScreen title={texts.title} subtitle={data && texts.subtitle(data.unlockedCount, data.total)}>
      <SignInGate {...profile.prompts.achievements} icon="medal">
        {content()}
      </SignInGate>
    </StackScreen>
  );
}
