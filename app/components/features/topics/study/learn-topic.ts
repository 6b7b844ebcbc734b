import type { VocabularyOverviewCard } from '@wendle/common/contract';
import { router, useNavigation } from 'expo-router';
import { useT } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { reviewStartParams } from '../../review/review-request';
import { topicStudyStep } from './topic-study-step';
import { useOneAtATime } from './use-one-at-a-time';

/** Goes on with a topic's words where the learner stands: new ones first, then those that are due. */
export function useLearnTopic(slug: string, onAllDone: () => void) {
  const { signIn } = useT().topicStudy.learn;
  const { requireSignIn } = useFeatureGate();
  const navigation = useNavigation();

  const [check, checking] = useOneAtATime(async () => {
    const card = await findTopicCard(slug).catch(() => undefined);
    // Whoever has gone on to something else isn't called back.
    if (!navigation.isFocused()) return;
    const step = card ? topicStudyStep(card.progress) : 'learn';
    if (step === 'done') onAllDone();
    else
      router.push({
        pathname: '/review',
        params: reviewStartParams({ kind: step, source: { type: 'topic', slug }, count: 10 }),
      });
  });

  return { learn: (): void => void requireSignIn(signIn, check), checking };
}

async function findTopicCard(slug: string): Promise<VocabularyOverviewCard | undefined> {
  const { learn } = await mobileRpc.app.learning.vocabulary.overview({ topicSlug: slug });
  return learn.find(({ source }) => source.type === 'topic' && source.slug === slug);
}
