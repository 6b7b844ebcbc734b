import { toHiragana, toKatakana } from '@wendle/common';
import { endsSingleN, isDoubledConsonant, outputsFor } from './romaji-keys';
import { ROMAJI_INPUT_KEY, ROMAJI_KANA, ROMAJI_PREFIXES, ROMAJI_VOWELS } from './romaji-table';

export interface RomajiConversion {
  /** The text with its romaji in kana, and the letters that are not complete yet at its end. */
  text: string;
  pending: string;
}

interface ConversionOptions {
  /** Decides between the kana that one spelling can stand for. */
  targetReading?: string;
  script?: 'hiragana' | 'katakana';
}

/** Turns the romaji in a typed text into kana, as an input method does. What it made before stays as it is. */
export function convertRomajiBuffer(
  typed: string,
  { targetReading = '', script = 'hiragana' }: ConversionOptions = {},
): RomajiConversion {
  const target = toHiragana(targetReading);
  const inScript = (kana: string) => (script === 'katakana' ? toKatakana(kana) : kana);
  let output = '';
  let pending = '';

  const kanaFor = (spelling: string): string => {
    const before = toHiragana(output);
    const rest = target.startsWith(before) ? target.slice(before.length) : '';
    const fitting = rest
      ? outputsFor(spelling, target, before.length).find((kana) => rest.startsWith(kana))
      : undefined;
    return inScript(fitting ?? ROMAJI_KANA.get(spelling)?.[0] ?? '');
  };

  const take = (letter: string) => {
    const spelling = pending + letter;
    if (spelling === 'n-') {
      output += inScript('んー');
      pending = '';
    } else if (ROMAJI_KANA.has(spelling)) {
      output += kanaFor(spelling);
      pending = '';
    } else if (isDoubledConsonant(spelling)) {
      output += inScript('っ');
      pending = letter;
    } else if (pending === 'n' && endsSingleN(letter)) {
      output += inScript('ん');
      pending = letter;
    } else if (ROMAJI_PREFIXES.has(spelling)) {
      pending = spelling;
    } else if (letter === "'") {
      output += spelling;
      pending = '';
    } else if (letter === '-' || ROMAJI_VOWELS.includes(letter)) {
      output += pending + kanaFor(letter);
      pending = '';
    } else {
      output += pending;
      pending = letter;
    }
  };

  for (const character of typed) {
    const letter = character.toLowerCase();
    if (ROMAJI_INPUT_KEY.test(letter)) take(letter);
    else {
      output += (pending === 'n' ? inScript('ん') : pending) + character;
      pending = '';
    }
  }
  if (pending === 'n' && target !== '' && target === `${toHiragana(output)}ん`) {
    output += inScript('ん');
    pending = '';
  }
  return { text: output + pending, pending };
}
