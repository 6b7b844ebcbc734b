/*
 * Shows how a list looks when it is empty, failed, loading or paged. The paged one runs on made-up
 * stories: ReadingHistory holds the order, the page count and the kind of load under way, and a
 * timer takes the place of a request. The list's callbacks go through load, which changes that
 * state, and the rows are then built anew from the page count.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { StackColumn } from '@/components/shared/layout/stack-screen-layout';
import { ListRow } from '@/components/shared/list/list-row';
import { PaginatedList } from '@/components/shared/list/paginated-list';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { StateView } from '@/components/shared/status/state-view';
import { Specimen } from './specimen';

/**
 * Three pages of 12 make the 36 stories that the subtitle names, so that text has to follow a
 * change to either number.
 */
const PAGE_SIZE = 12;
const LAST_PAGE = 3;
const failure = {
  loadFailed: 'This list can’t be loaded',
  loadFailedDetail: 'Check your connection.',
  retry: 'Try again',
};
/**
 * The label doubles as the value, so the order state and the list's resetKey hold the shown word
 * itself.
 */
const orders = ['Newest', 'Oldest'].map((label) => ({ value: label, label }));

export function StatesPage() {
  return (
    <>
      <Specimen name="StateView: empty, LoadFailed, loading">
        <StateView title="No words yet" detail="Words that you save while you read wait for you here." />
        <LoadFailed compact texts={failure} onRetry={() => {}} />
        <StateView compact tone="success" loading title="Making your worksheet" />
      </Specimen>
      <Specimen name="StackScreen with a PaginatedList">
        <View className="h-[640px] overflow-hidden rounded-card border border-line dark:border-line-dark">
          <ReadingHistory />
        </View>
      </Specimen>
    </>
  );
}

function ReadingHistory() {
  const [order, setOrder] = useState('Newest');
  const [pages, setPages] = useState(1);
  // null means idle. With one value for both kinds of load, loadingMore and refreshing can't be
  // true together.
  const [loading, setLoading] = useState<'more' | 'again' | null>(null);
  const load = (what: 'more' | 'again') => {
    // While a load is under way, a further one is dropped, not queued.
    if (loading) return;
    setLoading(what);
    setTimeout(() => {
      // 'more' takes 1 page to 2, so 12 rows become 24; at 3 pages hasMore turns false. 'again'
      // goes back to the first 12.
      setPages((count) => (what === 'more' ? count + 1 : 1));
      setLoading(null);
    }, 800);
  };
  return (
    <StackScreen scroll={false} title="Reading history" subtitle="36 stories" onBack={() => {}}>
      <StackColumn className="flex-1">
        <SegmentedControl options={orders} value={order} onChange={setOrder} />
        <PaginatedList
          data={Array.from({ length: pages * PAGE_SIZE }, (_, story) => `Story ${story + 1}`)}
          keyExtractor={(title) => title}
          renderItem={({ item }) => (
            <ListRow title={item} detail="Read today" icon="book-outline" onPress={() => {}} />
          )}
          hasMore={pages < LAST_PAGE}
          loadingMore={loading === 'more'}
          onLoadMore={() => load('more')}
          refreshing={loading === 'again'}
          onRefresh={() => load('again')}
          resetKey={order}
          endMessage="You have seen them all"
        />
      </StackColumn>
    </StackScreen>
  );
}
