import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Sheet } from '@/components/shared/sheet/sheet';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { RetryRow } from '@/components/shared/status/retry-row';
import { ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { StateView } from '@/components/shared/status/state-view';
import { getMessages, useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { showAlert } from '@/platform/alert';
import { type ToolHistoryItem, ToolHistoryRow } from './tool-history-row';

interface HistoryListProps {
  items: readonly ToolHistoryItem[];
  loading: boolean;
  error: boolean;
  hasMore: boolean;
  loadingMore: boolean;
  selectedId: string | null;
  deletingId: string | null;
  onLoadMore: () => void;
  onRetry: () => void;
  onSelect: (id: string) => void;
  onDelete: (id: string) => void;
}

interface ToolHistorySheetProps extends HistoryListProps {
  visible: boolean;
  onClose: () => void;
  title: string;
}

/** What the tool made before, to be opened again or deleted. */
export function ToolHistorySheet({ visible, onClose, title, onSelect, ...list }: ToolHistorySheetProps) {
  const { close: closeLabel } = useT().toolScreens.history;
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={title}
      closeButton
      closeLabel={closeLabel}
      share={0.8}
      wide="side"
      swipeToDismiss={false}
    >
      {({ close }) => (
        <HistoryList
          {...list}
          onSelect={(id) => {
            onSelect(id);
            close();
          }}
        />
      )}
    </Sheet>
  );
}

function HistoryList({
  items,
  loading,
  error,
  hasMore,
  loadingMore,
  selectedId,
  deletingId,
  onLoadMore,
  onRetry,
  onSelect,
  onDelete,
}: HistoryListProps) {
  const texts = useT().toolScreens.history;
  const select = useStableCallback(onSelect);
  const confirmDelete = useStableCallback((id: string) => askToDelete(() => onDelete(id)));
  if (loading) return <ListCardSkeleton rows={3} withIcon={false} label={texts.loading} />;
  if (items.length === 0) {
    if (error) return <LoadFailed compact texts={texts} onRetry={onRetry} />;
    return <StateView compact icon="time-outline" title={texts.emptyTitle} detail={texts.emptyDetail} />;
  }
  return (
    <View>
      {items.map((item, index) => (
        <ToolHistoryRow
          key={item.id}
          item={item}
          first={index === 0}
          last={index === items.length - 1}
          selected={item.id === selectedId}
          deleting={item.id === deletingId}
          onSelect={select}
          onDelete={confirmDelete}
        />
      ))}
      {hasMore && (
        <View className="mt-4">
          {error && !loadingMore ? (
            <RetryRow texts={texts} onRetry={onLoadMore} />
          ) : (
            <ChunkyButton
              size="sm"
              variant="outline"
              label={texts.loadMore}
              loading={loadingMore}
              onPress={onLoadMore}
              className="self-center"
            />
          )}
        </View>
      )}
    </View>
  );
}

function askToDelete(onConfirm: () => void): void {
  const { deleteTitle, deleteDetail, cancel, confirmDelete } = getMessages().toolScreens.history;
  showAlert(deleteTitle, deleteDetail, [
    { text: cancel, style: 'cancel' },
    { text: confirmDelete, style: 'destructive', onPress: onConfirm },
  ]);
}
