/** A generator that gives the same numbers, from 0 up to 1, for the same seed everywhere. */
export function seededRandom(seed: string): () => number {
  // The seed is hashed into 32 bits, one code point at a time; an empty seed leaves this starting
  // value.
  let state = 0x811c9dc5;
  for (const character of seed) state = Math.imul(state ^ (character.codePointAt(0) ?? 0), 0x01000193);
  return () => {
    // Each call moves on the state held by this closure, so a number depends on how many were
    // drawn before it.
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)) ^ mixed;
    // The unsigned shift removes the sign, so the quotient is at least 0 and below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export function seededShuffle<Item>(items: readonly Item[], seed: string): Item[] {
  const random = seededRandom(seed);
  const shuffled = [...items];
  // Fisher-Yates from the end: each place swaps with itself or an earlier one. Another order of
  // draws would change the result for existing seeds.
  for (let index = shuffled.length - 1; index > 0; index--) {
    const other = Math.floor(random() * (index + 1));
    [shuffled[index], shuffled[other]] = [shuffled[other] as Item, shuffled[index] as Item];
  }
  return shuffled;
}
