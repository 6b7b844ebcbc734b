/*
 * Replaces the controls that start or move the narration with a prompt to sign in, once the
 * listener is known to be a guest. Others get the same handle back unchanged. Pausing, rate,
 * looping and all that is shown pass through for guests too.
 */
import { useRef } from 'react';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { useAuthState } from '@/lib/auth-state';
import { monotonicNow } from '@/platform/clock';
import type { ArticleAudioControls } from './use-article-audio';

const REPORT_INTERVAL_MS = 1000;

/** Asks guests to sign in wherever they would hear the article. Until it is known who listens, nobody is asked. */
export function useGuestAudioGate(audio: ArticleAudioControls): ArticleAudioControls {
  const { status } = useAuthState();
  const { signedIn, requireSignIn } = useFeatureGate();
  const { signInTitle, signInDetail } = useT().accessLimits.audio;
  // Lower than any clock reading, so the first prompt is reported.
  const reportedAt = useRef(Number.NEGATIVE_INFINITY);
  if (signedIn || status === 'loading') return audio;

  const askToSignIn = () => {
    const now = monotonicNow();
    // Only the report is held back, the prompt comes each time. Taps at 0, 400 and 1000 ms give
    // three prompts and two reports.
    if (now - reportedAt.current >= REPORT_INTERVAL_MS) {
      reportedAt.current = now;
      analytics.capture('auth_gate_shown', { reason: 'audio', screen: 'article_reader' });
    }
    requireSignIn({ title: signInTitle, detail: signInDetail });
  };
  return {
    ...audio,
    toggleArticle: askToSignIn,
    toggleSegment: askToSignIn,
    playArticle: askToSignIn,
    skipSegment: askToSignIn,
    seekToFraction: askToSignIn,
  };
}
