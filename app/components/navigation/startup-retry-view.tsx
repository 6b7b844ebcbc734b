import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';
import { onForegroundChange } from '@/platform/app-state';
import { monotonicNow } from '@/platform/clock';

export const STARTUP_AUTO_RETRY_THROTTLE_MS = 1_000;

/** In the app's place while its server can't be reached. Coming back to the app tries again by itself. */
export function StartupRetryView({ onRetry }: { onRetry: () => Promise<void> }) {
  const { title, detail, action } = useT().auth.startupRetry;
  const { retrying, retry } = useRetry(onRetry);

  useEffect(() => {
    let lastRetry = Number.NEGATIVE_INFINITY;
    return onForegroundChange((foreground) => {
      const now = monotonicNow();
      if (!foreground || now - lastRetry < STARTUP_AUTO_RETRY_THROTTLE_MS) return;
      if (retry()) lastRetry = now;
    });
  }, [retry]);

  return (
    <View className="flex-1 justify-center bg-app dark:bg-app-dark">
      <StateView
        icon="refresh-outline"
        loading={retrying}
        title={title}
        detail={detail}
        actionLabel={action}
        onAction={retry}
      />
    </View>
  );
}

/** One retry at a time, always of the latest action. `retry` tells whether it began one. */
function useRetry(onRetry: () => Promise<void>) {
  const [retrying, setRetrying] = useState(false);
  const inFlight = useRef(false);
  const latest = useRef(onRetry);
  useEffect(() => {
    latest.current = onRetry;
  });
  const retry = useCallback((): boolean => {
    if (inFlight.current) return false;
    inFlight.current = true;
    setRetrying(true);
    setTimeout(async () => {
      await latest.current().catch(() => {});
      inFlight.current = false;
      setRetrying(false);
    }, 0);
    return true;
  }, []);
  return { retrying, retry };
}
