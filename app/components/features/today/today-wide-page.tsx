import { memo } from 'react';
import { GuestWebHome } from './wide/guest-web-home';
import { TodayWebHome } from './wide/today-web-home';

/** Up next in wide windows. */
export const TodayWidePage = memo(function TodayWidePage({ signedIn }: { signedIn: boolean }) {
  return signedIn ? <TodayWebHome /> : <GuestWebHome />;
});
