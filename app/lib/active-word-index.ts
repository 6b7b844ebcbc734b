interface TimedWord {
  startTimeMs: number;
  endTimeMs: number;
}

/** The word being spoken at a position; in a pause the one before it. -1 before the first. */
export function activeWordIndex(words: readonly TimedWord[] | null | undefined, seconds: number): number {
  if (!words || !Number.isFinite(seconds) || seconds < 0) return -1;
  const time = seconds * 1000;
  const next = words.findIndex(({ endTimeMs }) => time <= endTimeMs);
  if (next < 0) return words.length - 1;
  return time < (words[next]?.startTimeMs ?? 0) ? next - 1 : next;
}
