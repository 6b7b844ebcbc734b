import { toHiragana } from '@wendle/common';
import {
  LONG_VOWEL_KEYS,
  PREFERRED_ROMAJI,
  ROMAJI_INPUT_KEY,
  ROMAJI_KANA,
  ROMAJI_PREFIXES,
  ROMAJI_VOWELS,
  SOKUON_CONSONANTS,
} from './romaji-table';

/** How far an expected kana text has been typed. */
export interface RomajiProgress {
  /** Kana already matched. */
  done: number;
  /** Letters typed towards the next one. */
  pending: string;
}

export interface RomajiKeyResult extends RomajiProgress {
  /** Kana that this key matched. */
  accepted: number;
  wrong: boolean;
  completed: boolean;
  /** A single n has completed the final ん: a second one may follow out of habit. */
  autoN?: true;
}

interface GuidedStep {
  kana: string;
  pending: string;
}

/** The order in which a hint tries the keys when no usual spelling helps. */
const HINT_KEY_ORDER = "aiueoknstyhmrwgzdbpjcfvlx'-";

/** What a spelling stands for; at a place in an expected text also what it only stands for there. */
export const outputsFor = (spelling: string, expected = '', position = 0): string[] => [
  ...(ROMAJI_KANA.get(spelling) ?? []),
  ...extraOutputsFor(spelling, expected, position),
];

/** Particles typed as they sound, and a vowel typed for ー. Never at the beginning. */
export function extraOutputsFor(spelling: string, expected: string, position: number): string[] {
  if (position <= 0) return [];
  const next = expected[position];
  if (spelling === 'wa' && next === 'は') return ['は'];
  if (spelling === 'e' && next === 'へ') return ['へ'];
  if (spelling.length === 1 && next === 'ー' && vowelsAfter(expected[position - 1]).includes(spelling))
    return ['ー'];
  return [];
}

/** The vowel letters that may be typed for a ー after a kana. */
export const vowelsAfter = (kana = ''): string => LONG_VOWEL_KEYS.get(kana) ?? '';

/** Whether letters can still become the kana expected at a place. */
export function canPendingLeadTo(pending: string, expected: string, position: number): boolean {
  if (pending === '') return true;
  const rest = expected.slice(position);
  if (rest === '') return false;
  if (beginsWithAny(rest, ROMAJI_PREFIXES.get(pending) ?? [])) return true;
  if (pending === 'w' && position > 0 && rest.startsWith('は')) return true;
  if (pending === 'n' && rest.startsWith('ん')) return true;
  if (!isSokuonConsonant(pending) || !rest.startsWith('っ') || rest.length === 1) return false;
  return (
    canPendingLeadTo(pending, expected, position + 1) ||
    (pending === 't' && canPendingLeadTo('c', expected, position + 1))
  );
}

/** What one more key does at a place of an expected hiragana text, or null when it can't fit. */
export function stepGuided(
  expected: string,
  position: number,
  pending: string,
  key: string,
): GuidedStep | null {
  const spelling = pending + key;
  const rest = expected.slice(position);
  const kana = outputsFor(spelling, expected, position).find((output) => rest.startsWith(output));
  if (kana !== undefined) return { kana, pending: '' };
  if (isDoubledConsonant(spelling) && rest.startsWith('っ') && canPendingLeadTo(key, expected, position + 1))
    return { kana: 'っ', pending: key };
  if (pending === 'n' && rest.startsWith('ん') && endsSingleN(key)) {
    const next = stepGuided(expected, position + 1, '', key);
    return next && { kana: `ん${next.kana}`, pending: next.pending };
  }
  return canPendingLeadTo(spelling, expected, position) ? { kana: '', pending: spelling } : null;
}

/** One key pressed towards an expected kana text. A wrong one leaves the progress as it was. */
export function applyRomajiKey(expected: string, progress: RomajiProgress, key: string): RomajiKeyResult {
  const hiragana = toHiragana(expected);
  const letter = key.toLowerCase();
  const step = ROMAJI_INPUT_KEY.test(letter)
    ? stepGuided(hiragana, progress.done, progress.pending, letter)
    : null;
  if (!step) return { ...progress, accepted: 0, wrong: true, completed: false };
  const done = progress.done + step.kana.length;
  const accepted = step.kana.length;
  if (step.pending === 'n' && hiragana.slice(done) === 'ん')
    return {
      done: done + 1,
      pending: '',
      accepted: accepted + 1,
      wrong: false,
      completed: true,
      autoN: true,
    };
  const completed = done >= hiragana.length && step.pending === '';
  return { done, pending: step.pending, accepted, wrong: false, completed };
}

/** Takes back letters only, never a kana that stands. */
export const romajiBackspace = ({ done, pending }: RomajiProgress): RomajiProgress => ({
  done,
  pending: pending.slice(0, -1),
});

/** The usual spelling of the first kana of a hiragana text, or an empty text. */
export function preferredRomajiFor(kana: string): string {
  const [first = ''] = kana;
  if (first === 'っ') {
    const next = preferredRomajiFor(kana.slice(1));
    return isSokuonConsonant(next.charAt(0)) ? next.charAt(0) + next : 'xtu';
  }
  if (first === 'ん') {
    const next = preferredRomajiFor(kana.slice(1));
    return next !== '' && endsSingleN(next.charAt(0)) ? 'n' : 'nn';
  }
  return PREFERRED_ROMAJI.get(kana.slice(0, 2)) ?? PREFERRED_ROMAJI.get(first) ?? '';
}

export function nextRomajiKey(expected: string, progress: RomajiProgress): string | null {
  const rest = toHiragana(expected).slice(progress.done);
  if (rest === '') return null;
  const fits = (key: string) => !applyRomajiKey(expected, progress, key).wrong;
  const spelling = preferredRomajiFor(rest);
  const next = spelling.startsWith(progress.pending) ? spelling.charAt(progress.pending.length) : '';
  if (next !== '' && fits(next)) return next;
  return Array.from(HINT_KEY_ORDER).find(fits) ?? null;
}

export const isDoubledConsonant = (spelling: string): boolean =>
  spelling === 'tc' ||
  (spelling.length === 2 && spelling[0] === spelling[1] && isSokuonConsonant(spelling.charAt(0)));

/** Whether a letter after a single n makes that a ん. */
export const endsSingleN = (letter: string): boolean => !`${ROMAJI_VOWELS}yn'`.includes(letter);

const isSokuonConsonant = (text: string): boolean => text.length === 1 && SOKUON_CONSONANTS.includes(text);

function beginsWithAny(text: string, beginnings: Iterable<string>): boolean {
  for (const beginning of beginnings) if (text.startsWith(beginning)) return true;
  return false;
}
