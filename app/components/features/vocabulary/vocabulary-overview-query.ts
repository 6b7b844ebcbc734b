import { useQuery } from '@tanstack/react-query';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useTargetLanguageSelection } from '../settings/target-language-provider';

const vocabularyOverviewKey = (userId: string | undefined) => ['vocabulary-overview', userId] as const;

/** The collections that the learner can study, and how far he has come with each. */
export function useVocabularyOverview() {
  const userId = useAuthState().user?.id;
  const { language, saving } = useTargetLanguageSelection();
  return useQuery({
    queryKey: [...vocabularyOverviewKey(userId), language],
    queryFn: ({ signal }) => mobileRpc.app.learning.vocabulary.overview({}, { signal }),
    enabled: userId !== undefined && !saving,
  });
}
