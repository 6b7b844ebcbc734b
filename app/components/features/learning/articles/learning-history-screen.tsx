/*
 * Shows the learner's finished articles, either as a whole screen with a header or as a bare body
 * for another page. The body wraps the list in a sign-in gate, and the list hands the paged
 * history, its texts and a row renderer to ListedArticles, which chooses between skeleton,
 * failure, empty state and rows.
 */
import type { LearningHistoryEntry } from '@wendle/common/contract';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useOpenArticle } from '../../library/use-open-article';
import { LearningHistoryRow } from './learning-history-row';
import { ListedArticles } from './listed-articles';
import { ListedArticlesSkeleton } from './listed-articles-skeleton';
import { OwnListGate } from './own-list-gate';
import { useLearningHistory } from './use-learning-history';

export function LearningHistoryScreen() {
  const { title, subtitle } = useT().learningHistory;
  return (
    <StackScreen title={title} subtitle={subtitle} scroll={false}>
      <LearningHistoryBody />
    </StackScreen>
  );
}

/** The finished articles without a header, also for a wider page. */
export const LearningHistoryBody = () => (
  <OwnListGate texts={useT().profile.prompts.history} icon="time-outline">
    <LearningHistoryList />
  </OwnListGate>
);

const HistorySkeleton = () => <ListedArticlesSkeleton label={useT().learningHistory.loading} />;

function LearningHistoryList() {
  const openArticle = useOpenArticle();
  // An article is opened by the entry's slug, not by the id that keys the rows. The cover URL goes
  // along with it.
  const open = useStableCallback(({ slug, coverImageUrl }: LearningHistoryEntry) => {
    openArticle({ id: slug, coverImageUrl });
  });
  return (
    <ListedArticles
      list={useLearningHistory()}
      texts={useT().learningHistory}
      emptyIcon="book-outline"
      emptyPage="next"
      skeleton={<HistorySkeleton />}
      renderRow={(entry, place) => <LearningHistoryRow entry={entry} {...place} onOpen={open} />}
    />
  );
}
