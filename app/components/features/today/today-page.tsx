import { memo } from 'react';
import { GuestToday } from './guest-today';
import { TodayContent } from './today-content';

/** Up next, the first page of the article tab. */
export const TodayPage = memo(function TodayPage({ signedIn }: { signedIn: boolean }) {
  return signedIn ? <TodayContent /> : <GuestToday />;
});
