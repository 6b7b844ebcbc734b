import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { confirmedAuthStatus } from '@/lib/auth-controller';
import { useAuthState } from '@/lib/auth-state';
import { onBeforeSignOut } from '@/lib/before-sign-out';
import { readingReports } from '@/lib/reading-reports';
import { invalidateArticleLists, invalidateArticleProgress } from '@/lib/stale-answers';

/** Sees to it that what was read without a line counts once there is one, wherever its reader is by then. */
export function ReadingReportsBridge() {
  const client = useQueryClient();
  const auth = useAuthState();
  const userId = confirmedAuthStatus(auth) === 'authenticated' ? auth.user?.id : undefined;

  useEffect(() => {
    if (!userId) return;
    readingReports.send();
    const stopSending = onBeforeSignOut(readingReports.send);
    const stopListening = client.getQueryCache().subscribe((event) => {
      // Whatever it was that the server answered, it is there.
      const isAnswer = event.type === 'updated' && event.action.type === 'success' && !event.action.manual;
      if (isAnswer) readingReports.send();
    });
    return () => {
      stopSending();
      stopListening();
    };
  }, [client, userId]);

  useEffect(
    () =>
      readingReports.onCaughtUp(() => {
        invalidateArticleProgress(client);
        invalidateArticleLists(client);
        // A story on screen learns of its marks while it is read, and need not come again.
        client.invalidateQueries({ queryKey: ['article-detail'], refetchType: 'none' });
      }),
    [client],
  );

  return null;
}
