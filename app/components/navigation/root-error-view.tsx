import type { ErrorBoundaryProps } from 'expo-router';
import { useEffect } from 'react';
import { getMessages } from '@/i18n';
import { reportError } from '@/lib/error-reporting';
import { SafeArea } from '@/platform/safe-area';
import { hideSplash } from '@/platform/splash';
import { ErrorFallback } from './error-fallback';

/** In the place of the whole app when even its outermost layers fail. */
export function ErrorBoundary({ error, retry }: ErrorBoundaryProps) {
  useEffect(() => reportError(error, { source: 'app.rootErrorBoundary' }), [error]);
  useEffect(() => {
    hideSplash();
  }, []);
  return (
    <SafeArea>
      <ErrorFallback messages={getMessages()} onRetry={retry} />
    </SafeArea>
  );
}
