import { Component, type ErrorInfo, type ReactNode } from 'react';
import { goHome } from '@/components/shared/layout/go-home';
import { reportError } from '@/lib/error-reporting';
import { getLocalCache } from '@/lib/local-cache';
import { isMissingCode } from '@/platform/later-code';
import { ErrorFallback } from './error-fallback';

interface Props {
  children: ReactNode;
}

/** Shows a way on when drawing the app fails. Leaving it builds everything inside anew. */
export class AppErrorBoundary extends Component<Props, { error: unknown }> {
  override state = { error: null };

  static getDerivedStateFromError(error: unknown) {
    return { error: error ?? new Error('Nothing was thrown') };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo): void {
    if (isMissingCode(error)) return;
    reportError(error, { source: 'app.errorBoundary', componentStack: componentStack ?? undefined });
    // Drawn again, a kept answer might fail again.
    getLocalCache().clearAll();
  }

  private readonly retry = () => this.setState({ error: null });

  private readonly home = () => {
    try {
      goHome();
    } catch {
      // Without a router the content alone starts again.
    }
    this.retry();
  };

  override render(): ReactNode {
    if (this.state.error === null) return this.props.children;
    const unreachable = isMissingCode(this.state.error);
    return <ErrorFallback onRetry={this.retry} onHome={this.home} unreachable={unreachable} />;
  }
}
