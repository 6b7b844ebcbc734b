import { memo } from 'react';
import { GuestToday } from './guest-today';
import { LearnerPicks } from './learner-picks';

/** Up next, the first page of the article tab. */
export const TodayPage = memo(function TodayPage({ signedIn }: { signedIn: boolean }) {
  return signedIn ? <LearnerPicks /> : <GuestToday />;
});
