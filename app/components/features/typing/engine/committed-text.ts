import { toHiragana } from '@wendle/common';
import { isTypedChar, normalizeTypedChar, type TypingTarget } from './typing-target';

export interface CommittedTextResult {
  /** The new place among the target's typable characters. */
  position: number;
  correct: number;
  /** At most one: what follows an error is ignored. */
  wrong: 0 | 1;
  completed: boolean;
}

export interface CommittedTextOptions {
  resetOnError?: boolean;
  /** Lets hiragana and katakana of one sound agree. */
  kana?: boolean;
}

export function sameTypedChar(expected: string, typed: string, kana = false): boolean {
  const comparable = (character: string) =>
    kana ? toHiragana(normalizeTypedChar(character)) : normalizeTypedChar(character);
  return comparable(expected) === comparable(typed);
}

/** Matches what the device's keyboard has committed against a target, from a place in it. */
export function applyCommittedText(
  { units, typable }: TypingTarget,
  from: number,
  text: string,
  { resetOnError = false, kana = false }: CommittedTextOptions = {},
): CommittedTextResult {
  let position = from;
  let correct = 0;
  let wrong: 0 | 1 = 0;
  for (const character of text) {
    if (!isTypedChar(character)) continue;
    const unit = units[typable[position] ?? units.length];
    if (!unit) break;
    if (!sameTypedChar(unit.char, character, kana)) {
      wrong = 1;
      if (resetOnError) position = 0;
      break;
    }
    position += 1;
    correct += 1;
  }
  return { position, correct, wrong, completed: position >= typable.length };
}
