import { swap } from '../engine/seeded-shuffle';

/** The same order for the same run number. */
export function shuffled<Item>(items: readonly Item[], seed: number): Item[] {
  const copy = [...items];
  let state = seed * 9301 + 49297;
  for (let last = copy.length - 1; last > 0; last -= 1) {
    state = (state * 9301 + 49297) % 233280;
    swap(copy, last, Math.floor((state / 233280) * (last + 1)));
  }
  return copy;
}
