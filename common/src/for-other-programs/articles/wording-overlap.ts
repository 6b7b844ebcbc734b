import { removePunctuation } from '../text/bare-text';

export type SharedPassages = {
  /** The share of the text that the other one repeats, from 0 to 1. */
  readonly coverage: number;
  readonly excessive: boolean;
  /** The longest passages, cut to a length that a message can show. */
  readonly examples: readonly string[];
};

/** The wording alone: dates, counts and durations written in digits may repeat in every version. */
export function normalizeReading(text: string): string {
  return removePunctuation(text.normalize('NFKC').replace(/[0-9]+(?:年|月|日|小时)?/g, ''));
}

/** How much two texts are worded alike, from 0 to 1; short texts prove nothing and count as 0. */
export function getArticleWordingSimilarity(text: string, other: string): number {
  const [first, second] = [bigrams(normalizeReading(text)), bigrams(normalizeReading(other))];
  if (Math.min(first.size, second.size) < MIN_COMPARED_BIGRAMS) return 0;
  let shared = 0;
  for (const [pair, count] of first.counts) shared += Math.min(count, second.counts.get(pair) ?? 0);
  return (2 * shared) / (first.size + second.size);
}

/** What a text repeats of another; both in reading form. */
export function getSharedBodyPassages(text: string, other: string, maxCoverage = 0.35): SharedPassages {
  const characters = Array.from(text);
  const known = new Set(runs(Array.from(other), PASSAGE_WINDOW));
  const passages: { readonly start: number; end: number }[] = [];
  for (const [start, run] of runs(characters, PASSAGE_WINDOW).entries()) {
    if (!known.has(run)) continue;
    const current = passages.at(-1);
    if (current && start <= current.end) current.end = start + PASSAGE_WINDOW;
    else passages.push({ start, end: start + PASSAGE_WINDOW });
  }
  const shared = passages.reduce((sum, { start, end }) => sum + end - start, 0);
  const coverage = shared / Math.max(1, characters.length);
  return {
    coverage,
    excessive: shared >= MIN_EXCESSIVE_CHARACTERS && coverage >= maxCoverage,
    examples: passages
      .toSorted((a, b) => b.end - b.start - (a.end - a.start))
      .slice(0, MAX_EXAMPLES)
      .map(({ start, end }) => characters.slice(start, Math.min(end, start + MAX_EXAMPLE_LENGTH)).join('')),
  };
}

/** The first passage that the endings of both texts have in common; both in reading form. */
export function getSharedClosingRun(text: string, other: string): string | null {
  const closingRuns = (body: string) => runs(Array.from(body).slice(-CLOSING_LENGTH), CLOSING_RUN);
  const known = new Set(closingRuns(text));
  return closingRuns(other).find((run) => known.has(run)) ?? null;
}

const MIN_COMPARED_BIGRAMS = 60;
const PASSAGE_WINDOW = 12;
const MIN_EXCESSIVE_CHARACTERS = 60;
const MAX_EXAMPLES = 3;
const MAX_EXAMPLE_LENGTH = 60;
const CLOSING_LENGTH = 140;
const CLOSING_RUN = 28;

function bigrams(text: string): { readonly counts: ReadonlyMap<string, number>; readonly size: number } {
  const pairs = runs(Array.from(text), 2);
  const counts = new Map<string, number>();
  for (const pair of pairs) counts.set(pair, (counts.get(pair) ?? 0) + 1);
  return { counts, size: pairs.length };
}

/** Every stretch of so many neighbouring characters, by where it starts. */
function runs(characters: readonly string[], length: number): string[] {
  const count = Math.max(0, characters.length - length + 1);
  return Array.from({ length: count }, (_, start) => characters.slice(start, start + length).join(''));
}
