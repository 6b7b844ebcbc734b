import { useEffect } from 'react';
import { launchGate } from '@/state/launch-gate';
import { usePageOnScreen } from '../status/motion-activity';

/** For the pages of the home screen: tells the launch that one of them has something to show. */
export function useReportLaunchContent(ready: boolean): void {
  const onScreen = usePageOnScreen();
  useEffect(() => {
    if (ready && onScreen) launchGate.reportContent();
  }, [ready, onScreen]);
}
