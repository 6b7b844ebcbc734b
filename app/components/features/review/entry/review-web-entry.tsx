import type { VocabularySessionKind } from '@wendle/common';
import type { VocabularyOverviewCard } from '@wendle/common/contract';
import { memo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { WebContainer } from '@/components/shared/layout/web-columns';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { useT } from '@/i18n';
import { useVocabularyOverview } from '../../vocabulary/vocabulary-overview-query';
import type { ReviewStartRequest } from '../review-request';
import { Collections } from './collections';
import { EntryHeader } from './entry-header';
import { StartDrawer } from './start-drawer';

interface ReviewWebEntryProps {
  onStart: (request: ReviewStartRequest) => void;
  /** Kept free above the content. */
  topInset: number;
  initialTab?: VocabularySessionKind;
}

const THREE_COLUMNS_WIDTH = 900;

/** Where rounds are chosen on wide windows: by the collection that they draw from. */
export const ReviewWebEntry = memo(function ReviewWebEntry({
  onStart,
  topInset,
  initialTab = 'review',
}: ReviewWebEntryProps) {
  const { review } = useT();
  const [tab, setTab] = useState(initialTab);
  const [chosen, setChosen] = useState<VocabularyOverviewCard | null>(null);
  const { width, onLayout } = useContainerWidth();
  const { data: overview, isError, refetch } = useVocabularyOverview();
  return (
    <>
      <ScrollView contentContainerStyle={{ paddingTop: topInset + 16, paddingBottom: 48 }}>
        <WebContainer withNav={false}>
          <View onLayout={onLayout}>
            <EntryHeader width={width} tab={tab} dueCount={overview?.dueCount ?? 0} onTabChange={setTab} />
          </View>
          {overview && (
            <Collections
              overview={overview}
              kind={tab}
              columns={width >= THREE_COLUMNS_WIDTH ? 3 : 2}
              onOpen={setChosen}
            />
          )}
          {!overview && isError && <LoadFailed texts={review} onRetry={refetch} />}
          {!overview && !isError && (
            <SkeletonGroup className="mt-8 gap-3">
              <Skeleton width="100%" height={96} className="rounded-card" />
              <Skeleton width="100%" height={96} className="rounded-card" />
            </SkeletonGroup>
          )}
        </WebContainer>
      </ScrollView>
      <StartDrawer card={chosen} kind={tab} onClose={() => setChosen(null)} onStart={onStart} />
    </>
  );
});
