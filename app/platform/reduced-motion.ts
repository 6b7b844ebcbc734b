/*
 * Mirrors the system's setting in one variable that all components share. It is false until the
 * first query answers, and stays so if that fails; later changes arrive by event.
 */
import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { createEmitter } from './emitter';

const changes = createEmitter();
let reduced = false;

AccessibilityInfo.addEventListener('reduceMotionChanged', update);
AccessibilityInfo.isReduceMotionEnabled().then(update, () => {});

export const isMotionReduced = (): boolean => reduced;

export const useReducedMotion = (): boolean => useSyncExternalStore(changes.add, isMotionReduced);

function update(next: boolean): void {
  if (next === reduced) return;
  reduced = next;
  changes.emit();
}
