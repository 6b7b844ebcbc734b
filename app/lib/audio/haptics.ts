import { type HapticFeedback, playHaptic } from '@/platform/haptics';
import { feedbackSettings } from '@/state/feedback-settings';

/** Felt only while the learner wants it. */
export const haptics = {
  tap: () => feel('tap'),
  correct: () => feel('correct'),
  wrong: () => feel('wrong'),
  success: () => feel('success'),
};

/** Whoever switches it on feels at once what it is. */
export function switchHaptics(on: boolean): void {
  feedbackSettings.set({ haptics: on });
  haptics.tap();
}

export const useHaptics = () => haptics;

function feel(kind: HapticFeedback): void {
  if (feedbackSettings.get().haptics) playHaptic(kind);
}
