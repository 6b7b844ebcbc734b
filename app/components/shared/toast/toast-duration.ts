/**
 * Works out how many milliseconds a toast stays. Reading times of title and description are added
 * to a fixed base, and the sum is then held between the severity's minimum and a common maximum.
 */
export type ToastSeverity = 'neutral' | 'warning' | 'error';

const BASE_MS = 1000;
const CJK_CHARACTER_MS = 160;
const OTHER_CHARACTER_MS = 60;
const DESCRIPTION_MS = 1500;
const LONGEST_MS = 9000;
const SHORTEST_MS: Record<ToastSeverity, number> = { neutral: 3000, warning: 3500, error: 4000 };

const cjkCharacter = /^[\u3000-\u303f\u3400-\u9fff\uf900-\ufaff\uff00-\uffef]$/;

/** How long a toast stays: as long as its texts take to read. */
export function toastDuration(
  title: string,
  description?: string,
  severity: ToastSeverity = 'neutral',
): number {
  const total = BASE_MS + readingTime(title) + readingTime(description) + (description ? DESCRIPTION_MS : 0);
  return Math.min(Math.max(total, SHORTEST_MS[severity]), LONGEST_MS);
}

function readingTime(text = ''): number {
  let time = 0;
  // Walks by code points, so a character made of two UTF-16 units counts once.
  for (const character of text.trim()) {
    time += cjkCharacter.test(character) ? CJK_CHARACTER_MS : OTHER_CHARACTER_MS;
  }
  return time;
}
