/** The same order for the same seed, on every device. */
export function seededShuffle<Item>(items: readonly Item[], seed: string): Item[] {
  const random = mulberry32(hashSeed(seed));
  const shuffled = [...items];
  // Fisher–Yates from the back: each place swaps with one at or before it, itself included, so 0
  // to last are all possible.
  for (let last = shuffled.length - 1; last > 0; last -= 1)
    swap(shuffled, last, Math.floor(random() * (last + 1)));
  return shuffled;
}

export function swap<Item>(items: Item[], one: number, other: number): void {
  const [first, second] = [items[one], items[other]];
  // An index outside the list changes nothing.
  if (first === undefined || second === undefined) return;
  items[one] = second;
  items[other] = first;
}

/** FNV-1a over whole UTF-16 units. */
export function hashSeed(seed: string): number {
  let hash = 0x811c9dc5;
  // Math.imul keeps the low 32 bits exactly, where a plain product could lose them to rounding.
  for (let index = 0; index < seed.length; index += 1)
    hash = Math.imul(hash ^ seed.charCodeAt(index), 0x01000193);
  return hash >>> 0;
}

/** Numbers from 0 up to 1. */
function mulberry32(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    // Made unsigned before the division, which keeps the result from 0 to below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
