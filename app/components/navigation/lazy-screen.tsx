import { type ComponentType, useLayoutEffect, useSyncExternalStore } from 'react';
import { goHome } from '@/components/shared/layout/go-home';
import { ErrorFallback } from './error-fallback';
import { LoadingScreen } from './loading-screen';
import { type ScreenCodeStore, screenCodeStore } from './screen-code';

/** A screen whose code comes when it first opens, unless it is at hand by then. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  atHand?: () => ComponentType<Props> | null,
) {
  const code = screenCodeStore(load, atHand);
  return (props: Props) => <ScreenOfCode code={code} screenProps={props} />;
}

interface ScreenOfCodeProps<Props> {
  code: ScreenCodeStore<Props>;
  screenProps: Props;
}

function ScreenOfCode<Props extends object>({ code, screenProps }: ScreenOfCodeProps<Props>) {
  // A store, because React draws its changes before the next frame: code that is here already shows no wait.
  const shown = useSyncExternalStore(code.subscribe, code.getSnapshot);
  useLayoutEffect(() => {
    code.open();
  }, [code]);
  if (shown.status === 'ready') return <shown.Screen {...screenProps} />;
  if (shown.status === 'loading') return <LoadingScreen />;
  return <ErrorFallback onRetry={code.retry} onHome={goHome} unreachable={shown.status === 'unreachable'} />;
}
