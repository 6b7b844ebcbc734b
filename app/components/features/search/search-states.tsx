/*
 * Draws the two ends of a search without results, a failed load with a retry button and an empty
 * result. Title and detail fall back to the search translations separately, so a caller can
 * replace one and keep the other.
 */
import { LoadFailed } from '@/components/shared/status/load-failed';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';

interface SearchStateTexts {
  title?: string;
  detail?: string;
}

export function SearchErrorState({ onRetry, title, detail }: SearchStateTexts & { onRetry: () => void }) {
  const { search } = useT();
  return (
    <LoadFailed
      compact
      texts={{
        loadFailed: title ?? search.errorTitle,
        loadFailedDetail: detail ?? search.errorDetail,
        retry: search.retry,
      }}
      onRetry={onRetry}
    />
  );
}

export function SearchEmptyState({ title, detail }: SearchStateTexts) {
  const { search } = useT();
  return <StateView compact title={title ?? search.emptyTitle} detail={detail ?? search.emptyDetail} />;
}
