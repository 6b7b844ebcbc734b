import { LoadFailed } from '@/components/shared/status/load-failed';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';

interface ArticleLibraryEmptyProps {
  failed: boolean;
  onRetry: () => void;
  onClearFilters?: () => void;
}

/** In the place of a list without articles: why it has none, and what can be done about it. */
export function ArticleLibraryEmpty({ failed, onRetry, onClearFilters }: ArticleLibraryEmptyProps) {
  const { list } = useT().articles;
  if (failed) {
    return <LoadFailed texts={list} onRetry={onRetry} />;
  }
  return onClearFilters ? (
    <StateView
      icon="newspaper-outline"
      title={list.emptyFiltered}
      detail={list.emptyFilteredDetail}
      actionLabel={list.clearFilters}
      onAction={onClearFilters}
    />
  ) : (
    <StateView icon="newspaper-outline" title={list.empty} detail={list.emptyDetail} />
  );
}
