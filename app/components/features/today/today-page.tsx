import { memo } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { GuestToday } from './guest-today';
import { TodayContent } from './today-content';

/** Up next, the first page of the article tab. */
export const TodayPage = memo(function TodayPage({ signedIn }: { signedIn: boolean }) {
  const userId = useAuthState().user?.id;
  return signedIn ? <TodayContent key={userId} /> : <GuestToday />;
});
