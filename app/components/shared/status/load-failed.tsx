import { StateView } from './state-view';

interface LoadFailedProps {
  /** The screen's own words for it. */
  texts: { loadFailed: string; loadFailedDetail?: string; retry: string };
  onRetry: () => void;
  /** Less space above and below, for a section of a screen. */
  compact?: boolean;
}

/** In the place of what couldn't load, with a way to try again. */
export const LoadFailed = ({
  texts: { loadFailed, loadFailedDetail, retry },
  onRetry,
  compact,
}: LoadFailedProps) => (
  <StateView
    compact={compact}
    tone="danger"
    icon="close-circle"
    title={loadFailed}
    detail={loadFailedDetail}
    actionLabel={retry}
    onAction={onRetry}
  />
);
