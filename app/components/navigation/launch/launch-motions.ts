/*
 * Collects the launch motions by name, each checked against the shared shape while the exact keys
 * stay known.
 */
import { inkBloomMotion } from './ink-bloom';
import type { LaunchMotion } from './launch-motion';
import { pageTurnMotion } from './page-turn';
import { strokeWriteMotion } from './stroke-write';

export const LAUNCH_MOTIONS = {
  pageTurn: pageTurnMotion,
  inkBloom: inkBloomMotion,
  strokeWrite: strokeWriteMotion,
} satisfies Record<string, LaunchMotion>;
