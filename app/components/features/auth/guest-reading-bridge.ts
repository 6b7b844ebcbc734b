import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { confirmedAuthStatus } from '@/lib/auth-controller';
import { useAuthState } from '@/lib/auth-state';
import { growingPauses } from '@/lib/growing-pauses';
import { handOverGuestReading } from '@/lib/guest-handover';
import { isRetryableNetworkOrServerError } from '@/lib/query-client';
import { invalidateArticleLists, invalidateArticleProgress } from '@/lib/stale-answers';
import { isForeground } from '@/platform/app-state';

/** Sees to it that an account learns of what its owner has read on this device as a guest. */
export function GuestReadingBridge() {
  const client = useQueryClient();
  const auth = useAuthState();
  const userId = confirmedAuthStatus(auth) === 'authenticated' ? auth.user?.id : undefined;

  useEffect(() => {
    if (!userId) return;
    const handOver = async () => {
      try {
        if (!(await handOverGuestReading(userId))) return;
        invalidateArticleProgress(client);
        invalidateArticleLists(client);
        // One call takes only a part of a long record.
        handOver();
      } catch (error) {
        if (isRetryableNetworkOrServerError(error)) pauses.wait();
      }
    };
    const pauses = growingPauses(() => {
      if (isForeground()) handOver();
      else pauses.wait();
    });
    handOver();
    return pauses.end;
  }, [client, userId]);

  return null;
}
