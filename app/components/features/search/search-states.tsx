import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';

interface SearchStateTexts {
  title?: string;
  detail?: string;
}

export function SearchErrorState({ onRetry, title, detail }: SearchStateTexts & { onRetry: () => void }) {
  const { search } = useT();
  return (
    <StateView
      compact
      tone="danger"
      icon="close-circle"
      title={title ?? search.errorTitle}
      detail={detail ?? search.errorDetail}
      actionLabel={search.retry}
      onAction={onRetry}
    />
  );
}

export function SearchEmptyState({ title, detail }: SearchStateTexts) {
  const { search } = useT();
  return <StateView compact title={title ?? search.emptyTitle} detail={detail ?? search.emptyDetail} />;
}
