import type { JlptLevel } from '@wendle/common';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useFeatureGate } from '../auth/use-feature-gate';
import { openLearnSession } from './open-from-hub';

/** Begins to learn the words of a level, or asks to sign in. */
export function useLearnLevel(): (level: JlptLevel) => void {
  const { gate } = useT().vocabulary.hub.learn;
  const { requireSignIn } = useFeatureGate();
  return useStableCallback((level) => void requireSignIn(gate, () => openLearnSession(level)));
}
