import { memo } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { GuestWebHome } from './wide/guest-web-home';
import { TodayWebHome } from './wide/today-web-home';

/** Up next in wide windows. */
export const TodayWidePage = memo(function TodayWidePage({ signedIn }: { signedIn: boolean }) {
  const userId = useAuthState().user?.id;
  return signedIn ? <TodayWebHome key={userId} /> : <GuestWebHome />;
});
