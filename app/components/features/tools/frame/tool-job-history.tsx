import type { AiJob, AiToolAccess } from '@wendle/common/contract';
import type { ToolHistoryItem } from './tool-history-row';
import { ToolHistorySheet } from './tool-history-sheet';
import type { useToolJobs } from './use-tool-jobs';

type ToolJobs<Entry> = ReturnType<typeof useToolJobs<object, AiToolAccess, AiJob, Entry>>;

interface ToolJobHistoryProps<Entry> {
  title: string;
  jobs: Pick<
    ToolJobs<Entry>,
    'history' | 'historyOpen' | 'setHistoryOpen' | 'currentId' | 'deletingId' | 'remove'
  >;
  toItem: (entry: Entry) => ToolHistoryItem;
  onOpen: (id: string) => void;
}

/** The jobs that a tool has done for the account. */
export function ToolJobHistory<Entry>({ title, jobs, toItem, onOpen }: ToolJobHistoryProps<Entry>) {
  const { history, setHistoryOpen } = jobs;
  return (
    <ToolHistorySheet
      visible={jobs.historyOpen}
      onClose={() => setHistoryOpen(false)}
      title={title}
      items={history.data?.pages.flatMap(({ items }) => items.map(toItem)) ?? []}
      loading={history.isPending}
      error={history.isError}
      hasMore={history.hasNextPage}
      loadingMore={history.isFetchingNextPage}
      selectedId={jobs.currentId}
      deletingId={jobs.deletingId ?? null}
      onLoadMore={history.fetchNextPage}
      onRetry={history.refetch}
      onSelect={onOpen}
      onDelete={jobs.remove}
    />
  );
}
