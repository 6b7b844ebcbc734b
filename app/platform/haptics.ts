import * as Haptics from 'expo-haptics';

export type HapticFeedback = 'tap' | 'correct' | 'wrong' | 'success';

const feedback: Record<HapticFeedback, () => Promise<void>> = {
  tap: () => Haptics.selectionAsync(),
  correct: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  wrong: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Warning),
  success: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
};

/** Feedback is a courtesy: a device that refuses it is no error. */
export async function playHaptic(kind: HapticFeedback): Promise<void> {
  try {
    await feedback[kind]();
  } catch {}
}
