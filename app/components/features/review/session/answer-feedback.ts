/*
 * Gives the haptic and sound signals for an answer: `tellVerdict` sorts a server verdict into one
 * of two helpers, which also work without a verdict.
 */
import type { ReviewResolution } from '@wendle/common/contract';
import { haptics } from '@/lib/audio/haptics';
import { playSoundEffect } from '@/lib/audio/sound-effects';
import { COMBO_MIN } from '../review-rules';

/**
 * The streak must already count this answer, or the combo sound comes one answer late.
 */
export function celebrateRightAnswer(streak: number): void {
  haptics.correct();
  playSoundEffect(streak >= COMBO_MIN ? 'combo' : 'correct');
}

export function tellWrongAnswer(): void {
  haptics.wrong();
  playSoundEffect('wrong');
}

/** A word that was given up or is known already gets neither praise nor blame. */
export function tellVerdict(verdict: ReviewResolution, streak: number): void {
  // A 'wrong' verdict is told by its status, the others by their outcome; one that matches neither
  // check below stays silent.
  const outcome = verdict.status === 'wrong' ? 'wrong' : verdict.outcome;
  if (outcome === 'correct' || outcome === 'correct_after_retry') celebrateRightAnswer(streak);
  if (outcome === 'wrong' || outcome === 'revealed_after_two_mistakes') tellWrongAnswer();
}
