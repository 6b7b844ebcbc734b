/*
 * Gives a learner a daily article without a plan, using the guest's pick rule on the first page of
 * articles at the learner's level. The profile has to settle before the query runs, and the result
 * feeds both the card and the list below it.
 */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { ScrollView, type View } from 'react-native';
import { useReportLaunchContent } from '@/components/shared/use-report-launch-content';
import { fetchRemoteArticles } from '@/lib/articles/fetch-articles';
import { deviceLocalDate } from '@/lib/local-date';
import { useProfile } from '@/lib/use-profile';
import { useOpenArticle } from '../library/use-open-article';
import { GuestPickBlock } from './guest-pick-block';
import { GUEST_DEFAULT_LEVEL, guestPick } from './guest-today-plan';
import { LearningPathList } from './learning-path-list';

/** One article of the learner's own level, and more of them. */
export function LearnerPicks() {
  const { profile, loading: profileLoading } = useProfile();
  // The chosen reading level goes before the assessed one, and N5 serves when neither is set.
  const level = profile?.articleReadingLevel ?? profile?.assessedJlptLevel ?? GUEST_DEFAULT_LEVEL;
  // The level is part of the key, so each level has its own cached list.
  const articles = useQuery({
    queryKey: ['today-guest', level],
    queryFn: ({ signal }) => fetchRemoteArticles({ jlptLevel: level, page: 1 }, signal),
    enabled: !profileLoading,
  });
  const pick = guestPick(articles.data?.items ?? [], deviceLocalDate());
  // A query that is disabled and has no data is pending too, so the skeleton also covers the wait
  // for the profile.
  const loading = articles.isPending;
  useReportLaunchContent(!loading);
  const openArticle = useOpenArticle();
  const card = useRef<View>(null);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      className="flex-1"
      contentContainerClassName="w-full max-w-[760px] gap-6 self-center px-5 pt-3 pb-28"
    >
      <GuestPickBlock
        home={{ loading, failed: articles.isLoadingError, pick, articles }}
        cardRef={card}
        onOpen={openArticle}
      />
      {pick.more.length > 0 && <LearningPathList articles={pick.more} onOpenArticle={openArticle} />}
    </ScrollView>
  );
}
